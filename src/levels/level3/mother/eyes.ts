import { copyOf } from "../../../kit/definition.ts";
import { eye, left } from "../../../rigs/standing-mother-eyes.ts";

/** Her left eye, beside the rig's right one. */
export const mom_eye_01copy6 = copyOf("mom_eye_01copy");
export const mom_eye_01_1 = copyOf("mom_eye_01copy");
export const mom_eye_01sideR_1 = copyOf("mom_eye_01sideRcopy");

/** Looking down at Pemmi. */
export const mom_eye_01lookdowncopy9 = eye(left, { frames: 45, gaze: { x: -17.6, y: 2 } });
export const mom_eye_01lookdowncopy_1 = copyOf("mom_eye_01lookdowncopy9");

/** Further down, at what she pours into the tub. */
export const mom_eye_01lookdowncopy7 = eye(left, { frames: 45, gaze: { x: -17.5, y: 3.4 } });
