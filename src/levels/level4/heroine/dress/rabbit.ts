import { at, layer, to } from "../../../../kit/definition.ts";
import { page } from "../../../../page/record.ts";
import { leftReach, rightReach } from "../../../../rigs/heroine/arms.ts";
import { headAt } from "../../../../rigs/heroine/moves.ts";
import { pemmiWaits } from "../../../../words/moods.ts";
import { heard, repeatLoop } from "../../../../words/scripts.ts";
import { through } from "../../../../words/sway.ts";
import { saying } from "../saying.ts";
import { rabbitOnArm, withRabbit } from "./figures.ts";

const looksDown = "Eyefrontblinkbuttom01";

/** Her arm under the rabbit, which has the crown in its paw. */
const under = leftReach({ elbow: [-76, 84], wrist: [-46, 128], hand: -12 });
/** Her other hand on its back: at its neck, and at its tail. */
const onNeck = rightReach({ elbow: [82, 70], wrist: [56, 62], hand: -50 });
const onTail = rightReach({ elbow: [88, 74], wrist: [82, 88], hand: -30 });

const bringsCrown = withRabbit.with({
  ...under,
  ...onNeck,
  ...headAt(-7.5),
  eyes: { ...headAt(-7.5).eyes, shows: looksDown },
  rabbit: "Mc_rabbit_normalcrown",
});

/** She strokes the rabbit that has brought her the crown. After two strokes she takes it. */
export const Babybunnyloving = bringsCrown.pose({
  frames: 25,
  parts: { crown: null },
  sway: { there: 12, back: 24, parts: { ...onTail, ...headAt(-3) } },
  scripts: repeatLoop({
    count: "bunnyCount",
    test: 24,
    times: 2,
    then: () => page.currentBaby.gotoAndStop("takecrown"),
  }),
});

/** The crown, just as the rabbit has it. */
const { x, y, scale } = rabbitOnArm;
const inPaw = { x: x - 65 * scale, y: y + 55.7 * scale, scale: 2.205 * scale, turn: 23.9 };
const takes = leftReach({ elbow: [-76, 80], wrist: [-66, 124], hand: -30 });
const { crown, ...holding } = withRabbit.places(
  ...(["crown", "leftArm", "leftForearm", "leftHand", "rightArm", "rightForearm", "rightHand"] as const),
);
const { leftArm, leftForearm, leftHand, ...rightArm } = holding;

/** She takes the crown out of its paw. */
export const Babycrownpick = bringsCrown.pose({
  frames: 17,
  parts: {
    eyes: [{}, at(16, { shows: "Pemmi1Eyefrontblink" })],
    crown: null,
    rabbit: [{}, at(8, { shows: "Mc_rabbit_normal" })],
  },
  before: { rabbit: [layer("crowncopy", at(8, inPaw), to(16, crown))] },
  sway: through([8, { ...takes, ...rightArm, ...headAt(-9.1) }], [16, { ...holding, ...headAt(0) }]),
  scripts: {
    16: (clip) => {
      clip.stop();
      page.currentBaby.gotoAndStop("thanks");
    },
  },
});

const calm = { shows: "Babymouth01", still: 1 };

/** "Oh, thank you, Bunny!" It may go back to its place now. */
export const babycrownsatthanks = withRabbit.pose({
  ...saying({
    line: 6,
    frames: 62,
    comes: 12,
    popped: 15,
    leaves: 51,
    left: 55,
    gone: 56,
    scripts: heard("thanksSND", "ThanksSound", 15, 61),
    then: () => {
      page.showHint("h_putbunny");
      pemmiWaits("Expnormalcrownbunny");
    },
  }),
  parts: {
    eyes: looksDown,
    mouth: [calm, at(15, { shows: "Babymouth01copy2", follows: 0, once: true }), at(51, calm)],
  },
  sway: through([12, headAt(-7.5)], [51, headAt(-7.5)], [61, headAt(0)]),
});
