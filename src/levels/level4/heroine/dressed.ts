import { standingHeroine } from "../../../rigs/heroine/figures.ts";
import { openHands } from "../../../rigs/heroine/holding.ts";

/** Pemmi in her party dress, with crown, earrings and necklace. */
export const dressedHeroine = standingHeroine.with({
  mouth: { shows: "Babymouth01", still: 7 },
  face: { shows: "Babyface1copy8", still: "withcrown" },
  rightHand: "c_finger",
  leftHand: "c_finger",
  ...openHands,
  dress: { shows: "swimdress01copy3", plays: true },
  legs: { shows: "Pemmi_legs", x: 1, y: 148 },
});
