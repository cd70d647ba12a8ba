/** Where and how an object stands in its parent. Never changed: a move makes a new one. */
export interface Spot {
  readonly x: number;
  readonly y: number;
  readonly scaleX: number;
  readonly scaleY: number;
  /** Degrees, clockwise. The x direction is turned by `skewY`, the y direction by `skewX`; 180 apart they mirror. */
  readonly skewX: number;
  readonly skewY: number;
  /** The object's own point that lies on x, y and about which it turns. */
  readonly pivotX: number;
  readonly pivotY: number;
  readonly alpha: number;
  readonly matrix: Matrix;
}

export type SpotNumbers = { -readonly [Name in keyof Omit<Spot, "matrix">]: number };

/** a, b, c, d, e, f as the canvas takes them. */
export type Matrix = readonly [number, number, number, number, number, number];

export const identity: Matrix = [1, 0, 0, 1, 0, 0];

export const home: Spot = {
  x: 0,
  y: 0,
  scaleX: 1,
  scaleY: 1,
  skewX: 0,
  skewY: 0,
  pivotX: 0,
  pivotY: 0,
  alpha: 1,
  matrix: identity,
};

export function spot(numbers: Partial<SpotNumbers>, from: Spot = home): Spot {
  const s = { ...from, ...numbers };
  const x = turned(s.scaleX, s.skewY);
  const y = turned(s.scaleY, s.skewX);
  const [a, b, c, d] = [x[0], x[1], -y[1], y[0]];
  s.matrix = [a, b, c, d, s.x - s.pivotX * a - s.pivotY * c, s.y - s.pivotX * b - s.pivotY * d];
  return s;
}

function turned(length: number, degrees: number): [number, number] {
  if (degrees === 0) return [length, 0];
  const angle = (degrees * Math.PI) / 180;
  return [length * Math.cos(angle), length * Math.sin(angle)];
}

export function multiply(m: Matrix, n: Matrix): Matrix {
  return [
    m[0] * n[0] + m[2] * n[1],
    m[1] * n[0] + m[3] * n[1],
    m[0] * n[2] + m[2] * n[3],
    m[1] * n[2] + m[3] * n[3],
    m[0] * n[4] + m[2] * n[5] + m[4],
    m[1] * n[4] + m[3] * n[5] + m[5],
  ];
}

export function invert(m: Matrix): Matrix | undefined {
  const size = m[0] * m[3] - m[1] * m[2];
  if (Math.abs(size) < 1e-9) return undefined;
  const [a, b, c, d] = [m[3] / size, -m[1] / size, -m[2] / size, m[0] / size];
  return [a, b, c, d, -(a * m[4] + c * m[5]), -(b * m[4] + d * m[5])];
}

export interface Point {
  x: number;
  y: number;
}

export function apply(m: Matrix, { x, y }: Point): Point {
  return { x: m[0] * x + m[2] * y + m[4], y: m[1] * x + m[3] * y + m[5] };
}
