import { clip, type Layer, type Look, layer, shape } from "../../kit/definition.ts";
import { backHeroine } from "../../rigs/heroine/lying.ts";
import { pictured, portrait } from "../../rigs/heroine/portraits.ts";
import { miniature } from "../../words/miniature.ts";
import { circle } from "../../words/outlines.ts";

// What her mother wants to do with Pemmi: each picture shows how it will be then.

const pink = "#F4679D";

/** An arrow along a path, its head at x, y and turned by so many degrees. */
const arrow = (path: string, x: number, y: number, turn: number) => [
  layer(shape({ d: "M0 -7L11 0L0 7Z", fill: pink, stroke: pink, width: 3.4 }), { x, y, turn }),
  layer(shape({ d: path, stroke: pink, width: 7 })),
];
const up = (x: number) => arrow(`M${x} 26V-6`, x, -8, -90);

/** The bow, out of her hair. */
export const wantedBow = clip({ layers: [layer("hairbow_p", { scale: 1.3 })] });

const skin = { fill: "#FFD6C2", stroke: "#E79A80", width: 1.6 };
const toes = [
  circle(10, -20, 5),
  circle(1.5, -23, 3.8),
  circle(-5, -21.5, 3.4),
  circle(-10.5, -17.5, 3),
  circle(-14, -12, 2.6),
];

/** The sole of a small foot, its big toe at the right. */
const sole = shape(
  { d: toes.join(""), ...skin },
  { d: "M-14 -6C-14 -17 15 -21 15 -7C15 2 10 6 10 14C10 25 -8 25 -9 14C-9 6 -14 2 -14 -6Z", ...skin },
  { d: `${circle(0.5, -7, 10, 5)}${circle(0.5, 13, 5.5, 5)}`, fill: "#FFB9A8" },
);

/** Her feet, up in the air. */
export const wantedFeet = clip({
  layers: [
    ...up(46),
    layer(sole, { x: -26, y: 1, turn: -6, scale: 1.25 }),
    layer(sole, { x: 12, y: 1, skew: [6, 186], scale: 1.25 }),
  ],
});

/** Pemmi, turned on her tummy. */
export const wantedTummy = clip({
  layers: () => [
    ...arrow("M-37 24C-50 4 -44 -18 -30 -26", -29, -27, -30),
    ...miniature(backHeroine, { x: 6, y: -19, scale: 0.22 }),
  ],
});

/** Pemmi, sitting up. */
export const wantedSeat = clip({ layers: () => [...up(38), ...miniature(pictured, { x: -6, y: 2, scale: 0.22 })] });

/** A pair of grown-up hands on Pemmi, who likes it. */
function touched(x: number, y: number, turn: number) {
  const hand = (look: Look) => layer("bighandcursorcopy2_1", { y, scale: 0.48, still: 0, ...look });
  const enjoys = pictured.with({ eyes: { shows: "Eyefrontblink", still: 9 } });
  return portrait(enjoys, hand({ x, turn }), hand({ x: -x, skew: [-turn, 180 - turn] }));
}

export const wantedCheeks = touched(24, 22, -14);
export const wantedHair = touched(18, -25, -40);

/** She wants to go to the door. */
export const motherToDoor = clip({
  layers: [layer("mommskcopy2", { x: -24, scale: 0.92 }), layer("wantedDoor", { x: 28, scale: 0.9 })],
});

/** She wants to go to Pemmi. */
export const motherToPemmi = clip({
  layers: [layer("mommskcopy3", { x: -26, scale: 0.92 }), layer("pemmimskcopy8", { x: 26, scale: 0.9 })],
});

const fingers = "M-9 4L-13 -10M-3 2L-4 -16M4 2L5 -16M10 4L14 -10M10 12L20 6";
const palm = circle(0, 9, 12.5, 12);

/** A small hand. */
const littleHand = shape(
  { d: fingers, stroke: skin.stroke, width: 11.2 },
  { d: palm, ...skin, width: 3.2 },
  { d: fingers, stroke: skin.fill, width: 8 },
  { d: palm, fill: skin.fill },
  { d: circle(0, 9, 7, 6.5), fill: "#FFB9A8" },
);

/** The oil, and where it shall go. */
const oilFor = (...place: readonly Layer[]) => [layer("oilBottle", { x: -26, y: 1, turn: 24, scale: 0.98 }), ...place];
const ring = (y: number, wide: number, high: number) =>
  layer(shape({ d: circle(24, y, wide, high), stroke: pink, width: 3.4 }));
const figureAt = { x: 24, y: 1, scale: 0.2 };

export const oilForPalms = clip({
  layers: oilFor(layer("bighandcursorcopy2_1", { still: 4, x: 24, y: 0, turn: 8, scale: 0.95 })),
});
export const oilForFeet = clip({ layers: oilFor(layer(sole, { x: 24, y: 2, turn: 8, scale: 1.1 })) });
export const oilForTummy = clip({ layers: () => oilFor(ring(20, 13, 9), ...miniature(pictured, figureAt)) });
export const oilForChest = clip({ layers: () => oilFor(ring(12, 12, 7), ...miniature(pictured, figureAt)) });
export const oilForHands = clip({ layers: oilFor(layer(littleHand, { x: 23, y: 0, turn: 8, scale: 1.2 })) });
export const oilForBack = clip({
  layers: () => oilFor(ring(10, 13, 11), ...miniature(backHeroine, { x: 25, y: -19, scale: 0.21 })),
});
export const oilForHair = clip({ layers: oilFor(layer("pemmimskcopy8", { x: 24, y: 4, scale: 0.85 })) });
