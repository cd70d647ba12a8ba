import type { Key, Look } from "../kit/definition.ts";
import { glidesOf } from "../kit/glide.ts";
import type { Spot } from "../kit/spot.ts";

/** How keys place a part of a figure on every frame, whether or not it is there. */
export function spotsOf(keys: readonly Key[], frames: number): Spot[] {
  const glides = glidesOf(keys, true);
  return keys.flatMap(({ frame: from }, index) => {
    const length = (keys[index + 1]?.frame ?? frames) - from;
    return Array.from({ length }, (_, frame) => glides[index](frame));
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
