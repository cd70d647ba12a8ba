import { at, type Look } from "../../../../kit/definition.ts";
import { page } from "../../../../page/record.ts";
import { lapReach, ropeReach } from "../../../../rigs/heroine/arms.ts";
import { nod, swingHeroine } from "../../../../rigs/heroine/on-swing.ts";
import { pemmiWaits } from "../../../../words/moods.ts";
import { moveTo } from "../../../../words/props.ts";
import { through, toAndFro } from "../../../../words/sway.ts";
import { type Dialogue, dialogue, talking } from "../../../../words/talk.ts";

const atRest = swingHeroine.places("nearHand", "nearForearm", "nearArm", "farHand", "farForearm", "farArm");

const lifting = {
  ...lapReach({ elbow: [82, 61], wrist: [112, 82], hand: -10 }),
  ...ropeReach({ elbow: [-51, 74], wrist: [-85.8, 41.5] }),
};
/** Her open hand is raised beside her; the other slides up the rope a little. */
const raised = {
  ...lapReach({ elbow: [84, 58], wrist: [118, 30], hand: -20 }),
  ...ropeReach({ elbow: [-51.5, 71], wrist: [-86.6, 38] }),
};

const dropped = {
  ...lapReach({ elbow: [84, 60], wrist: [122, 52], hand: 14 }),
  ...ropeReach({ elbow: [-51.5, 71], wrist: [-86.6, 38] }),
};

/** She glances at her mother; her lids close while her head turns. */
const glancing = (shows: string, once?: true) =>
  [{ shows, follows: 1 }, at(8, { still: 1 }), at(79, { follows: 1, once }), at(87, { plays: true })] as const;

const open: Look = { shows: "bpawcopyyyyyyyyy", still: 0 };

/** She says a line on the swing and moves her hand to it. */
const saying = (line: Omit<Dialogue, "frames" | "small" | "leaves" | "voice">) =>
  swingHeroine.pose({
    ...dialogue({
      ...line,
      frames: 88,
      small: { x: -145.3, y: -142, scale: 0.262, turn: -15 },
      leaves: 79,
      voice: true,
    }),
    parts: {
      leftEye: glancing("Eyebkink001momL", true),
      rightEye: glancing("Eyeblink002momL"),
      mouth: talking("lipsingcopy", { until: 79, rest: 14 }),
      nearHand: [{ still: 0 }, at(8, open), at(87, { shows: "bpawcopy00000000", still: 0 })],
    },
    sway: [
      { there: 8, until: 79, back: 87, moves: nod(6.8) },
      ...through([4, lifting]),
      // The line's end is said twice: her hand is up whenever it begins anew.
      ...toAndFro([8, 28, 49, 64, 79], { parts: raised }, { parts: dropped }),
      ...through([83, lifting], [87, atRest]),
    ],
  });

/** "The swing is stuck!" Her mother answers. */
export const Babysittinghelp = saying({
  says: ["texbpemmicopy", 0],
  full: { x: -331, y: -207, scale: 1.58 },
  loop: { from: 49, test: 78, times: 2 },
  then: () => {
    page.currentStep.mom.gotoAndStop("needtalk");
    page.currentBaby.gotoAndStop("lookmom");
  },
});

/** "Mom is busy." She wants to be carried back to her. */
export const Babysittingsaybusy = saying({
  says: ["texbpemmicopy", 1],
  full: { x: -386, y: -249, scale: 1.99 },
  then: () => {
    page.showHint("h_askbed");
    moveTo(page.currentStep.hint, 200, 135);
    pemmiWaits("tense");
  },
});
