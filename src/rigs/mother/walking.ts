import { layer } from "../../kit/definition.ts";
import { through } from "../../words/sway.ts";
import { steps } from "../../words/walk.ts";
import { motherLeftReach, motherRightReach } from "./arms.ts";
import { standingMother } from "./figures.ts";
import { looksDown } from "./moves.ts";

/** Her legs as she walks. */
export const momSteps = steps(
  [layer("leftLegOfMom", { pivot: [-13, -81] }), layer("rightLegOfMom", { pivot: [11, -81] })],
  [
    [-13, -81],
    [11, -81],
  ],
  165,
);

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
