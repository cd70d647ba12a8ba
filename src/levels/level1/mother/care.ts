import { at, clip, layer, shape, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { stopSound } from "../../../page/sound.ts";
import { nearReach } from "../../../rigs/mother/arms.ts";
import { motherWithBrother } from "../../../rigs/mother/figures.ts";
import { head, tipping } from "../../../rigs/mother/sitting-poses.ts";
import { putBack } from "../../../words/props.ts";
import { repeatLoop } from "../../../words/scripts.ts";

const smilingAtHim = { eyes: "Bmomeye_bottumkobbi", mouth: "mouthmcopy" };

/** Kobbi drinks his milk on her lap, and she smiles at him. */
export const Mom_sitingnormalkobbimilkdrink = motherWithBrother.pose({
  frames: 27,
  parts: { ...smilingAtHim, brother: "bro_sidebabynewnappy" },
  sway: tipping,
});

/** The bottle is empty; then he spits up, and she stops smiling. Pemmi calls from the swing. */
export const Mom_sitingnormalkobbivomit = motherWithBrother.pose({
  frames: 27,
  parts: {
    eyes: "Bmomeye_bottumkobbi",
    mouth: [{ shows: "mouthmcopy" }, at(26, { still: 4 })],
    // He has the bottle until it flies back to its table.
    brother: [
      { shows: "bro_sidebabynewnappyq" },
      at(23, { still: 23 }),
      at(26, { shows: "bro_side_babymouthwtr", plays: true }),
    ],
  },
  sway: tipping,
  scripts: {
    26: (clip) => {
      clip.stop();
      stopSound(page.drinkSND);
      putBack(page.currentStep.milk, 2);
      page.currentBaby.gotoAndStop("helptalk");
    },
  },
});

const atMouth = nearReach({ elbow: [45, -20], wrist: [2, 4], hand: 36 });
const wiping = nearReach({ elbow: [47, -21], wrist: [4.4, -1.5], hand: 27 });

/** The napkin, unfolded in her hand. */
export const wipingCloth = clip({
  layers: [
    layer(
      shape(
        {
          d: "M-18 -8C-12 -15 -4 -10 2 -13C9 -17 17 -12 18 -5C19 1 15 5 17 11C12 16 6 11 0 14C-7 17 -14 14 -17 8C-20 3 -15 -2 -18 -8Z",
          fill: {
            line: [0, -15, 0, 15],
            stops: [
              [0, "#5EDCC4"],
              [1, "#1FA593"],
            ],
          },
        },
        { d: "M-12 -9C-8 -3 -9 4 -13 10M9 -12C6 -5 8 4 11 11", stroke: "#148073", width: 1.2 },
        { d: "M-3 -11C-6 -3 -5 5 -3 14M2 -12.500C-1 -4 0 5 2 13.500", stroke: "#FFFFFF", width: 2 },
      ),
    ),
  ],
});

/** She wipes his mouth three times. Then she wants the rattle for him. */
export const Mom_sitingmouthcleaning = motherWithBrother.pose({
  frames: 21,
  parts: { ...smilingAtHim, ...atMouth, brother: "bro_side_babymouthwtr" },
  before: {
    nearForearm: [
      layer(
        "wipingCloth",
        { x: -12.9, y: 5.5 },
        to(10, { x: -10.5, y: 0, turn: 8 }),
        to(20, { x: -12.9, y: 5.5, turn: 0 }),
      ),
    ],
  },
  sway: [
    { there: 10, back: 20, parts: wiping },
    { there: 10, back: 20, moves: head({ turn: -2.5 }) },
  ],
  scripts: repeatLoop({
    count: "cleanCount",
    test: 20,
    times: 3,
    then: () => {
      putBack(page.currentStep.napkin);
      page.showMHint("h_rattle");
      page.currentStep.mom.gotoAndStop("normalkobbi");
    },
  }),
});

const bobbing = { up: 2 };

/** She and Kobbi laugh: both bob. */
export const Mom_sitinghappykobbi = motherWithBrother.pose({
  frames: 15,
  parts: { mouth: { shows: "mouthmcopy", still: 2 } },
  sway: {
    there: 7,
    back: 14,
    moves: {
      ...head({ up: 3, turn: -2 }),
      body: bobbing,
      brother: { up: 2.6 },
      nearArm: bobbing,
      nearForearm: bobbing,
      nearHand: { up: 2.6 },
      farArm: bobbing,
      farForearm: bobbing,
      farHand: { up: 2.6 },
    },
  },
});
