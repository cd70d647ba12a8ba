import { at, type Look } from "../../../../kit/definition.ts";
import { page } from "../../../../page/record.ts";
import { stopSound } from "../../../../page/sound.ts";
import { leftReach } from "../../../../rigs/heroine/arms.ts";
import { standingHeroine } from "../../../../rigs/heroine/figures.ts";
import { hearts } from "../../../../rigs/heroine/hearts.ts";
import { bobbing, laughing, tilted } from "../../../../rigs/heroine/moves.ts";
import type { Move } from "../../../../words/look.ts";
import { pemmiWaits } from "../../../../words/moods.ts";
import { type Sway, through } from "../../../../words/sway.ts";
import { dialogue } from "../../../../words/talk.ts";

/** She watches her fish. */
export const Babyhappycopyfdgfd = standingHeroine.pose({
  frames: 25,
  parts: { eyes: "Pemmi3st4happycopyxvbvfdf", mouth: "Babymouth01copy32" },
  sway: bobbing,
});

/** She laughs, with hearts. */
export const Babylaughfinal = standingHeroine.pose({
  frames: 11,
  front: hearts,
  parts: { mouth: "Babymouth01copy32" },
  sway: {
    ...laughing,
    moves: {
      ...laughing.moves,
      ...tilted(2.3, { up: 4 }),
      eyes: { ...tilted(2.3, { up: 4 }).eyes, scale: [1, 1.031] },
    },
  },
});

const finger: Look = { shows: "c_fingercopy2ssdd", still: 0 };
/** From there it comes down on the outer side. */
const up = { elbow: [-66, 76], after: 200 } as const;
const atCheek = leftReach({ ...up, wrist: [-58, 34], hand: 8 });
const away = leftReach({ ...up, wrist: [-60, 34], hand: -7 });

/** While she ponders she sways every seven frames. */
const pondering = [0, 14, 28].map((from): Sway => {
  const sways: Move = { up: 0.5 };
  return {
    from,
    there: from + 7,
    back: from === 28 ? 43 : from + 14,
    moves: {
      ...tilted(3.7),
      dress: sways,
      torso: { ...sways, scale: [1.007, 1.009] },
      rightHand: sways,
      rightForearm: sways,
      rightArm: sways,
    },
  };
});

/** She has a thought, says that she must show her fish to her mother, and wants to be carried to her. */
export const Babythinkfront = standingHeroine.pose({
  ...dialogue({
    frames: 90,
    says: ["texbpemmi", 9],
    comes: 43,
    small: { x: -41, y: -178.2, scale: 0.308, skew: [0, 180] },
    popped: 50,
    full: { x: 67.3, y: -223.3, scale: 0.9 },
    leaves: 81,
    step: { x: 72.3, y: -224.9, scale: 0.95 },
    left: 88,
    end: { x: -41, y: -179.9, scale: 0.3 },
    gone: 89,
    loop: { from: 51, test: 80, times: 4 },
    voice: true,
    then: () => {
      stopSound(page.FishJumpSND);
      page.showHint("h_askmom");
      pemmiWaits("normal");
    },
  }),
  parts: {
    eyes: [
      { shows: "Eyefrontblinkthink01" },
      at(28, { follows: 1, once: true }),
      at(43, { shows: "Pemmi1Eyefrontblink", plays: true }),
    ],
    mouth: [{ shows: "Babymouth01", still: 1 }, at(49, { shows: "lipsing1", follows: 0 }), at(81, { still: 0 })],
    leftHand: [{ ...atCheek.leftHand, ...finger }, at(39, { shows: "c_fingercopyddd", still: 0 })],
    leftForearm: atCheek.leftForearm,
    leftArm: atCheek.leftArm,
  },
  first: ["leftHand", "leftForearm", "eyes", "mouth", "face"],
  sway: [
    ...pondering,
    ...through(
      [7, away],
      [14, atCheek],
      [21, away],
      [28, atCheek],
      [35, away],
      [37, leftReach({ elbow: [-67, 75], wrist: [-96, 42] })],
      [39, leftReach({ elbow: [-67, 74], wrist: [-112, 78] })],
      [41, leftReach({ elbow: [-65, 73], wrist: [-88, 110] })],
      [43, standingHeroine.places("leftHand", "leftForearm", "leftArm")],
    ),
  ],
});
