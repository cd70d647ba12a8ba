import { clip, mask } from "../../kit/definition.ts";
import { miniature } from "../../words/miniature.ts";
import { dressedHeroine } from "./dressed-heroine.ts";

const bandedHeroine = dressedHeroine.with({
  eyes: { still: 0 },
  mouth: { still: 1 },
  face: { still: "withband" },
  dress: { still: "withnecklase" },
});

/** Pemmi in her party dress down to its hem, for a bubble. */
export const pemmimskwithdress = clip({
  layers: miniature(bandedHeroine, { x: 1, y: -16.2, scale: 0.19 }, { mask: mask("M-20 -54H22V21.5H-20Z") }),
});
