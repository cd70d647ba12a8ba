import type { Key, Look } from "../kit/definition.ts";
import { eased, numbersOf } from "../kit/track.ts";
import { changed } from "./look.ts";

type Numbers = Record<string, number>;

/**
 * Joins the keys that move a part with those that change what it shows and how it plays.
 * A change in the middle of a movement would otherwise hold the part up until then.
 */
export function weave(first: Look, moves: readonly Key[], changes: readonly Key[]): Key[] {
  if (!moves.length || !changes.length) return [...moves, ...changes];
  const frames = [...new Set([...moves, ...changes].map(({ frame }) => frame))].sort((a, b) => a - b);
  let there = true;
  return frames.flatMap((frame): Key[] => {
    const change = changes.find((key) => key.frame === frame);
    const was = there;
    if (change) there = change.look !== undefined;
    if (!there) return was ? [{ frame }] : [];
    const move = moves.find((key) => key.frame === frame);
    const next = moves.find((key) => key.frame >= frame);
    const stands = lookOf(numbersAt(first, moves, frame));
    return [{ frame, look: changed(stands, change?.look ?? {}), glides: was && next?.glides, ease: move?.ease }];
  });
}

/** How moves alone place a part on a frame. */
function numbersAt(first: Look, moves: readonly Key[], frame: number): Numbers {
  const start = { x: 0, y: 0, scaleX: 1, scaleY: 1, skewX: 0, skewY: 0, pivotX: 0, pivotY: 0, alpha: 1 };
  let numbers: Numbers = { ...start, ...numbersOf(first) };
  let since = 0;
  for (const key of moves) {
    const goal: Numbers = { ...numbers, ...numbersOf(key.look ?? {}) };
    if (key.frame > frame) {
      if (!key.glides) return numbers;
      const part = eased((frame - since) / (key.frame - since), key.ease);
      return Object.fromEntries(
        Object.entries(numbers).map(([name, from]) => [name, from + (goal[name] - from) * part]),
      );
    }
    numbers = goal;
    since = key.frame;
  }
  return numbers;
}

const lookOf = ({ x, y, scaleX, scaleY, skewX, skewY, pivotX, pivotY, alpha }: Numbers): Look => ({
  x,
  y,
  scale: [scaleX, scaleY],
  skew: [skewX, skewY],
  pivot: [pivotX, pivotY],
  alpha,
});
