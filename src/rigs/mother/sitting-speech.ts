import type { Look } from "../../kit/definition.ts";

/** Her talking mouth lies a little otherwise in its clip than the resting ones. */
export const speaking: Look = { scale: 0.956, turn: -5.3, pivot: [-9.3, 11.9] };

/** Her bubble is at the viewer's right in her clips; mirrored as in the living room that is the side away from Pemmi. */
export const small: Look = { x: 74.5, y: -114.1, scale: 0.128, skew: [0, 180] };
export const full: Look = { scale: 1, skew: [2.9, 182.9] };
/** Once it has popped out. */
export const end: Look = { ...small, scale: 0.13 };
