import { at, layer, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { inHand, motherLeftReach } from "../../../rigs/mother/arms.ts";
import { clapping } from "../../../rigs/mother/clapping.ts";
import { standingMother } from "../../../rigs/mother/figures.ts";
import { looksDown, neck, nodsTalking, speaking, swaying } from "../../../rigs/mother/moves.ts";
import { turnedPoint } from "../../../words/look.ts";
import { through } from "../../../words/sway.ts";

const { apart, together } = clapping;
const hanging = standingMother.places("leftArm", "leftForearm", "leftHand", "rightArm", "rightForearm", "rightHand");
const shows = ["crownlaugh", "dance", "givepose"];
const pemmiShows = () => shows.includes(page.currentBaby.currentLabel ?? "");

/** She looks on while Pemmi dresses, her head swaying a little. When Pemmi has her crown on, and when she dances, she claps. */
export const Mom_normallookpemmi = standingMother.pose({
  frames: 50,
  parts: { ...looksDown, mouth: [{ shows: "mouthmcopy", still: 0 }, at(27, { still: 2 })] },
  sway: [
    ...swaying,
    ...through(
      [27, hanging],
      [31, apart],
      [34, together, -0.6],
      [37, apart, 0.6],
      [40, together, -0.6],
      [43, apart, 0.6],
      [46, together, -0.6],
      [49, apart, 0.6],
    ),
  ],
  scripts: {
    0: (clip) => {
      if (pemmiShows()) clip.gotoAndPlay(27);
    },
    27: (clip) => {
      if (!pemmiShows()) clip.gotoAndPlay(0);
    },
    49: (clip) => {
      if (pemmiShows()) clip.gotoAndPlay(31);
    },
  },
});

/** The phone at her ear, however her head is turned. */
function hears(turn: number) {
  const arm = motherLeftReach({ wrist: turnedPoint([-34, -22], neck, turn) });
  const hand = { ...arm.leftHand, skew: [18 + turn, 18 + turn] as const };
  return { arm: { ...arm, leftHand: hand }, phone: { ...inHand(hand, { turn: -78 }), scale: 0.95 } };
}

const [up, down] = [hears(0), hears(-5)];
const [lifts, nodding] = [
  { ...nodsTalking(), ...up.arm },
  { ...nodsTalking({ turn: -5 }), ...down.arm },
];

/** On the phone: she talks, nodding, and then listens. */
export const Mom_MOtalk = standingMother.pose({
  frames: 54,
  parts: {
    ...up.arm,
    leftHand: { ...up.arm.leftHand, shows: "mh2", still: 5 },
    mouth: [{ ...speaking, shows: "lipsing", follows: 0 }, at(27, { still: 0 })],
  },
  before: {
    leftForearm: [
      layer("MO1copy2", up.phone, to(14, down.phone), to(27, up.phone), to(40, down.phone), to(53, up.phone)),
    ],
  },
  sway: through([14, nodding], [27, lifts], [40, nodding], [53, lifts]),
});
