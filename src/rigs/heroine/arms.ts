import type { Limb } from "../../words/limb.ts";
import { type Arm, armOf } from "../arms.ts";

const heroineLeft: Arm = {
  shoulder: [-43, 40],
  upper: { joint: [4.7, -16], end: [-6.7, 20.3], across: 1, usual: 1.2, rest: 16 },
  fore: { joint: [-0.1, -26.7], end: [6.7, 17.5], across: 1 },
  wrist: [6.2, -14.3],
  hand: [-14.1, 165.9],
};
const heroineRight: Arm = {
  shoulder: [41, 40],
  upper: { joint: [-4.5, -20.5], end: [4.6, 16.4], across: 1, usual: 1.2, rest: -20 },
  fore: { joint: [-0.1, -26.7], end: [6.3, 14.6], across: 1, mirrored: true },
  wrist: [6.3, -14.2],
  hand: [0, 0],
};

/**
 * Pemmi's arm at the viewer's left, bent so that its joints lie on the points: three looks for a pose or a sway.
 * At rest the elbow is on -64,72 and the wrist on -57,118; an upper arm is 38 to 46 long, a forearm 47.
 */
export const leftReach = armOf(heroineLeft, "leftArm", "leftForearm", "leftHand");

/** The same for her arm at the viewer's right: at rest the elbow is on 62,72 and the wrist on 55,113. */
export const rightReach = armOf(heroineRight, "rightArm", "rightForearm", "rightHand");

const sleeve: Limb = { joint: [0, 0], end: [0, 44], across: 1 };
const cuff: Limb = { joint: [0, 0], end: [6.9, 46.5], across: 1 };
const robedLeft: Arm = {
  ...heroineLeft,
  shoulder: [-36, 34],
  upper: { ...sleeve, mirrored: true, rest: 35 },
  fore: cuff,
};
const robedRight: Arm = {
  ...heroineRight,
  shoulder: [37, 36],
  upper: { ...sleeve, rest: -35 },
  fore: { ...cuff, mirrored: true },
};

/** The same in the sleeves of her robe: elbows on -61,70 and 62,72 at rest, wrists as always. */
export const robedLeftReach = armOf(robedLeft, "leftArm", "leftForearm", "leftHand");
export const robedRightReach = armOf(robedRight, "rightArm", "rightForearm", "rightHand");

const swingArm = {
  upper: { joint: [0, -21], end: [0, 18], usual: 1.15 },
  fore: { joint: [1.5, -24], end: [4.1, 14.9], usual: 1.13 },
} as const;
const swingNear: Arm = {
  shoulder: [47.1, 28.8],
  upper: { ...swingArm.upper, rest: -39 },
  fore: { ...swingArm.fore, rest: 36 },
  wrist: [-2.4, -12.3],
  hand: [-3, 177],
  handScale: 1.15,
};
const swingFar: Arm = {
  shoulder: [-17.7, 46.1],
  upper: { ...swingArm.upper, rest: 47 },
  fore: { ...swingArm.fore, rest: 136.6 },
  wrist: [-6.3, -6.5],
  hand: [68.4, 68.4],
  handScale: 1.2,
};

/** Pemmi's near arm on the swing: elbow on 75,64 and wrist on 52,101 at rest. */
export const lapReach = armOf(swingNear, "nearArm", "nearForearm", "nearHand");

/** Her far arm there, which holds the rope: elbow on -50.5,77 and wrist on -85,45. */
export const ropeReach = armOf(swingFar, "farArm", "farForearm", "farHand");
