import { at, clip, gone, layer, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { playSound } from "../../../page/sound.ts";
import { combed } from "../../../rigs/heroine/heads.ts";
import { motherLeftReach } from "../../../rigs/mother/arms.ts";
import { standingMother } from "../../../rigs/mother/figures.ts";
import { looksDown, nods } from "../../../rigs/mother/moves.ts";
import { type Point, turnedPoint } from "../../../words/look.ts";
import { pemmiWaits } from "../../../words/moods.ts";
import { putBack } from "../../../words/props.ts";
import { heard, together } from "../../../words/scripts.ts";
import { through } from "../../../words/sway.ts";
import { looseHaired } from "../heroine/towel/figures.ts";
import { handOn, pemmi } from "./pemmi.ts";

const { face } = looseHaired.places("face");

/** Combed hair without the locks behind it: they would shine through while it comes. */
export const combedInFront = clip({ layers: [combed[0]] });

/** She stands still while her loose hair is combed back behind her ears. */
export const Babycomb = looseHaired.pose({
  frames: 71,
  parts: { face: [{}, gone(53)] },
  before: {
    face: [
      layer(
        "combedInFront",
        at(44, { ...face, alpha: 0 }),
        to(52, { alpha: 1 }),
        at(53, { shows: "Babyface1copy8", still: 0 }),
      ),
    ],
  },
});

/** The comb, and her hand round its handle. */
function combs([x, y]: Point, turn: number) {
  const arm = motherLeftReach({ wrist: turnedPoint([x - 38, y - 3], [x, y], turn) });
  const hand = { ...arm.leftHand, skew: [turn + 90, turn + 90] as const };
  return { arm: { ...arm, leftHand: hand }, comb: { x, y, turn } };
}
const takes = combs([36, 46], 10);
const crown = combs([80, 43], 4);
const temple = combs([56, 52], 22);
const ear = combs([37, 72], 50);

const stroke = (from: number) => [[from, crown] as const, [from + 6, temple] as const, [from + 12, ear] as const];
const strokes = [...stroke(8), ...stroke(26), ...stroke(44)];

const hangingLeft = standingMother.places("leftArm", "leftForearm", "leftHand");
const hangingRight = standingMother.places("rightArm", "rightForearm", "rightHand");
const onHair = handOn([103, 40], -8);

/** She combs Pemmi's hair with three strokes. Then her phone rings on the table. */
export const Mom_comb = standingMother.pose({
  frames: 71,
  first: ["leftHand", "leftForearm", "leftArm"],
  parts: {
    ...looksDown,
    ...takes.arm,
    leftHand: [{ ...takes.arm.leftHand, shows: "mh2", still: 5 }, at(70, { still: 3 })],
    rightHand: [{ still: 0 }, at(8, { still: 6 }), at(64, { still: 0 })],
    mouth: [{ shows: "mouthmcopy", still: 2 }, at(70, { still: 0 })],
  },
  before: {
    leftForearm: [
      layer(
        "combtop",
        takes.comb,
        ...strokes.map(([frame, { comb }]) => to(frame, comb)),
        to(63, takes.comb),
        gone(64),
      ),
    ],
    mouth: [
      // Her other hand comes up behind Pemmi's head, lies on it, and goes down there again.
      layer("hand_1", at(8, { ...onHair.rightHand, still: 6 }), gone(64)),
      ...pemmi("Babycomb", { follows: 0, once: true }),
    ],
  },
  sway: [
    ...through(...strokes.map(([frame, { arm }]) => [frame, arm] as const), [63, takes.arm], [70, hangingLeft]),
    ...through([8, onHair], [63, onHair], [70, hangingRight]),
    ...[8, 26, 44].flatMap((from) => through([from + 6, nods({ turn: 7 })], [from + 12, nods({ turn: 4 })])),
    ...through([70, nods()]),
  ],
  scripts: together(heard("combSND", "CombSound", 8, 64, -1), {
    64: () => putBack(page.currentStep.comb),
    70: (clip) => {
      clip.stop();
      pemmiWaits("Expnormalhair");
      page.ringSND = playSound("RingSound", -1);
      const { mobile, mom } = page.currentStep;
      mobile.gotoAndStop(1);
      page.showMHint("h_mobile");
      mom.gotoAndStop("normal");
    },
  }),
});
