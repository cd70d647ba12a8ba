import type { Look } from "../kit/definition.ts";
import type { Point } from "./look.ts";

/** A piece of a limb, in its own clip's coordinates. */
export interface Limb {
  /** The joint by which it hangs, and the one at its other end. */
  joint: Point;
  end: Point;
  mirrored?: boolean;
  /** Its scale across, if it hangs down and only its length may change. */
  across?: number;
  /** Its usual scale, if that is not 1. */
  usual?: number;
  /** About how it is turned at rest, so that it takes the short way from there. */
  rest?: number;
}

/** Puts a piece's first joint on one point and turns and stretches it until the other lies on the second. */
export function limb({ joint, end, mirrored, across, rest = 0 }: Limb, from: Point, to: Point): Look {
  const [x, y] = [(end[0] - joint[0]) * (mirrored ? -1 : 1), end[1] - joint[1]];
  const [goalX, goalY] = [to[0] - from[0], to[1] - from[1]];
  const length = Math.hypot(goalX, goalY);
  const wide = across ?? length / Math.hypot(x, y);
  const long = across ? Math.sqrt(Math.max(0, length ** 2 - (x * across) ** 2)) / Math.abs(y) : wide;
  const turn = ((Math.atan2(goalY, goalX) - Math.atan2(y * long, x * wide)) * 180) / Math.PI;
  const turned = turn - 360 * Math.round((turn - rest) / 360);
  return {
    x: from[0],
    y: from[1],
    pivot: joint,
    scale: [wide, long],
    skew: [turned, turned + (mirrored ? 180 : 0)],
  };
}
