import { clip, type Layer, layer, shape, to } from "../kit/definition.ts";
import { circle } from "../words/outlines.ts";
import { softShadow } from "../words/props.ts";

const fall = 120;
const colours = ["#ff7fae", "#ffd24a", "#58cdb9", "#6fc0ff", "#b68cf0", "#ff9f5a"];

/** A piece of paper that flutters from above the stage to below it. */
const paper = (colour: string, d: string) =>
  clip({
    frames: fall,
    layers: [
      layer(
        shape({ d, fill: colour }),
        { x: 0, y: -20, scale: [1, 1], skew: [0, 0] },
        to(20, { x: 14, y: 66, scale: [0.2, 1], skew: [25, 40] }),
        to(40, { x: 4, y: 152, scale: [1, 1], skew: [60, 70] }),
        to(60, { x: -12, y: 240, scale: [1, 0.2], skew: [100, 110] }),
        to(80, { x: 2, y: 326, scale: [1, 1], skew: [140, 150] }),
        to(100, { x: 14, y: 412, scale: [0.25, 1], skew: [190, 200] }),
        to(119, { x: 0, y: 496, scale: [1, 1], skew: [230, 240] }),
      ),
    ],
  });

const strip = "M-6 -3.5H6V3.5H-6Z";
const dot = circle(0, 0, 4.2);

export const paperPink = paper(colours[0], strip);
export const paperYellow = paper(colours[1], dot);
export const paperTeal = paper(colours[2], strip);
export const paperBlue = paper(colours[3], dot);
export const paperViolet = paper(colours[4], strip);
export const paperOrange = paper(colours[5], strip);

const papers = ["paperPink", "paperYellow", "paperTeal", "paperBlue", "paperViolet", "paperOrange"];

/** Bright paper rains on the party. */
export const confetti = clip({
  frames: fall,
  layers: Array.from({ length: 42 }, (_, index): Layer => {
    const x = 12 + ((index * 311) % 780);
    const size = 0.9 + (index % 4) * 0.2;
    return layer(papers[index % papers.length], {
      x,
      scale: [index % 2 ? size : -size, 1],
      follows: (index * 53) % fall,
    });
  }),
});

const balloon = (light: string, dark: string) =>
  clip({
    layers: [
      layer(shape({ d: "M-9 -13C-6 -18 -1 -20 3 -19", stroke: "rgba(255,255,255,0.8)", width: 3.5 })),
      layer(
        shape(
          {
            d: "M0 24C-11 20 -19 8 -19 -4C-19 -17 -11 -25 0 -25C11 -25 19 -17 19 -4C19 8 11 20 0 24Z",
            fill: {
              circle: [-6, -9, 32],
              stops: [
                [0, light],
                [1, dark],
              ],
            },
          },
          { d: "M0 22L-4.500 29H4.500Z", fill: dark },
        ),
      ),
    ],
  });

export const balloonPink = balloon("#ff9cc0", "#ee4f8b");
export const balloonYellow = balloon("#ffe27a", "#f9b02c");
export const balloonBlue = balloon("#92dcff", "#3aa5ea");

/** A balloon on its string: the knot of all strings is on 0,0. */
const tied = (shows: string, x: number, y: number, drift: number): Layer[] => {
  const turned = { turn: drift };
  return [
    layer(shows, { x, y }, to(36, { x: x + drift * 3, y: y + 2 }), to(71, { x, y })),
    layer(
      shape({ d: `M${x} ${y + 29}C${x - 4} ${y * 0.55} ${x * 0.2 + 4} ${y * 0.4} 0 0`, stroke: "#a98fc4", width: 1.4 }),
      {},
      to(36, turned),
      to(71, { turn: 0 }),
    ),
  ];
};

/** Three balloons sway on their strings. */
export const balloons = clip({
  frames: 72,
  layers: [
    ...tied("balloonPink", 45, -252, 0.6),
    ...tied("balloonBlue", 73, -256, 1),
    ...tied("balloonYellow", 55, -296, 0.8),
  ],
});

/** Cake, juice and mousse. */
export const treats = clip({
  layers: [
    layer("cakee", { x: 182, y: 412, scale: 1.05 }),
    layer("DSDSSDS", { x: 182, y: 430, scale: 0.9 }),
    softShadow(184, 438, [0.72, 0.7]),
    layer("Bitmap121", { x: 90, y: 336, scale: 0.5 }),
    softShadow(114, 422, [0.28, 0.25]),
    layer("mousse", { x: 56, y: 396 }),
    softShadow(58, 421, [0.4, 0.3]),
  ],
});
