import { type Layer, layer } from "../../../kit/definition.ts";

/** Hearts fly off to all sides of her laughing mouth. */
export const hearts: readonly Layer[] = [
  layer("Heart001", { x: -44, y: -8, scale: 0.52, turn: -6 }),
  layer("Heart001", { x: 46, y: -6, scale: 0.5, skew: [8, 188] }),
  layer("Heart001", { x: -28, y: 12, scale: 0.34, turn: -38 }),
  layer("Heart001", { x: 30, y: 12, scale: 0.46, skew: [34, 214] }),
];
