import type { Key, Look } from "../kit/definition.ts";
import { type Spot, spot } from "../kit/spot.ts";
import { glideTo, numbersOf } from "../kit/track.ts";
import { changed } from "./look.ts";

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
    const stands = lookOf(placeOn(frame, first, moves));
    return [{ frame, look: changed(stands, change?.look ?? {}), glides: was && next?.glides, ease: move?.ease }];
  });
}

/** How moves alone place a part on a frame. */
function placeOn(frame: number, first: Look, moves: readonly Key[]): Spot {
  let stands = spot(numbersOf(first));
  let since = 0;
  for (const key of moves) {
    if (key.frame > frame) return key.glides ? glideTo(key, stands, key.frame - since)(frame - since) : stands;
    stands = spot(numbersOf(key.look ?? {}), stands);
    since = key.frame;
  }
  return stands;
}

const lookOf = ({ x, y, scaleX, scaleY, skewX, skewY, pivotX, pivotY, alpha }: Spot): Look => ({
  x,
  y,
  scale: [scaleX, scaleY],
  skew: [skewX, skewY],
  pivot: [pivotX, pivotY],
  alpha,
});
