import type { Point } from "../../src/kit/spot.ts";

const grain = 4;
/** Spots to each side of the middle. */
const around = 20;
const width = 2 * around + 1;

/** A small finger is some ten pixels off, and hits all the same. */
export const enough = 44;

/** The side, in pixels, of the largest square that answers everywhere, near a place of the stage. Enough is enough. */
export function reach(near: Point, answers: (point: Point) => boolean): number {
  // Always the same spots of the stage, wherever the finger came down.
  const [x, y] = [near.x, near.y].map((length) => Math.round(length / grain) * grain);
  // The largest square whose lower right corner is here follows from the three beside it.
  const sides: number[] = [];
  const side = (row: number, column: number) => (row < 0 || column < 0 ? 0 : sides[row * width + column]);
  for (let row = 0; row < width; row++) {
    for (let column = 0; column < width; column++) {
      const spot = { x: x + (column - around) * grain, y: y + (row - around) * grain };
      const isOnStage = spot.x > 0 && spot.x < 800 && spot.y > 0 && spot.y < 480;
      const smallest = Math.min(side(row - 1, column), side(row, column - 1), side(row - 1, column - 1));
      const here = isOnStage && answers(spot) ? smallest + 1 : 0;
      if (here * grain >= enough) return enough;
      sides.push(here);
    }
  }
  return Math.max(...sides) * grain;
}
