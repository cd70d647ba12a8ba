import { at, clip, layer, to } from "../kit/definition.ts";

/** Thin water lines over a stream flicker by a hair from frame to frame. */
export const water_side = clip({
  frames: 2,
  layers: [layer("Bitmap106", { x: -12.2, y: 0, scale: 0.348 }, at(1, { x: -11.6 }))],
});

/** The near rim of the crib's toy ring; the later frames show it the other way round in the same place. */
export const ddd = clip({
  frames: 6,
  layers: [layer("_142", { x: -66.9, y: -17, scale: 0.4537 }, at(3, { x: 69.2, skew: [0, 180] }))],
});

/** The far rim of the crib's toy ring, likewise. */
export const desii = clip({
  frames: 6,
  layers: [layer("_143", { x: -64.7, y: -17, scale: 0.4524 }, at(3, { x: 66.5, skew: [0, 180] }))],
});

/** The wall beside the massage room's door. */
export const wallf = clip({
  layers: [layer("Symbol147", { x: 54.6, y: 221.2, scale: [0.937, 0.923], pivot: [60.4, 238.8] })],
});

/** A penguin bobs on the water by less than a pixel. */
export const tteddd = clip({
  frames: 24,
  layers: [layer("dffdf", { y: -0.4 }, to(12, { y: 0.5 }), to(23, { y: -0.4 }))],
});
