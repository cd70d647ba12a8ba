import { standingHeroine } from "../../../rigs/heroine/figures.ts";
import { openHands } from "../../../rigs/heroine/holding.ts";
import { bobbing, breathing, sobbing } from "../../../rigs/heroine/moves.ts";
import { crying } from "../../../rigs/heroine/seated-poses.ts";

/** Pemmi watches, and smiles at what she sees. */
export const Babyhappy = standingHeroine.pose({
  frames: 25,
  parts: {
    ...openHands,
    eyes: "Pemmi3st4happycopyxvbvfdf",
    mouth: { shows: "Babymouth01", still: 7 },
    rightHand: "c_finger",
    leftHand: "c_finger",
  },
  sway: bobbing,
});

const rock = { up: 2, turn: 3 };
const rockBack = { up: 2, turn: -3 };
const [nodding] = crying.sway;

/** She cries, her arms in the air, and shakes her hands. */
export const Babycry = standingHeroine.pose({
  ...crying,
  parts: { ...crying.parts, eyes: "Pemmi2cryexpression" },
  sway: [
    nodding,
    ...[0, 8].map((from) => ({
      from,
      there: from + 4,
      back: from + 8,
      moves: {
        leftArm: rock,
        leftForearm: rock,
        rightArm: rockBack,
        rightForearm: rockBack,
        dress: { up: 1.5 },
        torso: { up: 1.5 },
      },
    })),
    ...[0, 4, 8, 12].map((from) => ({
      from,
      there: from + 2,
      back: from + 4,
      moves: { leftHand: { turn: 60, up: 3 }, rightHand: { turn: -60, up: 3 } },
    })),
  ],
});

const suit = { shows: "swimdress03", x: 0.6, y: 130.7, scale: 0.956 };
const legs = { shows: "Pemmi_legs", x: 1, y: 148 };

/** Her dress lies in the basket: she stands in her bathing suit, her bow still in her hair. */
const suited = standingHeroine.with({ dress: suit, legs });

/** In her bathing suit she waits for her bow to be taken out. */
export const BabynormalWDHbo = suited.pose({
  frames: 25,
  parts: { mouth: { shows: "Babymouth01", still: 1 } },
  sway: breathing,
});

/** The same, tense. */
export const BabywatchtenseHbo = suited.pose({
  frames: 25,
  parts: { eyes: "Pemmi4st4tense", mouth: "Babymouth01copy3000" },
  sway: bobbing,
});

/** The same, sobbing. */
export const BabysobHbo = suited.pose({
  frames: 19,
  parts: { eyes: "Pemmi5crysobing", mouth: { shows: "Babymouth01", still: 0 } },
  sway: sobbing,
});

/** Her hair is open: she waits to be carried to the massage bed. */
export const BabynormalWDcopy = suited.pose({
  frames: 25,
  parts: {
    ...openHands,
    mouth: { shows: "Babymouth01", still: 1 },
    face: { shows: "Babyface1copy9", still: 0 },
    torso: { shows: "c_bodycopy2", still: 0 },
    rightHand: "c_finger",
    leftHand: "c_finger",
  },
  sway: breathing,
});
