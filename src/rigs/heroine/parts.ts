import { at, clip, type Layer, type Look, layer, mask, shape, to } from "../../kit/definition.ts";
import { hue } from "../../kit/effects.ts";
import { drawings, onlyOn } from "../../words/drawings.ts";
import { stop } from "../../words/scripts.ts";
import { loose } from "./heads.ts";

/** Her mouth. */
export const Babymouth01 = drawings(16, {
  0: ["_125", { x: -21.9, y: -12, scale: 0.341 }],
  1: ["_119", { x: -29.7, y: -13.1, scale: [0.342, 0.347] }],
  3: ["_129", { x: -27.5, y: -12.3, scale: 0.354 }],
  4: ["_123", { x: -23.1, y: -12.7, scale: [0.341, 0.345] }],
  7: ["_124", { x: -41.6, y: -18.3, scale: 0.371 }],
  8: ["_130", { x: -19.9, y: -12.6, scale: [0.312, 0.389] }],
  9: ["_299", { x: -29.3, y: -13.1, scale: [0.37, 0.374] }],
});

/** Her forearm. */
export const hand = drawings(10, {
  1: ["_25", { x: -14.1, y: -25.7, scale: [0.386, 0.376], skew: [-4.7, 0] }],
  4: ["_25", { x: -13.9, y: -26.5, scale: [0.386, 0.42], skew: [4.1, -1.2] }],
  7: ["_25", { x: 10.2, y: -27.2, scale: [0.37, 0.39], skew: [-13.9, 166.1] }],
});

const clap = { x: -15, y: -19, scale: 0.345 };
const tin = layer("_161", { x: -11.9, y: -15, scale: 0.345 });
const behindTin = layer("_162", { x: -3.5, y: 1.7, scale: [0.346, 0.335] });

/** Her hands. Those on frames 17 and 18 hold a tin. */
export const c_finger = drawings(23, {
  0: ["_24", { x: 16.1, y: -12.4, scale: [0.402, 0.409], skew: [16, -164] }],
  1: ["_127", { x: -20.6, y: -16.6, scale: 0.343 }],
  2: ["_138", { x: -14.1, y: -15.5, scale: 0.34 }],
  3: ["_38", { x: 12, y: -14.1, scale: [0.434, 0.409], turn: 90.1 }],
  4: ["_297", { x: -15.1, y: -14.7, scale: 0.342 }],
  5: ["_284", clap],
  6: ["_284", clap],
  7: ["_127", { x: 30.4, y: -8.4, scale: [0.324, 0.332], skew: [26.8, -154.6] }],
  8: ["_136", { x: -11.4, y: -15.3, scale: 0.342 }],
  9: ["_27", { x: -7, y: -11.7, scale: 0.444, turn: -48.7 }],
  11: ["_163", { x: -15.5, y: -12.9, scale: [0.343, 0.34] }],
  12: ["_27", { x: 13.1, y: -16, scale: 0.444, turn: 82.7 }],
  13: ["_137", { x: -11.5, y: -14.7, scale: 0.349 }],
  14: ["_160", { x: -4.1, y: -13.5, scale: 0.338 }],
  15: [
    layer("_24", {
      x: 15.8,
      y: -12.7,
      scale: [0.399, 0.412],
      skew: [16, -164],
      mask: mask("M-9 -16.6H13.5V16.4H-9.8V-.2C-10.8 -.9 -11.2 -2.1 -11.2 -3.4C-11.2 -5 -10.6 -6.6 -9 -8.6Z"),
    }),
  ],
  16: ["Bitmap5", { x: -13.2, y: -14.4, scale: 0.36 }],
  17: [tin, behindTin],
  18: [tin, behindTin],
  19: [tin],
  20: ["_133", { x: -13.1, y: -15.1, scale: 0.342 }],
  21: ["_134", { x: -11.8, y: -15.3, scale: 0.339 }],
});

/** One of her legs; a pose puts two, the second mirrored. */
export const B_leg3 = drawings(5, {
  0: ["_189", { x: -22.5, y: -13.1, scale: 0.446 }],
  1: ["_403", { x: -6.2, y: -10.8, scale: 0.339 }],
  2: ["_195", { x: 1.6, y: -46.2, scale: [0.385, 0.408], skew: [26.7, 25.7] }],
  3: ["_33", { x: -6.5, y: -8.1, scale: [0.35, 0.357], skew: [-2.5, 0] }],
  4: ["_402", { x: -5.6, y: -11.3, scale: 0.343 }],
});

/** Her face in the towel. */
export const Babyface1copy3 = clip({
  frames: 8,
  layers: [
    layer("_374", { x: -107.3, y: -101.9, scale: [1.43, 1.424] }),
    layer("_373", { x: -97.1, y: -92.6, scale: [1.435, 1.431] }),
  ],
});

/** She talks. */
export const lipsing1 = (() => {
  const closed = { shows: "_119", x: -28.8, y: -12.1, scale: 0.33 };
  const round = { shows: "_130", x: -22.1, y: -10.7, scale: 0.341 };
  return clip({
    frames: 26,
    layers: [
      layer(
        "_119",
        closed,
        at(6, { shows: "_129", x: -27.1, y: -11.7, scale: 0.341 }),
        at(10, round),
        at(14, closed),
        at(18, round),
        at(22, closed),
      ),
    ],
  });
})();

/** She talks, a little slower. */
export const Babymouth01copy2 = (() => {
  const closed = { shows: "_119", x: -28.9, y: -12.3, scale: [0.331, 0.33] } as const;
  return clip({
    frames: 27,
    layers: [
      layer(
        "_119",
        closed,
        at(7, { shows: "_129", x: -26.9, y: -11.5, scale: 0.342 }),
        at(11, { shows: "_130", x: -22.1, y: -10.6, scale: 0.342 }),
        at(15, closed),
        at(19, { shows: "_130", x: -19.3, y: -11.8, scale: [0.299, 0.378] }),
        at(23, closed),
      ),
    ],
  });
})();

const heart = { x: -1, y: 0.7, scale: [0.145, 0.111], skew: [-21, -30.4] } as const;
const small = { scale: [0.28, 0.22] } as const;
const away = { scale: [0.14, 0.11], skew: [-51, -49.1], x: -161, y: -243.3, alpha: 0 } as const;

/** Two hearts rise, grow and fade. */
export const Heart001 = clip({
  frames: 83,
  layers: [
    {
      ...layer(
        "Mc_Baloon11",
        at(10, heart),
        to(31, { scale: [0.26, 0.2], skew: [-64, -61.3], x: -30.9, y: -42.1 }),
        to(51, { ...small, skew: [-46.7, -43.1], x: -100.3, y: -81 }),
        to(69, { ...small, skew: [9.5, 2.6], x: -96.8, y: -167.8, alpha: 0.512 }),
        to(82, away),
      ),
      effects: [hue(-3, 19)],
    },
    layer(
      "Mc_Baloon11",
      heart,
      to(20, { scale: [0.26, 0.2], skew: [-64, -61.3], x: -50.3, y: -50.6 }),
      to(43, { scale: [0.42, 0.33], skew: [-1.7, -4.1], x: -106.6, y: -116.7 }),
      to(62, { ...small, skew: [-11.5, -17.3], x: -101.5, y: -193.4, alpha: 0.512 }),
      to(82, away),
    ),
  ],
});

/** Her dress, standing. */
export const swimdress01 = clip({
  layers: [
    layer("_159", { x: -14.2, y: 9.5, scale: [0.512, 0.523] }),
    layer("_122", { x: -79.3, y: -41.2, scale: [0.761, 0.834] }),
  ],
});

const drop = (x: number, y: number, scale: Look["scale"], skew: Look["skew"] = [0, 0]) =>
  layer("_198", { x, y, scale, skew });
const droplet = (x: number, y: number, scale: Look["scale"], skew: Look["skew"] = [0, 0]) =>
  layer("_199", { x, y, scale, skew });

/** Water on one cheek. */
export const w1 = clip({
  layers: [
    droplet(-26.9, 37, [0.325, 0.309], [175.7, -4.3]),
    droplet(-14.6, -23.3, [0.425, 0.268]),
    drop(20.1, -50.8, [0.746, 0.33], [0, 180]),
    layer("_261", { x: -31.7, y: -44.2, scale: [0.555, 0.56] }),
    drop(31.5, -11.8, [0.746, 0.33], [0, 180]),
  ],
});
/** Under it, beside the mouth. */
export const w23 = clip({
  layers: [
    drop(46, 5, [0.74, 0.336], [6, -174]),
    droplet(-12, 16, [0.33, 0.3], [-55.3, 124.7]),
    droplet(8, 17, [0.36, 0.3]),
    droplet(-24, -15, [0.4, 0.3]),
    layer("_260", { x: -29.9, y: -2, scale: 0.442 }),
  ],
});
/** Beside the mouth, on the other side. */
export const w3 = clip({
  layers: [
    drop(-16, 1, [0.748, 0.328]),
    drop(-6, 0, [0.748, 0.328], [-17, -17]),
    droplet(22, -22, [0.4, 0.3]),
    droplet(-30, 12, [0.4, 0.3], [0, 180]),
    droplet(29, 10, [0.4, 0.3], [50.5, -129.4]),
  ],
});
/** On the other cheek. */
export const w4 = clip({
  layers: [
    drop(24, -48, [0.74, 0.322], [0, 180]),
    drop(10, -16, [0.754, 0.322], [0, 180]),
    droplet(-20, -20, [0.425, 0.208]),
    droplet(4, -8, [0.204, 0.421]),
  ],
});
/** On her forehead. */
export const w5 = clip({
  layers: [layer("Bitmap3", { x: -7, y: -76, scale: 0.8 }), droplet(-16, -26.7, [0.246, 0.207])],
});
/** In her hair. */
export const water03 = clip({
  layers: [drop(9, -17, [0.238, 0.251], [-34, 153]), drop(4, 2, [0.314, 0.251], [-34, 153])],
});

/** Where she can be wet: dry until she is sent to "wet". */
const wettable = (dry: readonly Layer[], water: readonly Layer[]) =>
  clip({
    frames: 2,
    labels: { dry: 0, wet: 1 },
    layers: [...water.map((child) => onlyOn(child, 1, 2)), ...dry],
    scripts: { 0: stop },
  });

/** A drop that runs down a cheek, with two lights on it. */
const runningDrop = shape(
  { d: "M0 -12C4 -5 7 -1 7 4A7 7 0 0 1 -7 4C-7 -1 -4 -5 0 -12Z", fill: "rgba(160,220,250,0.7)" },
  { d: "M-4 4A3.5 3.5 0 0 1 -1 -1L-2 4Z", fill: "#ffffff" },
  { d: "M2 8A1.3 1.3 0 1 1 4.6 8A1.3 1.3 0 1 1 2 8Z", fill: "#ffffff" },
);

/** Her face, with drops on the forehead, temples and cheeks when she is wet. */
export const Babyface1copy9 = wettable(loose, [
  drop(-62, -30, [0.5, 0.42], [8, 8]),
  drop(38, -32, [0.5, 0.42], [-6, -6]),
  drop(-28, -44, [0.4, 0.36]),
  drop(8, -40, [0.42, 0.34]),
  layer(runningDrop, { x: 72, y: 58, scale: 0.8 }),
  layer("w1", { x: -45.9, y: 40.2, name: "drop1" }),
  layer("w23", { x: -32.9, y: 80.1, name: "drop2" }),
  layer("w3", { x: 27.8, y: 81.6, name: "drop3" }),
  layer("w4", { x: 41.3, y: 40.3, name: "drop4" }),
  layer("w5", { x: -3.8, y: 37, name: "drop5" }),
  layer("water03", { x: 51.1, y: -61.7, scale: [1.319, 0.98], skew: [12.7, 3.5] }),
  layer("water03", { x: -55.9, y: -55.8, scale: [1.319, 0.98], skew: [-15.6, 173.6] }),
]);

/** Her torso, with two drops on it when she is wet. */
export const c_bodycopy2 = wettable(
  [layer("_121", { x: -37.8, y: -41.7, scale: [0.512, 0.511] })],
  [layer("water041", { x: 3.4, y: 49.5, scale: [1.067, 1.101] }), layer("water041", { x: 3.7, y: 3.2, scale: 1.001 })],
);
