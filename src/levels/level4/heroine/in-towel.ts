import { robedHeroine } from "../../../rigs/heroine.ts";

/** In her towel without its cap, calm: her hair falls loose over her back. */
export const looseHaired = robedHeroine.with({
  mouth: { shows: "Babymouth01", still: 1 },
  face: { shows: "Babyface1copy", still: 0 },
  rightHand: "c_finger",
  leftHand: "c_finger",
  hood: { shows: "Babyface1copy4", x: 0, y: -81.5, scale: 0.966, still: 6 },
});
