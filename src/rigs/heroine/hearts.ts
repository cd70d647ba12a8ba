import { clip, gone, type Layer, layer, to } from "../../kit/definition.ts";

/** Hearts fly off her laughing cheeks, to both sides. They start at the edge of her face: on it they would look like spots. */
export const hearts: readonly Layer[] = [
  layer("Heart001", { x: -84, y: -20, scale: [0.8, 0.92], turn: -6 }),
  layer("Heart001", { x: 86, y: -18, scale: [0.8, 0.92], skew: [8, 188] }),
  layer("Heart001", { x: -68, y: 16, scale: [0.5, 0.57], turn: -38 }),
  layer("Heart001", { x: 70, y: 16, scale: [0.68, 0.78], skew: [34, 214] }),
];

/** One heart that rises, sways and fades: once in a second. */
export const smallHeart = clip({
  frames: 25,
  layers: [
    layer(
      "Mc_Baloon11",
      { scale: [0.08, 0.06], turn: -10, alpha: 1 },
      to(6, { x: 10, y: -18, scale: [0.4, 0.31], turn: 14 }, 0.6),
      to(14, { x: 2, y: -52, turn: -10 }),
      to(23, { x: 12, y: -88, scale: [0.3, 0.23], turn: 10, alpha: 0 }),
      gone(24),
    ),
  ],
});

/** Hearts rise from whom she cuddles, past her cheeks. */
export const cuddleHearts: readonly Layer[] = [
  layer("smallHeart", { x: 96, y: 34, scale: 0.85 }),
  layer("smallHeart", { x: -90, y: 56, scale: 0.65, skew: [0, 180], follows: 8 }),
];
