import { clip, layer, shape, to } from "../../kit/definition.ts";
import { drawings } from "../../words/drawings.ts";

/** His hand, relaxed and as a fist. */
export const bro_side_baby_plam_01 = drawings(2, {
  0: ["_80", { x: -14.5, y: 17.3, scale: [0.341, 0.342], skew: [-175, 5] }],
  1: ["_97", { x: -17.7, y: -18.7, scale: 0.348 }],
});
export const bro_side_baby_hand1 = drawings(2, { 1: ["Bitmap10", { x: -17, y: -24.3, scale: 0.314 }] });
export const bro_side_baby_hand = drawings(2, { 1: ["Bitmap9", { x: -18, y: -26.6, scale: 0.294 }] });
export const bro_side_baby_foot_1 = drawings(2, { 1: ["_94", { x: -22.2, y: -18.3, scale: 0.342 }] });
export const bro_side_baby_body = drawings(2, {
  1: [layer("_86", { x: -41.4, y: -45.2, scale: [0.446, 0.445] }), layer("_87", { x: -67.2, y: -45.4, scale: 0.556 })],
});
export const bro_side_baby_arm1 = drawings(2, { 1: ["_96", { x: -20.2, y: -20.5, scale: [0.339, 0.342] }] });
export const bro_side_baby_2 = drawings(2, { 1: ["_85", { x: -21.8, y: -21.4, scale: [0.338, 0.341] }] });

/** His lips: asleep, crying, laughing, at the bottle, sobbing, spitting up. */
export const bro_side_baby_lips = drawings(7, {
  0: ["_79", { x: -6.4, y: -17.7, scale: [0.337, 0.343] }],
  1: ["_98", { x: -6.7, y: -17.1, scale: [0.339, 0.344] }],
  2: ["_100", { x: -9.3, y: -18.4, scale: 0.344 }],
  3: ["_101", { x: -7.9, y: -14.8, scale: [0.336, 0.34] }],
  5: ["_106", { x: -6.3, y: -17.3, scale: [0.348, 0.346] }],
  6: ["_108", { x: -6.6, y: -17.9, scale: [0.349, 0.344] }],
});

const letter = shape({
  d: "M-6.2 -11.9L5.9 -11.9C7.9 -11.9 8 -9.4 6.8 -7.8L-2.6 7.4L5.8 7.4C8.1 7.4 8.1 12 5.8 12L-5.9 12C-7.6 12 -7.9 9.8 -6.9 8.1L2.5 -7.3L-6.2 -7.3C-7.9 -7.3 -7.9 -11.9 -6.2 -11.9Z",
  fill: "rgba(0,102,153,0.702)",
});

/** A letter of sleep. It leans against the tilt in which it rises from Kobbi, so that it can be read. */
export const zzzzzzz = clip({ layers: [layer(letter, { upright: true, turn: 20 })] });

/** Two letters rise from him, drift to the side and fade. */
export const zzzzzzzz = clip({
  frames: 50,
  layers: [
    layer(
      "zzzzzzz",
      { x: 6.6, y: -22.4, scale: [0.913, 0.9], skew: [0, 9.5], alpha: 0.391 },
      to(29, { x: 31.8, y: -91.5, scale: 1, skew: [0, 0], alpha: 0 }),
      { frame: 30, look: { x: 0, y: 0, alpha: 1 } },
      to(49, { x: 11.5, y: -31, alpha: 0.391 }),
    ),
    layer(
      "zzzzzzz",
      { scale: [1.195, 1], skew: [0, 10.6] },
      to(30, { x: 7.8, y: -50.5, scale: 1, skew: [0, 0], alpha: 0.391 }),
      to(49, { x: 19.2, y: -80, alpha: 0 }),
    ),
  ],
});

/** A tear trembles. */
export const teardropqqqq = clip({
  frames: 13,
  layers: [
    layer("eyedropshspe01", { x: 0.1, y: 0.7 }, to(6, { y: -0.5, scale: [1, 0.69] }), to(12, { y: 0.7, scale: 1 })),
  ],
});

/** His bottle empties. */
export const Milk_bottle1 = clip({
  frames: 40,
  layers: [
    layer("_102", { x: -76.7, y: -51.6 }),
    layer("Symbol103111", { x: -6.3, y: 53.1, pivot: [67.5, 100.6] }, to(39, { alpha: 0 })),
    layer("_103", { x: -55.4, y: -85.1, scale: [0.766, 0.706] }),
    layer("_104", { x: -28, y: -115.8, scale: [0.628, 0.61] }),
  ],
});
