import { page } from "../../../../page/record.ts";
import { stopSound } from "../../../../page/sound.ts";
import { leftReach, rightReach } from "../../../../rigs/heroine/arms.ts";
import { lapHeroine } from "../../../../rigs/heroine/figures.ts";
import { tilted } from "../../../../rigs/heroine/moves.ts";
import type { Point } from "../../../../words/look.ts";
import { pemmiWaits } from "../../../../words/moods.ts";
import { putBack } from "../../../../words/props.ts";
import { heard } from "../../../../words/scripts.ts";
import { through } from "../../../../words/sway.ts";

/** A puppet stands on the wrist of a raised hand. */
const green = (elbow: Point, wrist: Point, turn = 0) => {
  const { leftForearm, leftArm } = leftReach({ elbow, wrist });
  return { leftHand: { x: wrist[0], y: wrist[1], turn }, leftForearm, leftArm };
};
const pink = (elbow: Point, wrist: Point, turn = 0) => {
  const { rightForearm, rightArm } = rightReach({ elbow, wrist });
  return { rightHand: { x: wrist[0], y: wrist[1], turn }, rightForearm, rightArm };
};

const greenLow = green([-64, 73], [-36, 100], 13);
const greenUp = green([-59, 76], [-17, 86], 16);
const greenBowed = green([-60, 76], [-20, 88], 56);
const pinkLow = pink([82, 58], [104, 26], 4);
const pinkUp = pink([83, 56], [105, 8], 6);
const pinkBowed = pink([84, 58], [110, 22], -24);

/** The green one leans to Kobbi while she has something to say. */
export const gloveLeaning = green([-64, 73], [-33.4, 97.5], 34);

/** Kobbi lies on her lap, and on either hand she wears a puppet. */
export const glovedHeroine = lapHeroine
  .first({ leftHand: ["greenPuppet", greenLow.leftHand] }, { rightHand: ["pinkPuppet", pinkLow.rightHand] })
  .with({
    leftForearm: greenLow.leftForearm,
    leftArm: greenLow.leftArm,
    rightForearm: { shows: "handcopy", ...pinkLow.rightForearm },
    rightArm: pinkLow.rightArm,
  });

/**
 * The glove bows to Kobbi and up again, twice. After two passes her mother has something to say;
 * after two more, when Pemmi has put her off, the gloves go back and she may ask for another toy.
 */
export const Babysittinghandmask = glovedHeroine.pose({
  frames: 53,
  parts: { eyes: "Eyefrontblink2copy", mouth: { shows: "Babymouth01", still: 3 } },
  sway: [
    ...through(
      [8, { ...greenUp, ...pinkUp }],
      [10, greenUp],
      [15, { ...greenBowed, ...pinkUp }],
      [20, { ...greenUp, ...pinkBowed }],
      [25, { ...greenBowed, ...pinkUp }],
      [30, { ...greenUp, ...pinkBowed }],
      [32, greenUp],
      [39, { ...greenLow, ...pinkLow }],
    ),
    { there: 8, until: 32, back: 39, moves: tilted(5.2) },
  ],
  scripts: {
    0: () => {
      page.glovesCount++;
    },
    ...heard("glovesSND", "GlovesSound", 10, 32, -1),
    52: (clip) => {
      stopSound(page.glovesSND);
      // While her mother speaks it stands still on frame 0 with a count of 3, until Pemmi's answer clears it.
      if (page.glovesCount !== 2) return;
      if (!page.askOrder) {
        page.currentStep.mom.gotoAndStop("getready");
        clip.gotoAndStop(0);
        return;
      }
      page.glovesCount = 0;
      page.askOrder = false;
      putBack(page.currentStep.gloves);
      page.busy = false;
      pemmiWaits("Expnormalkobbi");
    },
  },
});
