import { bobbing, breathing, laughing } from "../../../rigs/heroine-moves.ts";
import { bathing, restingInTub, tubCheck, tubNames } from "./in-tub.ts";

const looks = { names: tubNames, scripts: tubCheck };

/** Pemmi sits calmly in her tub. */
export const BabyBathnormal = bathing.pose({
  ...looks,
  frames: 25,
  scripts: { 0: tubCheck[0], 1: tubCheck[0] },
  sway: breathing,
});

/** She watches. */
export const Babybathhappy = restingInTub.pose({
  ...looks,
  frames: 25,
  parts: { eyes: "Pemmi3st4happy", mouth: "Babymouth01copy32" },
  sway: bobbing,
});

/** She is tense. */
export const Babybathwatchtense = restingInTub.pose({
  ...looks,
  frames: 25,
  parts: { eyes: "Pemmi4st4tense", mouth: { shows: "Babymouth01", still: 0 } },
  sway: bobbing,
});
