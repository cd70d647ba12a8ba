import { copyOf } from "../../../kit/definition.ts";
import { eye, left } from "../../../rigs/mother/standing-eyes.ts";

/** Her left eye, beside the rig's right one. */
export const mom_eye_01copy6 = copyOf("mom_eye_01copy");
export const mom_eye_01_1 = copyOf("mom_eye_01copy");
export const mom_eye_01sideR_1 = copyOf("mom_eye_01sideRcopy");

/** Aside, her lid lowered. */
export const mom_eye_01sideRcopy2 = eye(
  { ...left, lids: { ...left.lids, open: { shows: "_49", x: -48.6, y: -7.6, scale: [0.345, 0.346], skew: [0, 0] } } },
  { gaze: { x: -10.1, y: -0.5 } },
);

/** Looking down at Pemmi. */
export const mom_eye_01lookdowncopy9 = eye(left, { frames: 45, gaze: { x: -17.6, y: 2 } });
export const mom_eye_01lookdowncopy_1 = copyOf("mom_eye_01lookdowncopy9");

/** Further down, at what she pours into the tub. */
export const mom_eye_01lookdowncopy7 = eye(left, { frames: 45, gaze: { x: -17.5, y: 3.4 } });
