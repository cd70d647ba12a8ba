import { figure } from "../../words/figure.ts";
import { withMouth } from "./laughing-eyes.ts";

/** Pemmi from the front. Left and right are the viewer's. */
const hand = { pivot: [6.3, -14.2], still: 0 } as const;
const forearm = { y: 71.6, pivot: [-0.1, -26.7], still: 0 } as const;

const head = {
  eyes: ["Pemmi1Eyefrontblink", { x: 4.3, y: -56.9, scale: 1.387, goesWith: withMouth }],
  mouth: ["Babymouth01copy3_new", { x: -1.9, y: -4.3, scale: 0.966, still: 0 }],
  face: ["Babyface1", { x: 0, y: -81.5, scale: 0.966, still: 6 }],
} as const;

const hands = {
  rightHand: ["c_fingercopyddd", { ...hand, x: 55.3, y: 112.9 }],
  leftHand: ["c_fingercopyddd", { ...hand, x: -57, y: 118.1, skew: [-14.1, 165.9] }],
  rightForearm: ["handcopy", { ...forearm, x: 61.7, skew: [0, 180] }],
  leftForearm: ["handcopy", { ...forearm, x: -63.9 }],
} as const;

const leftArm = { x: -43.4, y: 40.3, scale: 0.999, skew: [18.1, 13.8], pivot: [4.7, -16] } as const;
const rightArm = { x: 41, y: 40.4, scale: 0.998, skew: [-21.6, -18.3], pivot: [-4.5, -20.5] } as const;
const torso = { x: -4.1, y: 41.4, scale: [1.172, 1.051] } as const;

/** In her dress. Neck 0,25; shoulders -43,40 and 41,40; elbows -64,72 and 62,72; wrists -57,118 and 55,113; floor y 258. */
export const standingHeroine = figure({
  ...hands,
  ...head,
  dress: ["swimdress01", { x: -0.1, y: 64.4, scale: 0.99 }],
  leftArm: ["babyhand02copy", leftArm],
  rightArm: ["Babyhand01copy", rightArm],
  torso: ["c_body", torso],
  legs: ["Symbol180", { x: 1, y: 180.7 }],
});

/** After her bath, in her white robe with its hood. */
export const robedHeroine = figure({
  ...head,
  face: ["Babyface1copy3", { ...head.face[1], still: 6 }],
  ...hands,
  rightForearm: ["Lhandbaby", { x: 61.7, y: 71.6, skew: [0, 180] }],
  leftForearm: ["rhandbaby", { x: -63.9, y: 71.6 }],
  rightArm: ["gr_towel_arm_l", { x: 37, y: 36, turn: -35 }],
  leftArm: ["gr_towel_arm_r", { x: -36, y: 34, skew: [35, 215] }],
  dress: ["swimdress01copy2", { x: -0.1, y: 94.3, scale: [1.06, 1.67] }],
  torso: ["c_body", torso],
  hood: ["gr_towel_cap2", { x: 0, y: -96, scale: [0.906, 1] }],
  legs: ["Pemmi_legs", { x: 1, y: 148 }],
});

/** Beside her mother, in her dress: level 1. */
export const sittingHeroine = figure({
  ...hands,
  ...head,
  eyes: ["Eyefrontblinknormal01", head.eyes[1]],
  dress: ["swimdress02", { x: -0.1, y: 53.9, scale: [0.99, 0.733] }],
  rightArm: ["Babyhand01copy", rightArm],
  leftArm: ["babyhand02copy", leftArm],
  torso: ["c_body", torso],
  legs: ["Symbol181", { x: 0, y: 145 }],
});

/** The same with her brother across the right half of her lap: her right hand lies behind him, her left arm before him. */
export const lapHeroine = sittingHeroine.first("leftHand", "leftForearm", {
  // As large as there is room for him: on his mother's lap he looks half as large again.
  brother: ["bro_sidebabylaughingnewnappy", { x: 25, y: 126, scale: 1, skew: [-15, 165] }],
  rightHand: ["c_fingercopyf", { ...hand, x: 44, y: 116, turn: 17.8 }],
  rightForearm: ["handcopy2sss", { ...forearm, x: 61.7, skew: [15.9, 195.9] }],
});

/** On the massage bed and the bath chair, in her bathing suit: `suit` is the part of it under her waist. */
export const seatedHeroine = figure({
  ...head,
  eyes: ["Eyefrontblink", head.eyes[1]],
  face: ["Babyface1copy9", { x: 0, y: -81.5, scale: 0.966 }],
  ...hands,
  suit: ["swimdress03", { x: 0.6, y: 130.7, scale: 0.956 }],
  legs: ["babysittingleg", { x: 0, y: 145 }],
  torso: ["c_bodycopy2", torso],
  rightArm: ["Babyhand01a", rightArm],
  leftArm: ["babyhand02a", leftArm],
});

/** In a tub: `water` is the patch of milk or chocolate that hides her lap. Her water line is y 159. */
export const tubHeroine = figure({
  ...head,
  face: ["Babyface1copy", { x: 0, y: -81.5, scale: 0.966 }],
  rightHand: hands.rightHand,
  rightForearm: hands.rightForearm,
  leftHand: hands.leftHand,
  leftForearm: hands.leftForearm,
  rightArm: ["Babyhand01copy", rightArm],
  water: ["DSDSSAA", { x: 15.6, y: 154.7, scale: [1.427, 1.501], still: 2 }],
  leftArm: ["babyhand02copy", leftArm],
  suit: ["swimdress03", { x: 0.6, y: 130.7, scale: 0.956 }],
  torso: ["c_body", torso],
});
