import { at, layer, to } from "../../../kit/definition.ts";
import { inHand, motherLeftReach } from "../../../rigs/mother/arms.ts";
import { standingMother } from "../../../rigs/mother/figures.ts";
import { looksDown, neck, nodsTalking, speaking, swaying } from "../../../rigs/mother/moves.ts";
import { motherLaughsAtPemmi } from "../../../rigs/mother/standing-poses.ts";
import { turnedPoint } from "../../../words/look.ts";
import { through } from "../../../words/sway.ts";

/** She looks on while Pemmi dresses, her head swaying a little. */
export const Mom_normallookpemmi = standingMother.pose({
  frames: 27,
  parts: { ...looksDown, mouth: { shows: "mouthmcopy", still: 0 } },
  sway: swaying,
});

/** She laughs with Pemmi until the level ends. */
export const Mom_happystep4 = standingMother.pose(motherLaughsAtPemmi);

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
