import { at, gone, type Look } from "../../../../kit/definition.ts";
import { page } from "../../../../page/record.ts";
import { playSound } from "../../../../page/sound.ts";
import type { Reach } from "../../../../rigs/arms.ts";
import { leftReach } from "../../../../rigs/heroine/arms.ts";
import { dressedHeroine } from "../../../../rigs/heroine/dressed.ts";
import { moved, movedAsOne } from "../../../../words/look.ts";
import { through } from "../../../../words/sway.ts";
import { withCrown } from "./figures.ts";

/** Her arm goes up behind her head. */
const armBehind = withCrown.first("eyes", "mouth", "face");

const head = armBehind.places("eyes", "mouth", "face");
const bowed = {
  ...movedAsOne(head, [0, 25], { turn: -3, up: -14 }),
  ...movedAsOne(armBehind.places("dress", "torso"), [0, 108], { up: -2.3 }),
};
const upright = { ...head, ...armBehind.places("dress", "torso") };
const { leftHand: holding } = armBehind.places("leftHand");
const hanging = dressedHeroine.places("leftArm", "leftForearm", "leftHand");

/** Her arm on its way; her hand is turned against how it held the crown before her. */
function reaches(reach: Reach, turn: number) {
  const arm = leftReach(reach);
  return { ...arm, leftHand: { ...arm.leftHand, ...moved({ skew: holding.skew }, { turn }) } };
}

const aside = reaches({ elbow: [-82, 74], wrist: [-108, 38] }, -70);
const beside = reaches({ elbow: [-92, 10], wrist: [-122, -56], shoulder: [8, 10] }, -60);
const above = reaches({ elbow: [-80, -66], wrist: [-74, -166], shoulder: [14, 14] }, -10);
const crownAt = (look: Look) => ({ crown: look });

/** She lifts the crown out to the side and puts it on her head. Now she has to laugh. */
export const Babycrownwear = armBehind.pose({
  frames: 17,
  parts: {
    eyes: [
      { shows: "Pemmi4st4rtable", follows: 2 },
      at(8, { still: 7 }),
      at(16, { shows: "Pemmi1Eyefrontblink", plays: true }),
    ],
    mouth: [{ still: 7 }, at(8, { still: 1 }), at(16, { still: 7 })],
    face: [{}, at(8, { still: "withcrown" })],
    crown: [{}, gone(8)],
  },
  sway: [
    ...through(
      [3, { ...aside, ...crownAt({ x: -100, y: 2, scale: 1.7, turn: -20 }) }],
      [5, { ...beside, ...crownAt({ x: -108, y: -92, scale: 1.9, turn: -24 }) }],
      [7, { ...above, ...crownAt({ x: -8, y: -180, scale: 2.06, turn: -5 }) }],
      [9, above],
      [11, beside],
      [13, aside],
      [15, hanging],
    ),
    ...through([8, bowed], [16, upright]),
  ],
  scripts: {
    16: (clip) => {
      clip.stop();
      page.LaughSND = playSound("LaughSound", -1);
      page.currentBaby.gotoAndStop("crownlaugh");
    },
  },
});
