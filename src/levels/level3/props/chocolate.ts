import { at, clip, gone, layer, shape, to } from "../../../kit/definition.ts";
import { circle } from "../../../words/outlines.ts";

/** A bubble swells on the chocolate and bursts. */
export const chocolatebubble = clip({
  frames: 34,
  layers: [
    layer(
      shape(
        { d: "M-9 0C-9 -11 9 -11 9 0C9 4 -9 4 -9 0Z", fill: "#b06a3c" },
        { d: "M-5.500 -3C-5 -6 -1 -7.500 2 -7", stroke: "#f3cda6", width: 1.8 },
      ),
      { scale: 0.1 },
      to(16, { scale: 1 }, 0.5),
      to(22, { scale: [1.15, 1.2] }),
      gone(23),
    ),
    layer(
      shape({ d: circle(0, 0, 9, 3.4), stroke: "#c98a5c", width: 1.8 }),
      at(23, { scale: 0.7 }),
      to(33, { scale: 1.7, alpha: 0 }),
    ),
    ...[-1, 1].map((side) =>
      layer(
        shape({ d: circle(0, 0, 1.9), fill: "#8a4a26" }),
        at(23, { x: 3 * side, y: -6 }),
        to(27, { x: 8 * side, y: -13 }, 0.5),
        to(32, { x: 12 * side, y: 0 }, -0.5),
        gone(33),
      ),
    ),
  ],
});

/** Where bubbles come up on the stage: beside Pemmi, who sits in the middle. */
const bubbles = [
  [216, 386, 1.3, 0],
  [312, 362, 1.1, 33],
  [256, 391, 1.6, 62],
  [192, 358, 1.1, 92],
] as const;

/** The chocolate is warm: it bubbles here and there. */
export const warmchocolate = clip({
  frames: 130,
  layers: [
    ...bubbles.map(([x, y, scale, frame]) => layer("chocolatebubble", at(frame, { x, y, scale }), gone(frame + 34))),
  ],
});
