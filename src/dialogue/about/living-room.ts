import { clip, type Layer, layer, shape } from "../../kit/definition.ts";
import { circle } from "../../words/outlines.ts";

// What a line is about, for children who can't read yet: each fits into a circle 52 across.

/** The ground on which they lie. */
export const roundel = clip({
  layers: [layer(shape({ d: circle(0, 0, 34), fill: "#E3F5FC", stroke: "#F57DAA", width: 6 }))],
});

export const aboutFish = clip({ layers: [layer("fish", { scale: 0.15, still: 0 })] });
export const aboutKobbi = clip({ layers: [layer("Symbol173", { y: 2, scale: 0.68 })] });
export const aboutMother = clip({ layers: [layer("Symbol136", { scale: 0.66 })] });
export const aboutSwing = clip({ layers: [layer("Symbol140", { scale: 0.6 })] });

const foam = (x: number, y: number, size: number): Layer =>
  layer(shape({ d: circle(x, y, size), fill: "#FFFFFF", stroke: "#BFE6F7", width: 1 }));

const tub = layer(
  shape(
    { d: "M-19 15L-21 21M19 15L21 21", stroke: "#F2B233", width: 4 },
    {
      d: "M-26 -2H26C26 11 19 17 9 17H-9C-19 17 -26 11 -26 -2Z",
      fill: {
        line: [0, -2, 0, 17],
        stops: [
          [0, "#8FDDF2"],
          [1, "#4DB7DB"],
        ],
      },
    },
    { d: "M-27 -3H27", stroke: "#D9F5FC", width: 5 },
  ),
);

/** A tub full of foam. */
export const aboutBath = clip({ layers: [tub, foam(-13, -8, 7), foam(0, -11, 8), foam(13, -8, 7), foam(7, -19, 4)] });

/** The same, crossed out. */
export const aboutNoBath = clip({
  layers: [layer(shape({ d: "M-21 -21L21 21", stroke: "#F0405E", width: 6 })), layer("aboutBath")],
});

const petals = [0, 72, 144, 216, 288].map((turn) => {
  const angle = (turn * Math.PI) / 180;
  return circle(Math.round(4.4 * Math.sin(angle) * 10) / 10, Math.round(-4.4 * Math.cos(angle) * 10) / 10, 3.4);
});
const flower = (x: number, y: number): Layer =>
  layer(shape({ d: petals.join(""), fill: "#F4558F" }, { d: circle(0, 0, 2.6), fill: "#FFE066" }), { x, y });

/** A tub with flowers and a duck. */
export const aboutLovelyBath = clip({
  layers: [
    tub,
    flower(-15, -9),
    flower(17, -8),
    layer("tsfob", { x: 0, y: -13, scale: 1.7 }),
    foam(-6, -6, 5),
    foam(8, -6, 5),
  ],
});

/** A clock: not now. */
export const aboutLater = clip({
  layers: [
    layer(
      shape(
        { d: circle(0, 0, 20), fill: "#FFFDF4", stroke: "#F2A33A", width: 5 },
        { d: "M0 -13V0L9 5", stroke: "#5A3A2E", width: 4 },
        { d: circle(0, 0, 2.6), fill: "#F0405E" },
      ),
    ),
  ],
});
