import { clip, gone, layer, shape, to } from "../../../kit/definition.ts";
import { circle } from "../../../words/outlines.ts";
import { prop } from "../../../words/props.ts";
import { tipped } from "./rose-bowl.ts";

/** The six balls in their bowl, front to back: at rest, afloat, and where they lie. */
const balls: readonly (readonly [still: string, afloat: string, x: number, y: number])[] = [
  ["lolybcopy6copy", "lolybcopy6", 20, -8],
  ["lolybcopycopy", "lolyb", 0, -8],
  ["lolybcopy5_", "lolybcopy5", -23, -9],
  ["lolybcopy3copy", "lolybcopy3", 30, -14],
  ["lolybcopy4copy", "lolybcopy4", 14, -20],
  ["lolybcopy7copy", "lolybcopy7", -12, -22],
];
const size = 0.5;

/** A bowl full of fizzy balls. */
export const fizzib = clip({
  layers: [
    layer("fiziiF"),
    ...balls.map(([still, , x, y]) => layer(still, { x, y, scale: size })),
    layer("_315", { x: -51.7, y: -20, scale: 0.47 }),
  ],
});

const ground = layer("sssaadd", { y: 28, scale: [0.62, 0.8] });

/** The fizzy balls on the table: a full bowl, taken, empty. */
export const fizzibowl = prop({
  frames: [
    { shows: [layer("fizzib"), ground] },
    {},
    { shows: [layer("fiziiF"), layer("_315", { x: -51.7, y: -20, scale: 0.47 }), ground] },
  ],
});

/** The bowl's inside, without anything in it. */
export const fizzibb = clip({
  layers: [
    layer(
      shape(
        { d: circle(0, -8, 50, 11), fill: "#DDEBF7" },
        { d: circle(0, -6, 45, 8.5), fill: "#A9C7DF" },
        { d: circle(0, -4, 36, 5), fill: "#BCD5E8" },
      ),
    ),
  ],
});

const down = { x: -Math.sin((tipped * Math.PI) / 180), y: Math.cos((tipped * Math.PI) / 180) };

/** The bowl as it is emptied over the tub: the balls roll out over its left side, one after the other. */
export const fizzibcopy = clip({
  frames: 32,
  layers: [
    layer("fiziiF"),
    ...balls.map(([, afloat, x, y]) => {
      const leaves = Math.round(13 + (x + 20) / 8);
      const lands = Math.min(leaves + 13, 30);
      return layer(
        afloat,
        { x, y, scale: size },
        to(9, { x: x - 4 }),
        to(leaves, { x: -44, y: -20 }, -0.5),
        to(lands, { x: -44 + 95 * down.x + 0.6 * x, y: -20 + 95 * down.y + 0.4 * x }, -0.9),
        gone(31),
      );
    }),
    layer("fizzibb"),
  ],
});
