import { type Layer, layer } from "../kit/definition.ts";

/** Hearts fly off her laughing cheeks, to both sides. They start at the edge of her face: on it they would look like spots. */
export const hearts: readonly Layer[] = [
  layer("Heart001", { x: -82, y: -14, scale: [0.569, 0.652], turn: -6 }),
  layer("Heart001", { x: 84, y: -12, scale: [0.569, 0.652], skew: [8, 188] }),
  layer("Heart001", { x: -68, y: 16, scale: [0.36, 0.41], turn: -38 }),
  layer("Heart001", { x: 70, y: 16, scale: [0.5, 0.57], skew: [34, 214] }),
];
