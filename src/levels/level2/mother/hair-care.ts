import { at, clip, gone, type Look, layer, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { playSound, stopSound } from "../../../page/sound.ts";
import { seatedHeroine } from "../../../rigs/heroine/figures.ts";
import { breathing } from "../../../rigs/heroine/moves.ts";
import { canBeWet } from "../../../rigs/heroine/seated-poses.ts";
import { motherLeftReach, motherRightReach } from "../../../rigs/mother/arms.ts";
import { standingMother } from "../../../rigs/mother/figures.ts";
import { looksDown, nods } from "../../../rigs/mother/moves.ts";
import { drawings } from "../../../words/drawings.ts";
import type { Point } from "../../../words/look.ts";
import { putBack } from "../../../words/props.ts";
import { heard, repeatLoop } from "../../../words/scripts.ts";
import { through } from "../../../words/sway.ts";
import { seatedOnBed } from "../heroine/states.ts";
import { bedInRoom, pemmiOnBed, seenByMother } from "../places.ts";

/** Her hand round the bottle. */
export const mh2copyasdasdasd = drawings(15, { 7: ["_229", { x: -7.2, y: -19.2, scale: [0.44, 0.443] }] });

/** The oil on Pemmi's crown, at last as large as she then wears it. */
const onCrown = (part: number): Look => ({ x: 1.6, y: -243.3, scale: [6 * part, 3.2 * part] });

/** Pemmi sits still while the oil drips on her hair. */
export const bodyBabynormal03copy2D = seatedHeroine.pose({
  frames: 25,
  ...canBeWet,
  sway: breathing,
});

/** With closed eyes she enjoys her head massage. */
export const bodyBabynormalOiLcopy2fgh = seatedHeroine.pose({
  frames: 25,
  parts: {
    eyes: { still: 9 },
    mouth: { shows: "Babymouth01", still: 3 },
    face: "Babyface1copy",
    torso: "c_body",
  },
  sway: breathing,
});

export const pemmiWaitingForOil = clip({
  frames: 52,
  layers: () => [
    layer("oilpatch", at(22, onCrown(0.19)), to(32, onCrown(0.67)), to(45, onCrown(1))),
    ...seatedOnBed("bodyBabynormal03copy2D", { still: 0 }),
  ],
});
export const pemmiEnjoying = clip({
  frames: 25,
  layers: () => [
    layer("oilpatch", onCrown(1), to(11, { x: onCrown(1).x! - 6 }), to(24, onCrown(1))),
    ...seatedOnBed("bodyBabynormalOiLcopy2fgh", { follows: 0 }),
  ],
});

/** Bed and Pemmi lie over those of the room, between the mother's body and her arms. */
const pemmi = seenByMother(pemmiOnBed);
const bed = layer("Symbol182", seenByMother(bedInRoom));

const inFront = ["mouth", "leftEye", "rightEye", "face", "leftHand", "leftForearm"] as const;
const otherHand = ["rightHand", "rightForearm"] as const;
const behind = ["rightArm", "hair", "legs"] as const;

const hanging = standingMother.places("leftArm", "leftForearm", "leftHand");

/** Her hand with the bottle, turned as it is told: 0 points up. */
function hold(wrist: Point, turn: number) {
  const arm = motherLeftReach({ wrist });
  return { ...arm, leftHand: { ...arm.leftHand, skew: [turn, turn] as const } };
}

const takes = hold([30, 36], 6);
const lifts = hold([44, 0], 20);
const pours = hold([42, 2], 62);

/** She pours a drop of oil on Pemmi's hair. Then she wants to rub it in. */
export const Mom_oildrop = standingMother.pose({
  frames: 52,
  order: [...inFront, "leftArm", "body", ...otherHand, ...behind],
  parts: {
    ...looksDown,
    ...takes,
    mouth: "mouthmcopy4sdfsdfvsdf",
    leftHand: [{ ...takes.leftHand, shows: "mh2copyasdasdasd", still: 7 }, at(44, { shows: "mh2", still: 3 })],
  },
  before: {
    leftForearm: [
      layer(
        "oildrop",
        at(14, { x: 77, y: -16, pivot: [0, -7], scale: [0.263, 0.204] }),
        to(22, { scale: [1.22, 2.74] }),
        at(32, {}),
        to(38, { y: 16, scale: [0.263, 0.204] }),
        gone(39),
      ),
      layer(
        "massagebottul",
        { x: 31, y: 16, turn: 6, skew: [6, 186], scale: 0.94 },
        to(8, { x: 48, y: -19, skew: [20, 200] }),
        to(14, { x: 53, y: -6, skew: [62, 242] }),
        at(38, {}),
        to(44, { x: 31, y: 16, skew: [6, 186] }),
        gone(45),
      ),
    ],
    leftArm: [
      layer("pemmiWaitingForOil", { ...pemmi, follows: 0 }, gone(51)),
      { ...bed, keys: [...bed.keys, gone(51)] },
    ],
  },
  sway: [
    ...through([8, lifts], [14, pours], [38, pours], [44, takes], [51, hanging]),
    ...through([8, nods({ turn: 6 })], [38, nods({ turn: 6 })], [51, nods()]),
  ],
  scripts: {
    ...heard("oildropSND", "OilDrop", 22, 38),
    45: () => putBack(page.currentStep.oil),
    51: (clip) => {
      clip.stop();
      const { bed, mom3 } = page.currentStep;
      const hands = page.currentBaby.part("massagehand");
      hands.visible = false;
      hands.gotoAndStop(0);
      page.currentBaby.gotoAndStop("Expnormaloil");
      bed.visible = true;
      page.showMHint("h_askhead");
      mom3.gotoAndStop("normal");
    },
  },
});

/** Her hands on Pemmi's hair: so far from its middle. */
const rubs = (left: number, right: number) => {
  const near = motherLeftReach({ wrist: [80 - left, 14] });
  const far = motherRightReach({ wrist: [76 + right, 10] });
  return {
    ...near,
    ...far,
    leftHand: { ...near.leftHand, skew: [118, 118] as const },
    rightHand: { ...far.rightHand, pivot: [0.4, 20], skew: [226, 226] } as const,
  };
};
const apart = rubs(46, 36);
const together = rubs(26, 25);

/** She rubs the oil into Pemmi's hair with both hands, three times. Pemmi laughs. */
export const Mom_hairmassage = standingMother.pose({
  frames: 25,
  order: [...inFront, ...otherHand, "leftArm", "body", ...behind],
  parts: {
    ...looksDown,
    ...apart,
    mouth: { shows: "mouthmcopy", still: 0 },
    leftHand: { ...apart.leftHand, shows: "mh2copydfg" },
    rightHand: { ...apart.rightHand, shows: "mh2", still: 14 },
  },
  before: {
    leftArm: [layer("pemmiEnjoying", { ...pemmi, follows: 0 }), bed],
  },
  sway: [...through([12, together], [24, apart]), ...through([12, nods({ turn: 5 })], [24, nods()])],
  scripts: repeatLoop({
    count: "massageCount1",
    test: 24,
    times: 3,
    then: () => {
      stopSound(page.hairoilSND);
      page.massageCount = 0;
      page.LaughSND = playSound("LaughSound", -1);
      page.currentBaby.gotoAndStop("laugh");
      const { bed, mom3 } = page.currentStep;
      bed.visible = true;
      mom3.gotoAndStop("normal");
    },
  }),
});
