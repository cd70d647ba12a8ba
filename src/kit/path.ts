export interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

export const emptyBox = (): Box => ({ left: Infinity, top: Infinity, right: -Infinity, bottom: -Infinity });

/** Widens a box so that it holds a point too. */
export function include(box: Box, x: number, y: number): void {
  box.left = Math.min(box.left, x);
  box.right = Math.max(box.right, x);
  box.top = Math.min(box.top, y);
  box.bottom = Math.max(box.bottom, y);
}

const points: Record<string, number> = { M: 2, L: 2, T: 2, Q: 4, S: 4, C: 6, H: 1, V: 1, A: 7, Z: 0 };

/** The box that a path's points span, control points included: at least as large as what is drawn. */
export function pathBox(d: string): Box {
  const box = emptyBox();
  let [x, y] = [0, 0];
  for (const [, command, text] of d.matchAll(/([a-zA-Z])([^a-zA-Z]*(?:e-?\d+[^a-zA-Z]*)*)/g)) {
    const numbers = text.match(/-?(?:\d+\.?\d*|\.\d+)(?:e-?\d+)?/g)?.map(Number) ?? [];
    const kind = command.toUpperCase();
    const isAbsolute = command === kind;
    const step = points[kind];
    for (let i = 0; step && i + step <= numbers.length; i += step) {
      const [fromX, fromY] = isAbsolute ? [0, 0] : [x, y];
      if (kind === "H") x = numbers[i] + fromX;
      else if (kind === "V") y = numbers[i] + fromY;
      else if (kind === "A") {
        const radius = Math.max(numbers[i], numbers[i + 1]) * 2;
        include(box, x - radius, y - radius);
        include(box, x + radius, y + radius);
        [x, y] = [numbers[i + 5] + fromX, numbers[i + 6] + fromY];
      } else {
        for (let p = 0; p < step; p += 2) include(box, numbers[i + p] + fromX, numbers[i + p + 1] + fromY);
        [x, y] = [numbers[i + step - 2] + fromX, numbers[i + step - 1] + fromY];
      }
      include(box, x, y);
    }
  }
  return box;
}
