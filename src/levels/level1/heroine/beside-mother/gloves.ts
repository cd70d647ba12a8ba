import { page } from "../../../../page/record.ts";
import { stopSound } from "../../../../page/sound.ts";
import { leftReach } from "../../../../rigs/heroine/arms.ts";
import { lapHeroine } from "../../../../rigs/heroine/figures.ts";
import { tilted } from "../../../../rigs/heroine/moves.ts";
import type { Point } from "../../../../words/look.ts";
import { pemmiWaits } from "../../../../words/moods.ts";
import { putBack } from "../../../../words/props.ts";
import { heard } from "../../../../words/scripts.ts";
import { through } from "../../../../words/sway.ts";

/** The arm with the glove: its two halves, before and behind her fingers, stand on her wrist. */
function gloved(elbow: Point, wrist: Point, turn = 0, scale = 1) {
  const { leftForearm, leftArm } = leftReach({ elbow, wrist });
  const [x, y] = wrist;
  return {
    leftHand: { x, y, scale, turn: 13.4 + turn },
    gloveBack: { x, y, scale, turn: 18.1 + turn },
    leftForearm,
    leftArm,
  };
}

const low = gloved([-64, 73], [-36, 100]);
const lifted = gloved([-59, 76], [-17, 86], 11);
const bowed = gloved([-60, 76], [-20, 88], 39, 0.97);
/** It leans to Kobbi while she has something to say. */
export const gloveLeaning = gloved([-64, 73], [-33.4, 97.5], 20.8);

/** Kobbi lies on her lap, and on her left hand she wears a glove with a face. */
export const glovedHeroine = lapHeroine
  .first({ leftHand: ["dmsk", low.leftHand], gloveBack: ["Handmask", low.gloveBack] })
  .with({
    leftForearm: low.leftForearm,
    leftArm: low.leftArm,
    rightHand: "c_fingercopy0012",
    rightForearm: "handcopy",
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
      [8, lifted],
      [10, lifted],
      [15, bowed],
      [20, lifted],
      [25, bowed],
      [30, lifted],
      [32, lifted],
      [39, low],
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
