import { clip, type Layer, type Look, layer } from "../../../../kit/definition.ts";
import { looseHair } from "../../../../rigs/heroine/heads.ts";

/** Where the pieces of the pack lie on her: `f1` on the cheek at the viewer's right, `f2` on the other, `f3` on the forehead. */
export const pieces = {
  f1: { x: 49, y: -9, scale: [1, 1] },
  f2: { x: -49, y: -9, scale: [1, 1], skew: [0, 180] },
  f3: { x: 0, y: -90, scale: [0.86, 0.6] },
} as const satisfies Record<string, Look>;

/** All three, before her face. */
export const packOn: readonly Layer[] = Object.entries(pieces).map(([piece, look]) => layer(piece, look));

/** The same within a face, which her figures make a little smaller and put higher. */
const size = 0.966;
const onFace = Object.entries(pieces).map(
  ([
    piece,
    {
      x,
      y,
      scale: [wide, high],
      ...look
    },
  ]) => layer(piece, { ...look, x: x / size, y: (y + 81.5) / size, scale: [wide / size, high / size] }),
);

/** Her face with the pack on it. */
export const Babyface1copy2 = clip({ layers: [...onFace, layer("Babyface1copy")] });

/** The same, for slices of cucumber to lie on. */
export const Babyface1copy10 = clip({
  layers: [
    layer("_267", { x: -41, y: -21, scale: 0.55 }),
    layer("_268", { x: -82, y: 51, scale: 0.87 }),
    layer("_268", { x: 82, y: 51, scale: 0.87, skew: [0, 180] }),
    layer("_269", { x: -97.6, y: -91.2, scale: [0.713, 0.704] }),
    looseHair,
  ],
});

/** Two slices of cucumber for her eyes. */
export const Cucumberrr = clip({
  layers: [
    layer("cucumberslicecopy", { x: -34, turn: 2.2 }),
    layer("cucumberslicecopy", { x: 34, skew: [-2.2, 177.8] }),
  ],
});
