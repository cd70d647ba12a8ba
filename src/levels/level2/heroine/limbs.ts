import { drawings } from "../../../words/drawings.ts";

/** Her thigh as she lies on her back, and the whole leg while it is rubbed. */
export const B_leg1copy = drawings(3, {
  0: ["_31", { x: -17, y: -16, scale: 0.34 }],
  1: ["Bitmap34", { x: -25, y: -16, scale: 0.5 }],
});

/** Her leg from behind. */
export const B_leg1 = drawings(4, { 2: ["_197", { x: -23.5, y: -18, scale: 0.47 }] });

/** Her forearm from behind. */
export const b_hand2 = drawings(4, { 1: ["_25", { x: -14.1, y: -25.7, scale: [0.386, 0.376], skew: [-4.7, 0] }] });

/** Her hand from behind. */
export const b_finger = drawings(12, {
  1: ["_24", { x: 16.1, y: -12.4, scale: [0.402, 0.409], skew: [16, -164] }],
});
