import { at, gone, layer, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { playSound } from "../../../page/sound.ts";
import { farReach, nearReach } from "../../../rigs/mother/arms.ts";
import { sittingMother } from "../../../rigs/mother/figures.ts";
import { head } from "../../../rigs/mother/sitting-poses.ts";
import type { Point } from "../../../words/look.ts";
import { putBack } from "../../../words/props.ts";
import { heard } from "../../../words/scripts.ts";
import { through } from "../../../words/sway.ts";
import { farArmFirst } from "./freshener.ts";

/** Her far hand over the near palm, turned as it is told: 0 points up. */
function far(wrist: Point, turn: number) {
  const arm = farReach({ wrist });
  return { ...arm, farHand: { ...arm.farHand, skew: [turn, turn] as const } };
}
function near(wrist: Point, turn: number) {
  const arm = nearReach({ wrist });
  return { ...arm, nearHand: { ...arm.nearHand, skew: [turn, turn] as const } };
}

const upright = far([11, -17], -2);
const tips = far([-5, -12], 54);
const palm = near([40, -4], -84);
const [strokes, back] = [far([-1, -11], 108), far([5, -9], 104)];
const [palmStrokes, palmBack] = [near([40, -4], -86), near([36, -5], -82)];
const rubs = [34, 41, 48, 55, 62, 69, 77];
const onKnee = sittingMother.places("farArm", "farForearm", "farHand");
const inLap = sittingMother.places("nearArm", "nearForearm", "nearHand");

/** She drips oil on her palm and rubs her hands. Somebody knocks, and Kobbi cries outside: she wants the door opened. */
export const Mom_sitingoildrop = sittingMother.pose({
  frames: 108,
  first: farArmFirst,
  parts: {
    ...upright,
    ...palm,
    farHand: [{ ...upright.farHand, shows: "mh2", still: 5 }, at(34, { still: 14 }), at(100, { still: 3 })],
    nearHand: [{ ...palm.nearHand, shows: "mh2", still: 0 }, at(8, { still: 6 }), at(103, { still: 0 })],
    eyes: [
      { follows: 2, once: true },
      at(8, { shows: "Bmomeye_bottum", plays: true }),
      at(77, { shows: "Bmomeye_sideR", still: 0 }),
      at(99, { follows: 0, once: true }),
      at(107, { shows: "Bmomeye_R", still: 0 }),
    ],
    mouth: { shows: "mouthmcopy", still: 0 },
  },
  before: {
    farForearm: [
      layer(
        "oildrop",
        at(8, { x: 26, y: -33, pivot: [0, -7], scale: [1, 0.419] }),
        to(15, { scale: [1, 2.55] }),
        to(22, { y: -11.8, scale: [1, 0.34], alpha: 0.41 }),
        gone(23),
      ),
      layer(
        "massagebottul",
        { x: 11.6, y: -32.2, scale: 0.85, turn: -1.7 },
        to(8, { x: 5.5, y: -20, turn: 53.8 }),
        at(26, {}),
        to(33, { x: 12, y: -30, turn: 14.3 }),
        gone(34),
      ),
    ],
    nearHand: [
      layer(
        "oilpatch",
        at(15, { x: 24.6, y: -6, scale: 0.95 }),
        to(23, { scale: 1.8 }),
        at(34, {}),
        ...rubs
          .slice(1)
          .map((frame, stroke) =>
            to(frame, stroke % 2 ? { x: 18.9, y: -7.2, turn: 3.2 } : { x: 14.9, y: -6.6, turn: 0 }),
          ),
        gone(78),
      ),
    ],
  },
  sway: [
    ...through([8, tips], [26, tips], [34, { ...strokes, ...palmStrokes }]),
    ...through(
      ...rubs
        .slice(1)
        .map(
          (frame, stroke) => [frame, stroke % 2 ? { ...strokes, ...palmStrokes } : { ...back, ...palmBack }] as const,
        ),
    ),
    ...through([98, { ...strokes, ...palmStrokes }], [107, { ...onKnee, ...inLap }]),
    { there: 8, until: 69, back: 77, moves: head({ turn: 5 }) },
    { from: 77, there: 82, until: 98, back: 107, moves: head({ turn: 3 }) },
  ],
  scripts: {
    ...heard("oildropSND", "OilDrop", 15, 23, -1),
    34: () => putBack(page.currentStep.oil, 2),
    77: () => {
      page.knockSND = playSound("KnockSound", -1);
      page.KobbiCrySND = playSound("KobbiCry", -1);
      page.currentStep.door.gotoAndStop(2);
    },
    107: (clip) => {
      clip.stop();
      page.showMHint("h_door");
      page.currentStep.mom1.gotoAndStop("lookdoor");
    },
  },
});
