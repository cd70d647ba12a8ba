import { clip, gone, layer, shape, to } from "../../../kit/definition.ts";
import { dragTwin, prop, softShadow, tapArea } from "../../../words/props.ts";

/** The honey pot without its lid. */
export const honny = clip({
  layers: [layer("_250", { x: -18.8, y: -19.5, scale: 0.47 }), layer("_249", { x: -22.3, y: -17, scale: 0.47 })],
});

const pot = { y: 11, scale: 0.85 };

/** The honey on its shelf. Taken, it leaves its lid. */
export const Honey = prop({
  front: [tapArea(-20.5, -32, 30, 34)],
  frames: [
    { shows: [layer("capp", { y: -3, scale: 0.85 }), layer("honny", pot), softShadow(0, 30, [0.26, 0.16])] },
    { shows: [layer("capp", { y: 26, scale: 0.85 }), softShadow(0, 30, [0.18, 0.1])], taps: false },
  ],
});
export const Honey_p = dragTwin(layer("honny"));

/** Honey runs down from the pot's rim. Its upper end lies on the origin. */
export const dddd = clip({
  layers: [
    layer(
      shape(
        {
          d: "M-4.5 0H4.5C5 9 3.8 17 5 25C6 31 -6 31 -5 25C-3.8 17 -5 9 -4.5 0Z",
          fill: "#F7A51C",
        },
        { d: "M-2 1C-2.4 10 -1.4 18 -2.4 25", stroke: "#FFE3A0", width: 1.6 },
      ),
    ),
  ],
});

/** Where honey wells up over the pot's rim. The pot lies at the left. */
export const honeyatrim = clip({
  layers: [
    layer(
      shape({ d: "M-15 9C-16 -1 -9 -7 0 -7C6 -7 7.500 -2 7 6C6.500 12 -6 13 -6 6C-8 4 -12 5 -15 9Z", fill: "#F7A51C" }),
    ),
  ],
});

/** Two rings on the milk. */
export const waaaa = clip({
  layers: [0.239, 0.478].map((scale) =>
    layer(shape({ d: "M-40 0A40 15 0 1 0 40 0A40 15 0 1 0 -40 0Z", stroke: "#E5A02F", width: 6 }), { scale }),
  ),
});

/** Where the honey falls, rings spread on the milk. */
export const wave = clip({
  frames: 21,
  layers: [layer("waaaa", { scale: 0.81 }, to(19, { scale: 2.65, alpha: 0 }), gone(20))],
});
