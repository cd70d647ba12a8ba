import { gone } from "../../../kit/definition.ts";
import { shadow } from "../../../kit/effects.ts";
import { page } from "../../../page/record.ts";
import { farReach } from "../../../rigs/mother/arms.ts";
import { motherWithBrother } from "../../../rigs/mother/figures.ts";
import { head } from "../../../rigs/mother/sitting-poses.ts";
import { repeatLoop } from "../../../words/scripts.ts";
import { stateClip } from "../../../words/states.ts";
import { through } from "../../../words/sway.ts";

export const onHerHair = farReach({ elbow: [-44, -28], wrist: [-62.3, -63.1], hand: -30 });
const atHerTemple = farReach({ elbow: [-47, -28], wrist: [-71, -53], hand: -32 });
const stroking = { there: 14, back: 28, parts: atHerTemple };

/** She strokes Pemmi's hair three times. Then she has an idea for her. */
export const Mom_sitingPemmiloving = motherWithBrother.pose({
  frames: 29,
  parts: {
    ...onHerHair,
    farArm: { ...onHerHair.farArm, shows: "mh5copy" },
    eyes: "Bmomeye_side",
    mouth: "mouthmcopy4aa",
  },
  sway: [stroking, { there: 14, back: 28, moves: { ...head({ turn: -5 }), nearHand: { up: 0.6 } } }],
  scripts: repeatLoop({
    count: "pamperCount",
    test: 28,
    times: 3,
    then: () => {
      page.currentStep.mom.gotoAndStop("pampertalk");
    },
  }),
});

/** Between Pemmi and Kobbi, where her hand looks the same before them and behind them. */
const between = farReach({ elbow: [-50, -33], wrist: [-40, -55], hand: -24 });
const roundHim = motherWithBrother.places("farArm", "farForearm", "farHand");
const comforting = (leaves: number) =>
  through([8, atHerTemple], [leaves, atHerTemple], [leaves + 4, between], [leaves + 7, roundHim]);

/** Her arm while she promises Pemmi a bath that she will love. */
export const promising = comforting(84);

/** By then she has talked three times, and her hand leaves. */
const talked = 172;

// Pemmi sits before her mother, but her mother's hand lies on Pemmi's hair: here it is once more with its forearm, with a soft edge.
const clearHand = { ...onHerHair.farHand, effects: [shadow("rgba(120, 60, 20, 0.75)", 0, 1.5, 3)] };
export const strokinghand = motherWithBrother.pose({
  frames: 29,
  order: ["farHand", "farForearm"],
  parts: { ...onHerHair, farHand: clearHand },
  sway: stroking,
  scripts: { 28: (hand) => hand.gotoAndPlay(0) },
});
export const comfortinghand = motherWithBrother.pose({
  frames: talked + 9,
  order: ["farHand", "farForearm"],
  parts: { ...onHerHair, farHand: [clearHand, gone(talked + 4)], farForearm: [onHerHair.farForearm, gone(talked + 4)] },
  sway: comforting(talked),
});

/** The mother's hand before Pemmi. It goes where she goes. */
export const Mc_Momhand = stateClip({
  states: [{}, { label: "pamper", shows: "strokinghand" }, { label: "pampertalk", shows: "comfortinghand" }],
  look: { turn: -3 },
});
