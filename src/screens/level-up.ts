import { clip, type Layer, layer, mask, shape } from "../kit/definition.ts";
import { letteringOf } from "../words/lettering.ts";

/** "Level" and "Up", each letter turned on a low arc: letter, place from the middle, word. */
const arc: readonly (readonly [string, number])[] = [
  ["L", -84],
  ["e", -59],
  ["v", -33],
  ["e", -8],
  ["l", 10],
  ["U", 41],
  ["p", 75],
];

const letters = (fill: string, edge?: string): Layer[] =>
  arc.map(([letter, x]) => {
    const { outlines } = letteringOf([letter], fill).shape;
    const drawn = edge ? { ...outlines[0], stroke: edge, width: 46 } : outlines[0];
    return layer(shape(drawn), { x, y: (x * x) / 330 - 10, turn: x / 3.4, scale: 0.23 });
  });

const lower = (child: Layer): Layer => {
  const [{ look = {} }] = child.keys;
  return { ...child, keys: [{ frame: 0, look: { ...look, x: (look.x ?? 0) + 1, y: (look.y ?? 0) + 4.2 } }] };
};

/** The panel's title. */
export const Symbol90 = clip({
  layers: [...letters("#1b8fd6"), ...letters("#8fdcff").map(lower), ...letters("#ffffff", "#ffffff").map(lower)],
});

const round = (radius: number) =>
  `M${-radius} 0a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0Z`;

/** The panel: Pemmi rejoices in its round window. */
export const Symbol62 = clip({
  layers: [
    layer("Symbol90", { x: 431.2, y: 36.4 }),
    layer("MC_Lock_Next", { name: "lockMC", x: 563.2, y: 370.3 }),
    layer("Symbol25", { name: "BtnNext", x: 525.1, y: 366.7 }),
    layer("Symbol28", { name: "BtnReplay", x: 477.6, y: 400.6 }),
    layer("Symbol27", { name: "BtnHome", x: 310.2, y: 416.7 }),
    layer("Babyhappycopytrerter", {
      x: 428.8,
      y: 282,
      scale: 0.808,
      pivot: [0.1, -0.4],
      mask: mask(round(122), { x: 423.4, y: 253.7 }),
    }),
    layer("palet", { x: 235.7, y: 65.6, scale: 1.2, turn: 0.4 }),
    layer(shape({ d: round(132), stroke: "#5a0f24", width: 1.5 }), { x: 428.2, y: 261.2 }),
    layer(shape({ d: round(132), fill: "#f0476e" }), { x: 428.2, y: 261.2 }),
  ],
});

/** Lies over a finished level: the panel comes down while the level grows dark. */
export const Levelup = clip({
  layers: [
    layer("Symbol62", { name: "mc", y: -500 }),
    layer("Symbol35bhhg", { name: "alphaPatch", x: 389.9, y: 1011.9, scale: 1.02, pivot: [400, 300], alpha: 0 }),
  ],
});
