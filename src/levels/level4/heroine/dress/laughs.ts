import { at, gone, layer } from "../../../../kit/definition.ts";
import { page } from "../../../../page/record.ts";
import { dressedHeroine, shodHeroine } from "../../../../rigs/heroine/dressed.ts";
import { laughing } from "../../../../rigs/heroine/moves.ts";
import { stands } from "../../../../rigs/heroine/stance.ts";
import { pemmiWaits } from "../../../../words/moods.ts";
import { repeatLoop } from "../../../../words/scripts.ts";
import { through } from "../../../../words/sway.ts";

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

/** She taps the floor with the tip of one shoe. */
const taps = (side: 1 | -1, up: number) => {
  const step = { knee: [12 * side, -10 - up / 3], ankle: [30 * side, -up], foot: -18 * side } as const;
  return stands({
    hip: [-8 * side, 2 - up / 5],
    lean: -3 * side,
    nod: 6 * side,
    left: { elbow: [-88, 74], wrist: [-80, 112] },
    right: { elbow: [88, 74], wrist: [80, 112] },
    leftLeg: side < 0 ? step : {},
    rightLeg: side > 0 ? step : {},
    skirt: [1.08, 1],
  });
};

const onBothFeet = stands({ left: { wrist: [-57, 118] }, right: { wrist: [55, 113] } });

/** In her new shoes she laughs and taps with their tips, first with the one, then with the other. */
export const BabylaughNDhart = shodHeroine.pose({
  frames: 37,
  front: [layer("flash", at(8, { x: 78, y: 226, scale: 0.9 }), gone(24), at(26, { x: -76 }))],
  sway: through(
    [4, taps(1, 26), 0.5],
    [8, taps(1, 4), -0.5],
    [12, taps(1, 24), 0.5],
    [18, onBothFeet, -0.3],
    [22, taps(-1, 26), 0.5],
    [26, taps(-1, 4), -0.5],
    [30, taps(-1, 24), 0.5],
    [36, onBothFeet, -0.3],
  ),
});
