import { clip, layer, to } from "../../../kit/definition.ts";
import { stop } from "../../../words/scripts.ts";

/** Where the petals come to rest, along the rim of the tub, and how they lie. Balls and toys have room before Pemmi. */
const places: readonly (readonly [x: number, y: number, turn: number])[] = [
  [-72, -7, 20],
  [-63, 7, -50],
  [-60, -19, 100],
  [-50, 19, 160],
  [-31, 26, 10],
  [-10, 30, -30],
  [15, 32, 80],
  [43, 32, 200],
  [68, 29, -10],
  [91, 23, 60],
  [110, 14, 140],
  [121, -1, 20],
  [112, -16, -40],
];

/** Rose petals on the milk: they drift apart, each to its place, and go on bobbing there. */
export const rosepetals = clip({
  frames: 20,
  layers: places.map(([x, y, turn], petal) =>
    layer(
      petal % 8 < 5 ? "Rosepetal1" : "Rosepetal2",
      { x: 60 + 0.2 * x, y: 8 + 0.4 * y, turn, scale: 0.25 },
      to(19, { x, y, turn: turn + 14, scale: 0.32 }, 0.6),
    ),
  ),
  scripts: { 0: stop, 19: stop },
});
