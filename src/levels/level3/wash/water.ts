import { at, clip, layer, to } from "../../../kit/definition.ts";

/** Water runs from the tap or the hand shower: it swells a little and glitters. Its upper end lies on the origin. */
export const waterflow_side = clip({
  frames: 16,
  layers: [
    layer("Symbol59", { x: -3, y: 1, scale: [0.4, 1], alpha: 0.8 }, to(7, { x: 2, y: 3 }), to(15, { x: -3, y: 1 })),
    ...[0, 1, 2, 3, 4, 5].map((line) =>
      layer("water_side", { x: (line % 2) * 2 - 1, y: line * 0.8, scale: [0.8 + line * 0.04, 0.9], alpha: 0.35 }),
    ),
    layer("Symbol12", {}, to(7, { scale: [1.04, 1.14], skew: [-1.5, 0] }), to(15, { scale: 1, skew: [0, 0] })),
  ],
});

const plain = { x: -61, skew: [0, 0] } as const;

/** Water falls over Pemmi in many thin streams that flicker. */
export const water_fall = clip({
  frames: 6,
  layers: [layer("_258", { ...plain, y: -2, scale: 0.53 }, at(2, { x: 61, skew: [0, 180] }), at(4, plain))],
});
