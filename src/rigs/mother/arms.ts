import type { Look } from "../../kit/definition.ts";
import type { Limb } from "../../words/limb.ts";
import { skewOf, turnedPoint } from "../../words/look.ts";
import { type Arm, armOf } from "../arms.ts";

const motherUpper: Limb = { joint: [24, -15], end: [-19, 19.5], usual: 0.62 };
const motherFore: Limb = { joint: [-3.5, 29], end: [5.5, -31], across: 0.65, usual: 0.7 };
const motherNear: Arm = {
  shoulder: [29, -50],
  upper: { ...motherUpper, mirrored: true, rest: 30.2 },
  fore: { ...motherFore, rest: -162.6 },
  wrist: [0.4, 20],
  hand: [8, 8],
  handScale: 0.6,
};
const motherFar: Arm = {
  shoulder: [-19, -50],
  upper: { ...motherUpper, rest: -4.7 },
  fore: { joint: [0, 0], end: [0, 46], across: 1, usual: 0.9 },
  wrist: [0.4, 20],
  hand: [180, 180],
  handScale: 0.6,
};

/** The sitting mother's near arm: elbow on 41,-18 and wrist on 22,23 at rest. Her hand goes on in line with the forearm. */
export const nearReach = armOf(motherNear, "nearArm", "nearForearm", "nearHand");

/** Her far arm: elbow on -43.5,-27 and wrist on -40.5,10.4 at rest. */
export const farReach = armOf(motherFar, "farArm", "farForearm", "farHand");

const motherLeft: Arm = {
  shoulder: [-14, 4],
  upper: { ...motherUpper, rest: -40.7 },
  fore: { ...motherFore, rest: 170 },
  wrist: [0.4, 20],
  hand: [8, 8],
  handScale: 0.6,
};
const motherRight: Arm = {
  shoulder: [28, 6],
  upper: { joint: [-14, -14], end: [23.5, 21], usual: 0.62, rest: 33 },
  fore: { ...motherFore, rest: 150 },
  wrist: [3, -18],
  hand: [-160, -160],
  handScale: 0.63,
};

/**
 * The standing mother's arm at the viewer's left: elbow on -23,37 and wrist on -19,87 at rest; either piece is about 43
 * long. Her hand is one of `mh2`.
 */
export const motherLeftReach = armOf(motherLeft, "leftArm", "leftForearm", "leftHand");

/** The same for her arm at the viewer's right: elbow on 37,37 and wrist on 52,78 at rest. Its hand is one of `hand_1`. */
export const motherRightReach = armOf(motherRight, "rightArm", "rightForearm", "rightHand");

/** The middle of her hand, where a thing lies that she holds: so far from the wrist, and turned so far against the hand. */
export function inHand(hand: Look, { along = 14, turn = 0 } = {}): Look {
  const { x = 0, y = 0 } = hand;
  const [turned] = skewOf(hand);
  const [middleX, middleY] = turnedPoint([x, y - along], [x, y], turned);
  return { x: middleX, y: middleY, turn: turned + turn };
}
