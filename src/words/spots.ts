import type { Key, Look } from "../kit/definition.ts";
import { home, type Spot, spot } from "../kit/spot.ts";
import { glideTo, numbersOf } from "../kit/track.ts";

/** How keys place a part on every frame, whether or not it is there. */
export function spotsOf(keys: readonly Key[], frames: number): Spot[] {
  let stands = home;
  return keys.flatMap((key, index) => {
    stands = spot(numbersOf(key.look ?? {}), stands);
    const [start, next] = [stands, keys[index + 1]];
    const length = (next?.frame ?? frames) - key.frame;
    const glide = next?.glides ? glideTo(next, start, length) : () => start;
    return Array.from({ length }, (_, frame) => glide(frame));
  });
}

/** All the numbers of a spot. */
export const lookOf = ({ x, y, scaleX, scaleY, skewX, skewY, pivotX, pivotY, alpha }: Spot): Look => ({
  x,
  y,
  scale: [scaleX, scaleY],
  skew: [skewX, skewY],
  pivot: [pivotX, pivotY],
  alpha,
});
