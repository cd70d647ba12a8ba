import { copyOf } from "../../../../kit/definition.ts";
import { page } from "../../../../page/record.ts";
import { rightReach } from "../../../../rigs/heroine/arms.ts";
import { frontEyes } from "../../../../rigs/heroine/front-eyes.ts";
import { breathing, tilted } from "../../../../rigs/heroine/moves.ts";
import { pemmiWaits } from "../../../../words/moods.ts";
import { moveTo } from "../../../../words/props.ts";
import { repeatLoop } from "../../../../words/scripts.ts";
import { dryOnChair } from "./figures.ts";

/** Her bubble pops up at once with what she thinks of, and she goes on thinking. */
export function thinks(of: string, label: string): void {
  page.popHint(of);
  page.currentBaby.gotoAndStop(label);
}

/** She has an idea. */
export const bodyBabynormallookfacepack = dryOnChair.pose({
  frames: 61,
  parts: { eyes: "Eyefrontblink2copy" },
  sway: [0, 24, 48].map((from) => ({ ...breathing, from, there: from + 12, back: from < 48 ? from + 24 : undefined })),
  scripts: {
    60: (clip) => {
      clip.stop();
      moveTo(page.currentStep.hint, 420, 110);
      thinks("thinkfacepack", "think");
    },
  },
});

/** Under her thinking eyes. */
export const Symbol153 = copyOf("Symbol155");

/** She thinks: she looks down to one side. */
export const Eyefrontblinkcopydfg = frontEyes({
  brows: ["Symbol96", -3.3, -22],
  dips: [{ y: -19.7 }, { y: -16.7 }],
  lashes: ["Symbol153", -3.5, 19.9],
  irisPair: ["Symbol154", -6.9, 14.5],
  maskFrom: 0,
});

const raised = rightReach({ elbow: [80, 64], wrist: [94, 26] });
const swung = rightReach({ elbow: [81, 63], wrist: [100, 27] });

/** A finger up, she sways her head. After four passes she knows what she wants. */
const thinking = (face: string, eyes: string, then: () => void) =>
  dryOnChair.pose({
    frames: 15,
    parts: {
      ...raised,
      eyes,
      face,
      mouth: { shows: "Babymouth01", still: 1 },
      rightHand: { shows: "c_finger", ...raised.rightHand, still: 14 },
    },
    sway: [
      { there: 7, back: 14, ease: 0.92, moves: tilted(3) },
      { there: 7, back: 14, ease: 0.92, parts: swung },
    ],
    scripts: repeatLoop({
      count: "thinkCount",
      test: 14,
      times: 4,
      then: () => {
        page.currentStep.hint.visible = false;
        then();
      },
    }),
  });

/** She thinks of a face pack, and asks for the brush. */
export const bodyBabynormal03copy2dfgdfg = thinking("Babyface1copy", "Eyefrontblinkcopydfg", () => {
  page.showHint("h_brush");
  pemmiWaits("normal");
});

/** With the pack on she thinks of cucumber. */
export const BabyOthinksittfacepack = thinking("Babyface1copy2", "Eyefrontblink2", () => {
  page.showHint("h_cucumber");
  pemmiWaits("Expnormalpack");
});
