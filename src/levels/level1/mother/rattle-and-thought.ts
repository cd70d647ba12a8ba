import { clip, type Look, layer, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { inHand, nearReach } from "../../../rigs/mother/arms.ts";
import { motherWithBrother } from "../../../rigs/mother/figures.ts";
import { sittingEyes } from "../../../rigs/mother/sitting-eyes.ts";
import { head } from "../../../rigs/mother/sitting-poses.ts";
import { repeatLoop } from "../../../words/scripts.ts";
import { through } from "../../../words/sway.ts";

// Beside her, where nothing hides it.
const raised = nearReach({ elbow: [56, -25], wrist: [66, -58], hand: -24, after: 0 });
const shaken = nearReach({ elbow: [57, -24], wrist: [76, -50], hand: 8, after: 0 });
/** She has it by the handle. */
const rattle = ({ nearHand }: typeof raised): Look => inHand(nearHand, { turn: 112 });

/** The count after the latest pass since Pemmi spoke up: one more in the next pass is the same game still. */
let toldOn = 0;

/** She shakes the rattle for Kobbi until somebody sends her on. After two passes Pemmi has something to say. */
export const Mom_sitingtoyplaying = motherWithBrother.pose({
  frames: 21,
  parts: {
    ...raised,
    nearHand: { ...raised.nearHand, shows: "mh2copyggggg" },
    eyes: "Bmomeye_bottumkobbi",
    mouth: "mouthmcopy4SDFSDF",
  },
  before: {
    nearForearm: [
      layer(
        "toy",
        { ...rattle(raised), pivot: [10, -4], scale: 0.8 },
        to(5, rattle(shaken)),
        to(10, rattle(raised)),
        to(15, rattle(shaken)),
        to(20, rattle(raised)),
      ),
    ],
  },
  sway: [
    ...through([5, shaken], [10, raised], [15, shaken], [20, raised]),
    { there: 10, back: 20, moves: head({ turn: -4 }) },
  ],
  scripts: {
    0: () => {
      page.playCount++;
    },
    20: (clip) => {
      const enough = page.playCount >= 2;
      // Every time that she plays with him she says it once, however high the count stood when she began.
      if (enough && page.playCount !== toldOn + 1) page.currentBaby.gotoAndStop("busytalk");
      if (enough) toldOn = page.playCount;
      clip.gotoAndPlay(0);
    },
  },
});

const wondering = nearReach({ elbow: [60, -31], wrist: [40, -66], hand: 13 });

/** A finger at her cheek, she looks up and thinks of Pemmi. After four passes she wants to cuddle her. */
export const Mom_sitingthink = motherWithBrother.pose({
  frames: 21,
  parts: {
    ...wondering,
    nearHand: { ...wondering.nearHand, shows: "mh2copySDSDFDSF" },
    eyes: "Bmomeye_top",
  },
  front: [layer("Dreambubble", { x: 122, y: -150, scale: 1.5 })],
  sway: { there: 10, back: 20, moves: { ...head({ turn: -3 }), nearHand: { turn: -3 } } },
  scripts: repeatLoop({
    count: "thinkCount",
    test: 20,
    times: 4,
    then: () => {
      page.showMHint("h_askpemmi");
      page.currentStep.mom.gotoAndStop("normalkobbi");
    },
  }),
});

/** What she thinks of. */
export const Dreambubble = clip({
  layers: [layer("Symbol34", { x: 6, y: -6 }), layer("_114", { x: -54, y: -35, scale: 0.55 })],
});

/** Up. */
export const Bmomeye_top = sittingEyes({ left: [0.4, -3.4] });
