import { type Move, moved, type Point } from "../../words/look.ts";
import type { Reach } from "../arms.ts";
import { leftReach, rightReach } from "./arms.ts";
import { body } from "./dressed.ts";
import { leftBareStep, leftStep, rightBareStep, rightStep, type Step } from "./legs.ts";

export interface Stance {
  /** How far her hips have gone, and how she leans on them and nods. */
  hip?: Point;
  lean?: number;
  nod?: number;
  /** Where her hands are. Her shoulders go with her body; told, they go so much further. */
  left: Reach;
  right: Reach;
  leftLeg?: Step;
  rightLeg?: Step;
  /** How her skirt flies. */
  skirt?: Move["scale"];
}

const stances =
  <Left extends object, Right extends object>(leftLeg: (step: Step) => Left, rightLeg: (step: Step) => Right) =>
  ({ hip = [0, 0], lean = 0, nod = 0, left, right, skirt = 1, ...steps }: Stance) => {
    const { looks, shoulders } = body(hip, lean, nod);
    const along = (reach: Reach): Reach => {
      const [x, y] = reach.shoulder ?? [0, 0];
      return { ...reach, shoulder: [shoulders[0] + x, shoulders[1] + y] };
    };
    return {
      ...looks,
      dress: { ...looks.dress, ...moved(looks.dress, { scale: skirt }) },
      ...leftReach(along(left)),
      ...rightReach(along(right)),
      ...leftLeg({ hip, ...steps.leftLeg }),
      ...rightLeg({ hip, ...steps.rightLeg }),
    };
  };

/** All of her in one posture, in shoes or socks: looks for a pose of `shodHeroine`, for a sway or for `through`. */
export const stands = stances(leftStep, rightStep);
/** The same with bare feet, for `bareHeroine`. */
export const standsBare = stances(leftBareStep, rightBareStep);
