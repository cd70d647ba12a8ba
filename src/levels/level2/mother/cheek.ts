import { at, gone } from "../../../kit/definition.ts";
import { shadow } from "../../../kit/effects.ts";
import { page } from "../../../page/record.ts";
import { playSound } from "../../../page/sound.ts";
import { motherRightReach } from "../../../rigs/mother/arms.ts";
import { standingMother } from "../../../rigs/mother/figures.ts";
import { looksDown, nodsTalking, speaking } from "../../../rigs/mother/moves.ts";
import type { Point } from "../../../words/look.ts";
import { stateClip } from "../../../words/states.ts";
import { through } from "../../../words/sway.ts";
import { dialogue, talking } from "../../../words/talk.ts";

const hanging = standingMother.places("rightArm", "rightForearm", "rightHand");

/** Between herself and Pemmi, where her arm looks the same before Pemmi and behind her. */
const beside = motherRightReach({ elbow: [2, 38], wrist: [16, 66] });

/** Finger and thumb on Pemmi's cheek. */
function onCheek(wrist: Point, turn: number) {
  const { rightHand, ...arm } = motherRightReach({ elbow: [10, 50], wrist });
  return { ...arm, rightHand: { ...rightHand, pivot: [9.6, -19], skew: [turn, turn], scale: 0.72 } as const };
}
const pinches = onCheek([31, 87], -8);
const pulls = onCheek([26, 85], -18);

/** She takes hold, pulls four times and lets go, so many frames after she has begun to talk. */
const pullsUntil = (letsGo: number, after = 0) => {
  const tugs = [13, 19, 25, 31, 37, 43, 49, 56].map((frame, tug) => [frame, tug % 2 ? pinches : pulls] as const);
  const stops = [[3, beside], [7, pinches], ...tugs, [letsGo, pinches], [letsGo + 4, beside]] as const;
  return stops.map(([frame, arm]) => [frame - after, arm] as const);
};

const hand = { ...beside.rightHand, shows: "hand_1", still: 9 } as const;
const clear = { effects: [shadow("rgba(120, 60, 20, 0.75)", 0, 1.5, 3)] };

/** When her hand comes before Pemmi. */
const begins = 3;

/** "Let me pull your chubby cheeks!" And she does. Pemmi doesn't want that. */
export const Mom_pullchicktalk = standingMother.pose({
  ...dialogue({
    frames: 97,
    says: ["texbmomcopy2", 8],
    // At her other side: this hand is to be seen.
    small: { x: -134, y: -84, scale: 0.171 },
    full: { scale: 0.9 },
    popped: 7,
    leaves: 89,
    loop: { from: 59, test: 88, times: 2 },
    scripts: { [begins]: () => page.currentStep.momhand.gotoAndStop("pullchick") },
    then: () => {
      page.saynoSND = playSound("NoSound");
      page.currentBaby.gotoAndStop("sayno");
    },
  }),
  parts: {
    ...looksDown,
    ...beside,
    rightHand: [hand, at(96, { still: 0 })],
    mouth: talking("lipsing", { from: 12, until: 96, look: speaking }),
  },
  sway: [
    ...through([7, nodsTalking({ turn: 6.5 })], [89, nodsTalking({ turn: 6.5 })], [96, nodsTalking()]),
    ...through(...pullsUntil(89), [96, hanging]),
  ],
});

const talked = 118;
const last = talked + 5 - begins;
const leaves = gone(last);

/** She stands behind Pemmi, but pulls her cheek: here her arm is once more, until she has talked twice. */
export const pullinghand = standingMother.pose({
  frames: last + 1,
  order: ["rightHand", "rightForearm", "rightArm"],
  parts: {
    rightArm: [beside.rightArm, leaves],
    rightForearm: [beside.rightForearm, leaves],
    rightHand: [{ ...hand, ...clear }, leaves],
  },
  sway: through(...pullsUntil(talked, begins).slice(1)),
  scripts: { [last]: (arm) => arm.stop() },
});

/** The mother's arm before Pemmi. */
export const Mc_momarm = stateClip({ states: [{}, { label: "pullchick", shows: "pullinghand" }] });
