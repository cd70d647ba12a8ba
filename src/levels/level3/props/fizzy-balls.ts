import { clip, copyOf, layer, type Outline, shape } from "../../../kit/definition.ts";
import { circle } from "../../../words/outlines.ts";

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
