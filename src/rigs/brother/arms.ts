import { type Arm, armOf } from "../arms.ts";

const brotherNear: Arm = {
  shoulder: [5, 10],
  upper: { joint: [-10, -0.3], end: [13.7, -0.3], usual: 0.87, rest: 29.1 },
  fore: { joint: [0.2, 18.1], end: [0.2, -16], usual: 0.7, rest: -33.7 },
  wrist: [1.4, -15.6],
  hand: [188.7, 188.7],
  handScale: 0.6,
};
const brotherFar: Arm = {
  shoulder: [12, -34],
  upper: { joint: [-2.5, 10.7], end: [-2.5, -11.8], rest: 45 },
  fore: { joint: [-0.7, 14.6], end: [-0.7, -12], usual: 0.77, rest: -37.6 },
  wrist: [1.4, -15.6],
  hand: [187.6, 187.6],
  handScale: 0.6,
};

/** Kobbi's near arm: elbow on 23,20 and wrist on 13,5 at rest. */
export const nearPaw = armOf(brotherNear, "nearArm", "nearHand", "nearPalm");

/** His far arm: elbow on 28,-50 and wrist on 18,-63 at rest. */
export const farPaw = armOf(brotherFar, "farArm", "farHand", "farPalm");
