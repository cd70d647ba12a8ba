import type { Clip } from "../../kit/clip.ts";
import type { Shown } from "../../kit/node.ts";
import { identity, invert, type Matrix, multiply } from "../../kit/spot.ts";
import { castOf } from "./cast.ts";

/** Ticks from one shift of weight, and from one breath, to the next. */
const [shift, breath] = [113, 62];
/** How far a head goes aside for each pixel of height, and how much taller a breath makes somebody. */
const [aside, taller] = [0.011, 0.003];

/** A speech bubble stays where it is, so that one can read it. */
export function steadied(child: Shown, leans: Matrix): void {
  if (child.kind !== "clip" || !castOf(child).isRead) return;
  child.late = multiply(invert(leans) ?? identity, child.late ?? child.spot.matrix);
}

/** Who stands or sits leans on one foot and then on the other, and breathes. The feet stay in their place. Answers by how much. */
export function lean(clip: Clip, tick: number): Matrix | undefined {
  const feet = clip.slot ? undefined : castOf(clip).feet;
  if (feet === undefined) return undefined;
  // People of other sizes do so at other times.
  const time = tick + 3.7 * feet;
  const leans = aside * wave(time, shift);
  const grown = 1 + taller * wave(time, breath);
  const matrix: Matrix = [1, 0, -leans, grown, leans * feet, feet - grown * feet];
  clip.late = multiply(clip.spot.matrix, matrix);
  return matrix;
}

/** There and back in so many ticks. */
export const wave = (tick: number, ticks: number) => Math.sin((2 * Math.PI * tick) / ticks);
