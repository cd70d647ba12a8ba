import { clip, layer, to } from "../../../kit/definition.ts";
import { shadow } from "../../../kit/effects.ts";
import { stop } from "../../../words/scripts.ts";

/** Oil on skin. */
export const oilpatch = clip({
  layers: [
    layer("_183", { x: 2.5, y: 0.7, scale: 0.1 }),
    layer("_183", { x: -2.6, y: -0.4, scale: 0.08, skew: [0, 180] }),
    layer("Bitmap2copy", { x: -5, y: -3.5, scale: 0.125 }),
  ],
});

/** Oil that spreads under a rubbing hand. */
export const oilpatchcopy = clip({
  frames: 25,
  layers: [layer("oildisappear", { effects: [shadow("#ffff9940", 0, 0, 6)] }, to(24, { scale: 2.52 }))],
  scripts: { 0: stop, 24: stop },
});
