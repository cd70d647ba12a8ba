import type { Clip } from "../../kit/clip.ts";
import { multiply } from "../../kit/spot.ts";

/** Ticks of one hop. */
const length = 11;

/** How high something is that hops up and down, after so many ticks. */
export const heightOf = (ticks: number): number => 9 * Math.abs(Math.sin((ticks * Math.PI) / length));

let beckoning: readonly Clip[] = [];
let ticks = 0;

/** Things hop twice in their places, so that a child looks there. */
export function beckon(...things: readonly Clip[]): void {
  if (things.every((thing) => beckoning.includes(thing))) return;
  for (const thing of beckoning) thing.late = undefined;
  beckoning = things;
  ticks = 0;
}

/** One tick of it. They are only drawn higher: taps find them where they are. */
export function goOnBeckoning(): void {
  if (!beckoning.length) return;
  ticks++;
  const isOver = ticks === 2 * length;
  for (const thing of beckoning) {
    thing.late = isOver ? undefined : multiply([1, 0, 0, 1, 0, -heightOf(ticks)], thing.spot.matrix);
  }
  if (isOver) beckoning = [];
}
