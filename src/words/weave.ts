import type { Key, Look } from "../kit/definition.ts";
import { changed } from "./look.ts";
import { lookOf, spotsOf } from "./spots.ts";

/**
 * Joins the keys that move a part with those that change what it shows and how it plays.
 * A change in the middle of a movement would otherwise hold the part up until then.
 */
export function weave(first: Look, moves: readonly Key[], changes: readonly Key[]): Key[] {
  if (!moves.length || !changes.length) return [...moves, ...changes];
  const frames = [...new Set([...moves, ...changes].map(({ frame }) => frame))].sort((a, b) => a - b);
  const spots = spotsOf([{ frame: 0, look: first }, ...moves], frames[frames.length - 1] + 1);
  let there = true;
  return frames.flatMap((frame): Key[] => {
    const change = changes.find((key) => key.frame === frame);
    const was = there;
    if (change) there = change.look !== undefined;
    if (!there) return was ? [{ frame }] : [];
    const move = moves.find((key) => key.frame === frame);
    const next = moves.find((key) => key.frame >= frame);
    return [
      { frame, look: changed(lookOf(spots[frame]), change?.look ?? {}), glides: was && next?.glides, ease: move?.ease },
    ];
  });
}
