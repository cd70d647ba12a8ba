import { standingHeroine } from "./figures.ts";
import { frontEyes } from "./front-eyes.ts";
import { openHands } from "./holding.ts";
import { bobbing } from "./moves.ts";

/** Happy eyes: they blink once in a while. */
export const Pemmi3st4happycopybdrrf = frontEyes({
  frames: 65,
  brows: ["Symbol106", -3.3, -22],
  dips: [{ y: -20.4 }, { y: -18.8 }],
  maskFrom: 16,
});

/** Pemmi laughs and bobs for joy: she looks out of the level-up panel so. */
export const Babyhappycopytrerter = standingHeroine.pose({
  frames: 25,
  parts: {
    eyes: "Pemmi3st4happycopybdrrf",
    mouth: { shows: "Babymouth01", still: 7 },
    rightHand: "c_finger",
    leftHand: { shows: "c_finger", pivot: [6.2, -14.3] },
    ...openHands,
  },
  first: ["eyes", "mouth", "face"],
  sway: bobbing,
});
