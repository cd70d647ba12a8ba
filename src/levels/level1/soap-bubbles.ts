import { at, clip, gone, layer, shape, to } from "../../kit/definition.ts";
import { circle } from "../../words/outlines.ts";

/** A soap bubble, 40 across: clear in the middle, with a coloured rim and two lights. */
export const soapBubble = clip({
  layers: [
    layer(shape({ d: "M-13 -3C-12 -9 -8 -13 -2 -14", stroke: "rgba(255,255,255,0.95)", width: 4 })),
    layer(shape({ d: circle(9, 9, 2.6), fill: "rgba(255,255,255,0.85)" })),
    layer(
      shape({
        d: circle(0, 0, 20),
        fill: {
          circle: [0, 0, 20],
          stops: [
            [0, "rgba(255,255,255,0.12)"],
            [0.62, "rgba(205,240,255,0.28)"],
            [0.82, "rgba(255,190,225,0.6)"],
            [0.94, "rgba(130,205,255,0.85)"],
            [1, "rgba(255,255,255,0.9)"],
          ],
        },
      }),
    ),
  ],
});

/** When each one leaves, how large it is, and how far it drifts to the side and rises. */
const bubbles = [
  [0, 1.2, -150, 160],
  [1, 0.8, 150, 195],
  [3, 1.5, -70, 205],
  [5, 0.8, -220, 120],
  [7, 1.3, 210, 130],
  [9, 0.9, 30, 225],
  [12, 1.2, -130, 225],
  [14, 0.7, 110, 150],
  [17, 1.5, 165, 215],
  [20, 0.9, -190, 195],
  [23, 1.2, -20, 215],
  [26, 1.4, 230, 185],
  [30, 1, -110, 150],
  [34, 1.2, 80, 210],
  [38, 0.8, -240, 170],
  [42, 1.3, 130, 175],
  [46, 1.1, -60, 220],
] as const;

const life = 64;
const frames = 116;

/** Soap bubbles rise from 0,0 to all sides, sway and burst: they tell of the bath that comes next. */
export const soapBubbles = clip({
  frames,
  layers: bubbles.map(([from, size, aside, rise]) => {
    const sway = aside > 0 ? 12 : -12;
    const last = from + life;
    return layer(
      "soapBubble",
      at(from, { x: aside * 0.15, y: 0, scale: 0.1, alpha: 0.6 }),
      to(from + 12, { x: aside * 0.5, y: -rise * 0.3, scale: size, alpha: 1 }, 0.7),
      to(from + 30, { x: aside * 0.8 + sway, y: -rise * 0.62 }),
      to(from + 46, { x: aside - sway, y: -rise * 0.85 }),
      to(last, { x: aside, y: -rise }),
      to(last + 3, { scale: size * 1.35, alpha: 0 }),
      ...(last + 4 < frames ? [gone(last + 4)] : []),
    );
  }),
});
