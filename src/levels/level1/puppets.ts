import { clip, type Layer, layer, mask } from "../../kit/definition.ts";
import type { Point } from "../../kit/spot.ts";

// Both stand on the wrist of the hand that wears them.

/** The green hand puppet, a rabbit. */
export const greenPuppet = clip({ layers: [layer("dmsk"), layer("Handmask")] });

const upright = { x: 0, y: 0, turn: -14, scale: 1 / 0.74, pivot: [22, 26] } as const;

/** The pink one, from the picture of both. */
export const pinkPuppet = clip({
  layers: [{ ...layer("handmsk", upright), mask: mask("M0 -90H90V90H0Z", upright) }],
});

/** Both side by side, as they lie on the table. */
export const puppetsAt = ({ x, y }: Point): Layer[] => [
  layer("greenPuppet", { x: x - 22, y: y + 26, turn: -16, scale: 0.74 }),
  layer("pinkPuppet", { x: x + 22, y: y + 26, turn: 14, scale: 0.74 }),
];
