import { clip, gone, type Layer, layer, type Outline, shape, to } from "../../../kit/definition.ts";
import { stop } from "../../../words/scripts.ts";

/** How far a drop flies aside, how high, how large it is, and in how many frames. */
type Drop = readonly [aside: number, up: number, size: number, frames: number];

/** Drops fly up from a point, apart, and fall back. */
const spray = (drop: readonly Outline[], drops: readonly Drop[], falls = 1) =>
  clip({
    frames: 1 + Math.max(...drops.map(([, , , frames]) => frames)),
    layers: drops.map(([aside, up, scale, frames]): Layer => {
      const top = Math.round(frames * 0.45);
      return layer(
        shape(...drop),
        { scale: 0.5 * scale },
        to(top, { x: 0.55 * aside, y: -up, scale }, 0.7),
        to(frames - 1, { x: aside, y: -up * (1 - falls), scale: 0.7 * scale }, -0.7),
        gone(frames),
      );
    }),
    scripts: { [Math.max(...drops.map(([, , , frames]) => frames))]: stop },
  });

const chocolateDrop: readonly Outline[] = [
  { d: "M0 -6C3 -2 5 0 5 3A5 5 0 0 1 -5 3C-5 0 -3 -2 0 -6Z", fill: "#8a4a26" },
  { d: "M-2.500 3C-2.500 1 -1 0 0 -1", stroke: "#e0a878", width: 1.6 },
];

/** Chocolate spatters up under her hand. */
export const chocolatespray = spray(chocolateDrop, [
  [-58, 62, 1.7, 14],
  [-36, 92, 1.3, 16],
  [-14, 74, 2, 14],
  [10, 104, 1.4, 17],
  [30, 70, 1.8, 14],
  [52, 86, 1.2, 16],
  [70, 46, 1.5, 13],
]);

const fizz: readonly Outline[] = [
  { d: "M-5 0A5 5 0 1 1 5 0A5 5 0 1 1 -5 0Z", fill: "#e8f8ff", stroke: "#58b9ea", width: 1.6 },
  { d: "M-2.500 -0.500A2.500 2.500 0 0 1 0 -2.800", stroke: "#ffffff", width: 1.6 },
];

/** Bubbles fizz up out of a ball, and are gone. */
export const fizzspray = spray(
  fizz,
  [
    [-150, 44, 1.5, 17],
    [-172, 92, 1.1, 23],
    [-104, 30, 1.8, 15],
    [-40, 26, 1.2, 12],
    [34, 24, 1.4, 12],
    [112, 34, 1.6, 16],
    [178, 86, 1.3, 22],
    [156, 50, 1.7, 18],
  ],
  0.35,
);
