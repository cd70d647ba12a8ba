import { at, clip, gone, layer } from "../../../../kit/definition.ts";
import { looseHair } from "../../../../rigs/heroine/heads.ts";

/** Her loose hair flutters in the dryer's air. */
export const Babyface1copy11121 = clip({
  frames: 9,
  layers: [
    layer(
      "Bitmap1copy7",
      { x: -97.6, y: -91.2, scale: [0.713, 0.704] },
      at(4, { shows: "windyHead", x: 0, y: 0, scale: 1 }),
    ),
    { ...looseHair, keys: [...looseHair.keys, gone(4)] },
  ],
});
