import { clip, type Key, layer, to } from "../../kit/definition.ts";
import type { Point } from "../../words/look.ts";
import { through } from "../../words/sway.ts";
import { motherLeftReach, motherRightReach } from "./arms.ts";
import { standingMother } from "./figures.ts";
import { looksDown } from "./moves.ts";

/** A leg that is lifted and then stands, or the other way round, while the body rises and sinks. */
const steps = ([x, y]: Point, ...lengths: readonly [number, number]) => {
  const keys = lengths.flatMap((length, step): Key[] => [
    to(3 + 6 * step, { scale: [1, length] }, 1),
    to(step ? 11 : 6, { scale: 1 }, -1),
  ]);
  return [{ x, y, pivot: [x, y] }, keys] as const;
};
const [lifted, stretched] = [0.93, 1.036];
const [left, leftKeys] = steps([-13, -81], lifted, stretched);
const [right, rightKeys] = steps([11, -81], stretched, lifted);

/** Her legs as she walks. */
export const momSteps = clip({
  frames: 12,
  layers: [layer("leftLegOfMom", left, ...leftKeys), layer("rightLegOfMom", right, ...rightKeys)],
});

const between = {
  ...motherLeftReach({ elbow: [-22, 37], wrist: [-20, 85] }),
  ...motherRightReach({ elbow: [37, 38], wrist: [51, 80] }),
};
const forward = {
  ...motherLeftReach({ elbow: [-24, 36], wrist: [-25, 80] }),
  ...motherRightReach({ elbow: [36, 38], wrist: [46, 83] }),
};
const back = {
  ...motherLeftReach({ elbow: [-21, 37], wrist: [-16, 87] }),
  ...motherRightReach({ elbow: [39, 37], wrist: [56, 77] }),
};

/** She walks, looking down, her arms swinging: in step with `walking`. */
export const Mom_walks = standingMother.pose({
  frames: 12,
  parts: {
    ...looksDown,
    ...between,
    mouth: { shows: "mouthmcopy", still: 0 },
    leftHand: { ...between.leftHand, shows: "mh2", still: 3 },
    legs: { shows: "momSteps", follows: 0 },
  },
  sway: through([3, forward], [9, back], [11, between]),
});
