import { at, type ClipDefinition, clip, type Layer, layer, type Mask, to } from "../kit/definition.ts";
import type { Point } from "./look.ts";

/**
 * A pose that walks on the spot: it rocks from foot to foot, and takes its steps along if it has some. The point lies on the floor between its feet. Who comes
 * in follows the way, so that it arrives on both feet: on frame 0.
 */
export function walking(pose: string, [x, y]: Point): ClipDefinition {
  const up = y - 6;
  return clip({
    frames: 12,
    layers: [
      layer(
        pose,
        { x, y, pivot: [x, y], turn: 0, follows: 0 },
        to(3, { y: up, turn: 1.8 }, 1),
        to(6, { y, turn: 0 }, -1),
        to(9, { y: up, turn: -1.8 }, 1),
        to(11, { y: y - 1, turn: -0.4 }, -1),
      ),
    ],
  });
}

/** Legs that take a step each in every round of a walk, the one at the viewer's left first. `hips` are the points on which they hang, `height` is their length. */
export function steps(legs: readonly [Layer, Layer], hips: readonly [Point, Point], height: number): ClipDefinition {
  const [lifted, stretched] = [0.93, 1 + 6 / height];
  const layers = legs.map((leg, side) => {
    const [x, y] = hips[side];
    const [first, then] = side ? [stretched, lifted] : [lifted, stretched];
    const stands = { ...leg.keys[0].look, x, y };
    return {
      ...leg,
      keys: [
        at(0, stands),
        to(3, { scale: [1, first] }, 1),
        to(6, { scale: 1 }, -1),
        to(9, { scale: [1, then] }, 1),
        to(11, { scale: 1 }, -1),
      ],
    };
  });
  return clip({ frames: 12, layers });
}

/** Somebody comes in: until this frame a door's frame and leaf hide all but what lies in the outline. */
export const cutUntil = (frame: number, seen: string): Mask => ({ keys: [{ frame: 0, d: seen }, { frame }] });

/** Somebody goes out: from this frame on. */
export const cutFrom = (frame: number, seen: string): Mask => ({ keys: [{ frame: 0 }, { frame, d: seen }] });
