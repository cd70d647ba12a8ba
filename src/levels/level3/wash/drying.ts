import { clip, layer } from "../../../kit/definition.ts";
import { circle } from "../../../words/outlines.ts";
import { stop } from "../../../words/scripts.ts";

/** The drops on her wet face, in the order in which the towel takes them. */
const drops = [
  [14, 0],
  [-41, -15],
  [54, -19],
  [0, 19],
  [-77, 33],
  [79, 43],
  [62, 73],
  [-68, 75],
  [-41, 104],
  [46, 107],
  [6, 118],
  [-14, -43],
  [27, -49],
] as const;

/** Water on her face: with each frame one drop is gone. */
export const facedp = clip({
  frames: drops.length,
  layers: [
    layer("wetDrops", {
      mask: {
        keys: drops.map((_, dried) => ({
          frame: dried,
          d: drops
            .slice(dried)
            .map(([x, y]) => circle(x, y - 13, 13, 18))
            .join(""),
        })),
      },
    }),
  ],
  scripts: { 0: stop },
});
