import { clip, copyOf, layer, type Outline, shape, to } from "../../../kit/definition.ts";
import { circle } from "../../../words/outlines.ts";
import { stop } from "../../../words/scripts.ts";
import { stateClip } from "../../../words/states.ts";

/** A ball whose upper left corner lies on the clip's origin. */
const ball = (still: string, x: number, y: number) => clip({ layers: [layer(still, { x, y })] });

// Fizzy bath balls, as they bob on the water
export const Symbol14 = ball("lolybcopy5_", 28.8, 28.7);
export const Symbol15 = ball("lolybcopy6copy", 17.2, 16.6);
export const Symbol16 = ball("lolybcopy3copy", 18.2, 17.7);
export const Symbol17 = ball("lolybcopy4copy", 26.4, 26.3);
export const Symbol18 = copyOf("lolybcopycopy");
export const Symbol19 = copyOf("lolybcopy7copy");

const bubble = (x: number, y: number, radius: number): Outline => ({
  d: circle(x, y, radius),
  fill: "rgba(255,255,255,0.7)",
  stroke: "#9fd3ea",
  width: 0.8,
});

/** Three bubbles: what a ball leaves when it has dissolved. */
export const fani = clip({ layers: [layer(shape(bubble(-6, 1.5, 8.7), bubble(8, 4, 6.6), bubble(4.5, -8.5, 5.6)))] });

interface Afloat {
  ball: string;
  x: number;
  y: number;
  /** What comes out of it, and how that grows. */
  toy?: readonly [name: string, from: number, to: number];
}

/** The six balls on the milk round Pemmi. One of them she takes: no toy is in it. */
const afloat: readonly Afloat[] = [
  { ball: "lolybcopy3", x: 16, y: 4, toy: ["ohhh", 1, 1.19] },
  { ball: "lolyb", x: -10, y: 2, toy: ["fdda", 1, 1.13] },
  { ball: "lolybcopy6", x: -36, y: 3, toy: ["tteddd", 0.95, 1.12] },
  { ball: "lolybcopy4", x: 44, y: 0, toy: ["car", 0.95, 1.1] },
  { ball: "lolybcopy7", x: -62, y: -18, toy: ["dsdsxcxxc", 0.084, 0.1] },
  { ball: "lolybcopy5", x: 80, y: -18 },
];
const size = 0.582;

/** The balls dissolve, and toys come out of them. */
export const dissappear = clip({
  frames: 30,
  layers: [
    ...afloat.flatMap(({ ball, x, y, toy }) =>
      toy ? [layer(ball, { x, y, scale: size }, to(29, { alpha: 0, shows: "lolybcopy" }))] : [],
    ),
    ...afloat.flatMap(({ x, y, toy }) =>
      toy ? [layer(toy[0], { x, y, scale: toy[1] }, to(29, { scale: toy[2] }))] : [],
    ),
  ],
  scripts: { 29: stop },
});

/** What floats on the milk: balls, then toys, then her fish among them. */
export const Fizziball = stateClip({
  states: [
    { shows: afloat.map(({ ball, x, y }) => layer(ball, { x, y, scale: size })) },
    { shows: "dissappear" },
    { shows: [layer("fishtoycopy", { x: 80, y: -14, skew: [0, 180] }), layer("dissappear", { still: 29 })] },
    { label: "blank" },
  ],
});
