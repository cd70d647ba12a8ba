import { clip, layer, to } from "../../../kit/definition.ts";
import { stop } from "../../../words/scripts.ts";

/** Where the petals come to rest on the milk round Pemmi, and how they lie. */
const places: readonly (readonly [x: number, y: number, turn: number])[] = [
  [-62, -14, 20],
  [-69, 3, -50],
  [-50, 9, 100],
  [-56, 21, 160],
  [-28, 21, 10],
  [-9, 29, -30],
  [14, 20, 80],
  [30, 30, 200],
  [52, 21, -10],
  [75, 25, 60],
  [91, 11, 140],
  [83, -4, 20],
  [110, -2, -40],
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
