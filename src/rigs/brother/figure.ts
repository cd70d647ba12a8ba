import { figure } from "../../words/figure.ts";

const neck = { x: -4, y: -15 };
const nappy = { x: 62, y: -5 };

/** Kobbi on his side, his crown at the left, his face to the viewer. He rests on y 34; the near limbs are the lower ones. */
export const lyingBrother = figure({
  nearPalm: ["bro_side_baby_plam_01", { x: 13, y: 5, scale: 0.6, turn: 155, pivot: [1.4, -15.6], still: 0 }],
  nearHand: ["bro_side_baby_hand", { x: 23, y: 20, scale: 0.697, turn: -33.7, pivot: [0.2, 14], still: 1 }],
  nearArm: ["bro_side_baby_arm1", { x: 5, y: 10, scale: 0.868, turn: 29.1, pivot: [-10, -0.3], still: 1 }],
  lips: ["bro_side_baby_lipscopydddddddd", { ...neck, scale: 0.75, turn: 11, pivot: [19.6, 3], still: 0 }],
  upperEye: ["bro_side_baby_eye_blink", { ...neck, scale: 0.66, pivot: [58.3, 14.8] }],
  lowerEye: ["bro_side_baby_eye_blinkcopy", { ...neck, scale: 0.66, pivot: [58.3, 14.8] }],
  head: ["bro_side_baby_head_01", { ...neck, still: 0 }],
  print: ["Symbol78copy", nappy],
  flap: ["newnappy1copy3", nappy],
  nappy: ["newnappy1copy2", nappy],
  nearFoot: ["bro_side_baby_foot_1", { x: 100, y: 9, scale: 0.6, turn: -40, pivot: [-12.6, -0.2], still: 1 }],
  nearShin: ["bro_side_baby_leg_02", { x: 80, y: 24, still: 0 }],
  nearThigh: ["bro_side_baby_leg_01", { x: 56, y: 12, still: 0 }],
  body: ["bro_side_baby_body", { x: 32, y: -8, scale: 0.63, turn: 8, still: 1 }],
  farFoot: ["bro_side_baby_foot", { x: 102, y: -26, still: 0 }],
  farShin: ["bro_side_baby_leg_04", { x: 84, y: -40, skew: [181, 1], still: 0 }],
  farThigh: ["bro_side_baby_leg_03", { x: 60, y: -22, still: 0 }],
  farPalm: ["bro_side_baby_plam_02", { x: 18, y: -63, scale: 0.6, turn: 150, pivot: [1.4, -15.6], still: 0 }],
  farHand: ["bro_side_baby_hand1", { x: 28, y: -50, scale: 0.768, turn: -37.6, pivot: [-0.7, 10.9], still: 1 }],
  farArm: ["bro_side_baby_2", { x: 12, y: -34, scale: 1.005, turn: 45, pivot: [-2.5, 10.7], still: 1 }],
});
