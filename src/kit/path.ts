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

const boxes = new Map<string, Box>();

/** The box that a path's points span, control points included: at least as large as what is drawn. */
export function pathBox(d: string): Box {
  let box = boxes.get(d);
  if (!box) {
    box = measure(d);
    boxes.set(d, box);
  }
  return box;
}

function measure(d: string): Box {
  const box = emptyBox();
  let x = 0;
  let y = 0;
  // No command is called "e": that belongs to a very small number.
  for (const [, command, text] of d.matchAll(/([a-df-zA-DF-Z])([^a-df-zA-DF-Z]*)/g)) {
    const kind = command.toUpperCase();
    const step = points[kind];
    if (!step) continue;
    const numbers = text.match(/-?(?:\d+\.?\d*|\.\d+)(?:e-?\d+)?/g) ?? [];
    const isAbsolute = command === kind;
    for (let i = 0; i + step <= numbers.length; i += step) {
      const fromX = isAbsolute ? 0 : x;
      const fromY = isAbsolute ? 0 : y;
      if (kind === "H") x = +numbers[i] + fromX;
      else if (kind === "V") y = +numbers[i] + fromY;
      else if (kind === "A") {
        // No point of an arc is farther from either end than the ellipse is wide and high.
        const larger = Math.max(+numbers[i], +numbers[i + 1]);
        const isTurned = +numbers[i + 2] !== 0;
        const wide = 2 * (isTurned ? larger : +numbers[i]);
        const high = 2 * (isTurned ? larger : +numbers[i + 1]);
        const toX = +numbers[i + 5] + fromX;
        const toY = +numbers[i + 6] + fromY;
        include(box, Math.max(x, toX) - wide, Math.max(y, toY) - high);
        include(box, Math.min(x, toX) + wide, Math.min(y, toY) + high);
        x = toX;
        y = toY;
      } else {
        for (let p = 0; p < step; p += 2) {
          x = +numbers[i + p] + fromX;
          y = +numbers[i + p + 1] + fromY;
          include(box, x, y);
        }
      }
      include(box, x, y);
    }
  }
  return box;
}
