import { page } from "../../../../page/record.ts";
import { dressedHeroine, shodHeroine } from "../../../../rigs/heroine/dressed.ts";
import { laughing } from "../../../../rigs/heroine/moves.ts";
import { stands } from "../../../../rigs/heroine/stance.ts";
import { pemmiWaits } from "../../../../words/moods.ts";
import { repeatLoop } from "../../../../words/scripts.ts";

const laugh = {
  frames: 11,
  sway: {
    ...laughing,
    moves: {
      ...laughing.moves,
      eyes: { turn: 2.3, right: 3.3, up: 5, scale: [1, 1.031] },
      mouth: { turn: 2.3, right: 1.1, up: 4.4 },
      face: { turn: 2.3, right: 4.3, up: 3.6 },
      rightHand: { up: 2.5 },
    },
  },
} as const;

const { leftArm, leftForearm, leftHand, rightArm, rightForearm, rightHand } = stands({
  left: { elbow: [-92, 20], wrist: [-104, -30], hand: 18 },
  right: { elbow: [92, 20], wrist: [104, -30], hand: -18 },
});
const atCrown = { leftArm, leftForearm, leftHand, rightArm, rightForearm, rightHand };

/** With the crown on she laughs, her hands at her head: it is really there. After four times she wants something out of the drawer. */
export const BabylaughND = dressedHeroine.with(atCrown).pose({
  ...laugh,
  scripts: repeatLoop({
    count: "laughCount",
    test: 10,
    times: 4,
    then: () => {
      page.showHint("h_drawer");
      pemmiWaits("Expnormaldress");
    },
  }),
});

/** In her new shoes she laughs. */
export const BabylaughNDhart = shodHeroine.pose(laugh);
