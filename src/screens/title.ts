import { clip, type Layer, layer, shape, to } from "../kit/definition.ts";
import { shadow } from "../kit/effects.ts";
import { mirrored } from "../words/look.ts";
import { circle } from "../words/outlines.ts";
import { topBar } from "./topbar.ts";

const ray = "M0 -44Q1.5 -9 6 -6Q9 -1.5 44 0Q9 1.5 6 6Q1.5 9 0 44Q-1.5 9 -6 6Q-9 1.5 -44 0Q-9 -1.5 -6 -6Q-1.5 -9 0 -44Z";

/** A star of light. */
export const starring = clip({
  layers: [
    layer(
      shape({
        d: "M-10.5 0A10.5 10.5 0 1 0 10.5 0A10.5 10.5 0 1 0 -10.5 0Z",
        fill: {
          circle: [0, 0, 10.5],
          stops: [
            [0, "rgba(255,255,255,1)"],
            [1, "rgba(255,255,255,0)"],
          ],
        },
      }),
      { x: -0.1, y: 0.9 },
    ),
    layer(shape({ d: ray, fill: "#fff" }), { x: -0.1, y: 0.9, turn: 45, scale: 0.45 }),
    layer(shape({ d: ray, fill: "#fff" }), { x: -1.4, y: -1.4 }),
    layer(shape({ d: ray, fill: "rgba(255,255,255,0.498)" }), { x: -1.6, y: -1.6, scale: [1.06, 1.06], turn: 3 }),
  ],
});

/** The star turns a quarter round and back. */
export const starwin = clip({
  frames: 60,
  layers: [
    layer(
      "starring",
      { x: -1.6, y: 0.1, scale: 0.489, turn: 90, follows: 0 },
      to(29, { x: -1.7, y: 0.2, turn: 180 }),
      to(59, { turn: 90 }),
    ),
  ],
});

const flipped = (x: number, y: number, scale: number, turn = 0) => mirrored({ x, y, scale, turn });

/** Petals on the milk and on the tub's rim, front to back. */
const petals: readonly Layer[] = [
  layer("Rosepetal1", { x: 278.7, y: 354.2, scale: 0.405, turn: -150 }),
  layer("Rosepetal1", flipped(420.7, 474.6, 0.405, 150)),
  layer("Rosepetal2", flipped(207.4, 353.4, 0.377, -165)),
  layer("Rosepetal2", flipped(418.8, 502.6, 0.377, -165)),
  layer("Rosepetal1", flipped(374.7, 500.6, 0.377, -135)),
  layer("Rosepetal1", flipped(278.1, 438.2, 0.369, 150)),
  layer("Rosepetal2", flipped(396.2, 378.6, 0.377, -165)),
  layer("Rosepetal2", flipped(264.3, 415.7, 0.369, -165)),
  layer("Rosepetal1", flipped(312.2, 468.1, 0.405, 150)),
  layer("Rosepetal1", flipped(359.3, 348, 0.387, 150)),
  layer("Rosepetal1", flipped(232.5, 392.1, 0.399, -135)),
  layer("Rosepetal2", flipped(375.2, 453.7, 0.405, -45)),
  layer("Rosepetal1", flipped(408.3, 408.4, 0.377, -135)),
];

/** Her bath toys bob around her; the little one lies before her mother. */
const toys: readonly Layer[] = [
  layer("fishtoycopy", { x: 306, y: 450.6, scale: 1.093, turn: 20.7 }),
  layer("fdda", flipped(394, 427.8, 1.541)),
  layer("tteddd", flipped(388.9, 483.9, 1.539)),
  layer("car", flipped(345.8, 478.5, 1.508)),
  layer("dsdsxcxxc", flipped(409.7, 454.2, 0.131, -0.3)),
];

const berry = (x: number, y: number) => layer("zvzxvzxvz", { x, y, scale: [1.042, 1.26] });

/** Music, mousse and cake for afterwards. */
const table: readonly Layer[] = [
  layer("chocolatemousse", { x: 113.3, y: 283.8, scale: 0.693 }),
  ...crumbs(),
  berry(55.9, 341.2),
  berry(55.9, 337.5),
  berry(46.5, 339.1),
  layer("cakee", { x: 51.5, y: 326.2, scale: 0.81, effects: [shadow("rgba(0,0,0,0.3)", 3, 0)] }),
  layer("DSDSSDS", { x: 52, y: 330.1, scale: [0.673, 0.814], effects: [shadow("rgba(0,0,0,0.3)", -3, 4)] }),
  layer("plyercopy", { x: 133.5, y: 227, scale: 1.204 }),
];

/** Thirteen crumbs beside the cake: dark brown, with a near-black and a pink edge. */
function crumbs(): Layer[] {
  const spots = Array.from({ length: 13 }, (_, index) => {
    const [angle, reach] = [index * 2.4, Math.sqrt(index / 13)];
    return [67 + 5.5 * reach * Math.cos(angle), 340.5 + 3.2 * reach * Math.sin(angle), 0.75 - (index % 4) * 0.12];
  });
  const drawn = (fill: string, shift: number) => {
    const d = spots.map(([x, y, radius]) => circle(x + shift, y + shift, radius));
    return layer(shape({ d: d.join(""), fill }));
  };
  return [drawn("#7a4526", 0), drawn("#2a1208", 0.3), drawn("#ff9cc2", 0.7)];
}

/** The face of the game: Pemmi's bath, her name, and the way in. */
export const Welcome = clip({
  layers: [
    ...topBar,
    layer("Symbol21", { name: "BtnPlay", x: 192.2, y: 342.5 }),
    layer("Symbol22", { name: "BtnSetting", x: 736.8, y: 432.1 }),
    layer("Symbol23", { name: "BtnInstruction", x: 733.7, y: 429.4, pivot: [0.1, 0.2] }),
    layer("Symbol24", { name: "BtnCredit", x: 733.5, y: 428.9, pivot: [0.1, 0.2] }),
    layer("soundBT", { name: "BtnSound", x: 733, y: 428.4, turn: -8.3, pivot: [0.3, 0.2] }),
    layer("starwin", { x: 324.2, y: 96.4, scale: 1.507 }),
    layer("_409", { x: 36, y: 48.1, scale: [0.992, 0.98] }),
    layer("ohhh", flipped(352.3, 445.7, 1.622)),
    layer("frtable", { x: 432.6, y: 633.8, scale: 1.204 }),
    layer("Mom_rosedropwel", { name: "animbaby", ...flipped(541.5, 246.6, 1.437) }),
    ...toys,
    ...petals,
    ...table,
    layer("welcome", { x: -8, y: -4.8, scale: 1.02 }),
  ],
});
