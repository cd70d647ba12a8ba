import { clip, layer, to } from "../../../../kit/definition.ts";
import { tint } from "../../../../kit/effects.ts";

/** Her loose hair streams in the dryer's air, and its ends flutter. */
export const Babyface1copy11121 = clip({
  frames: 9,
  layers: [
    layer("windyHead", { turn: 0 }, to(4, { turn: 0.8 }), to(8, { turn: 0 })),
    layer(
      "windyHead",
      { turn: -7, scale: 0.99, effects: [tint([0.98, 0.93, 0.82])] },
      to(4, { turn: 6, scale: 1.03 }),
      to(8, { turn: -7, scale: 0.99 }),
    ),
  ],
});
