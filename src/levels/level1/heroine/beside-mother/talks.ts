import { at } from "../../../../kit/definition.ts";
import { page } from "../../../../page/record.ts";
import { leftReach, rightReach } from "../../../../rigs/heroine/arms.ts";
import { sittingHeroine } from "../../../../rigs/heroine/figures.ts";
import { laughing, tilted } from "../../../../rigs/heroine/moves.ts";
import { pemmiWaits } from "../../../../words/moods.ts";
import { moveTo } from "../../../../words/props.ts";
import { repeatLoop } from "../../../../words/scripts.ts";
import { through, toAndFro } from "../../../../words/sway.ts";
import { type Dialogue, dialogue, talking } from "../../../../words/talk.ts";
import { glovedHeroine, gloveLeaning } from "./gloves.ts";

/** A line that pops up at the right of her head. */
const saying = (line: Omit<Dialogue, "small" | "voice"> & Partial<Pick<Dialogue, "small">>) =>
  dialogue({
    small: { x: 113, y: -149.8, scale: 0.312, skew: [0, 180] },
    end: { x: 113, y: -149.8, scale: 0.31 },
    voice: true,
    ...line,
  });

const motherTo = (label: string) => page.currentStep.mom.gotoAndStop(label);

const rightAtRest = sittingHeroine.places("rightHand", "rightForearm", "rightArm");
const leftAtRest = sittingHeroine.places("leftHand", "leftForearm", "leftArm");
const resting = { shows: "c_fingercopyddd", still: 0 };

const rightLifting = rightReach({ elbow: [66, 76], wrist: [36, 104] });
/** Her open hand shows how high the fish jumps. */
const low = rightReach({ elbow: [80, 68], wrist: [118, 92], hand: -30 });
const high = rightReach({ elbow: [86, 34], wrist: [118, -4], hand: 20 });

/** She looks crossly up at her mother; her lids close while her head turns there, and back from the given frame. */
const crossLook = (back: number) =>
  [
    { shows: "Eyefrontblinktears", follows: 1 },
    at(8, { shows: "EyefrontblinkRsideTense", still: 1 }),
    ...(back > 8 ? [at(back, { follows: 1 })] : []),
  ] as const;

/** "Mommy, my fish can jump!" Her mother answers. */
export const Babysittingmotalk = sittingHeroine.pose({
  ...saying({
    frames: 101,
    says: ["texbpemmi", 0],
    full: { x: 252, y: -237, scale: 1.44 },
    leaves: 93,
    step: { x: 257, y: -232 },
    loop: { from: 49, test: 92, times: 3 },
    then: () => {
      motherTo("saylater");
      page.currentBaby.gotoAndStop("lookmom");
    },
  }),
  parts: {
    eyes: [
      { shows: "Eyefrontblinknormal01", follows: 1, once: true },
      at(8, { shows: "EyefrontblinkRside", follows: 9 }),
      at(93, { follows: 2 }),
      at(100, { shows: "Eyefrontblinknormal01", still: 1 }),
    ],
    mouth: talking("lipsing1", { until: 93 }),
    rightHand: [{}, at(8, { shows: "c_finger", still: 0 }), at(97, resting)],
    legs: [{}, at(93, { shows: "babylegsitting" })],
  },
  sway: [
    {
      there: 8,
      until: 93,
      back: 100,
      moves: {
        ...tilted(7.2, { right: 1.7 }),
        dress: { turn: 2 },
        torso: { turn: 2 },
        leftHand: { right: 1.5, turn: -2 },
        leftForearm: { right: 1.2, turn: -1 },
        leftArm: { right: 0.8, up: 0.8 },
      },
    },
    // The line's end is said three times: her hand is down whenever it begins anew.
    ...toAndFro([8, 18, 28, 38, 49, 60, 71, 82, 93], { parts: low }, { parts: high }),
    ...through([100, rightAtRest]),
  ],
});

/** "Not now, Mommy. Wait!" Her mother goes back to her video, and Pemmi to her gloves. */
export const Babysittinglatermom = glovedHeroine.pose({
  ...saying({
    frames: 73,
    says: ["texbpemmi", 1],
    small: { x: 113, y: -144.8, scale: 0.308, skew: [0, 180] },
    full: { x: 231, y: -240, scale: 1.42 },
    leaves: 65,
    step: { x: 226, y: -255 },
    end: { x: 113, y: -139.7, scale: 0.31 },
    then: () => {
      page.glovesCount = 0;
      page.askOrder = true;
      motherTo("whatsapp");
      page.currentStep.mom.part("videomom").gotoAndPlay("playvideo");
      page.currentBaby.gotoAndStop("playgloves");
    },
  }),
  parts: {
    eyes: [...crossLook(65), at(72, { shows: "Eyefrontblinktears", plays: true })],
    mouth: [
      { shows: "Babymouth01copy", still: 1 },
      at(8, { follows: 0 }),
      at(65, { follows: 14 }),
      at(72, { still: 1 }),
    ],
  },
  sway: [
    { there: 8, until: 65, back: 72, moves: tilted(7.5) },
    { there: 8, until: 65, back: 72, parts: gloveLeaning },
  ],
});

const left = { moves: tilted(3, { right: -5 }) };
const right = { moves: tilted(7.5, { right: 5 }) };
const refusing = rightReach({ elbow: [68, 76], wrist: [26, 66], hand: 40 });

/** "No! I don't want a bath now!" Her mother insists. */
export const BabysittingD1 = sittingHeroine.pose({
  ...saying({
    frames: 107,
    says: ["texbpemmi", 2],
    full: { x: 285, y: -229, scale: 1.4 },
    leaves: 99,
    step: { x: 268 },
    loop: { from: 69, test: 98, times: 2 },
    then: () => {
      motherTo("sayno");
      page.currentBaby.gotoAndStop("tense");
    },
  }),
  parts: {
    eyes: [...crossLook(99), at(106, { shows: "Eyefrontblinktears", follows: 1 })],
    mouth: [
      { shows: "Babymouth01copy", still: 1 },
      at(8, { follows: 0 }),
      at(99, { follows: 14 }),
      at(106, { still: 1 }),
    ],
    rightHand: [{}, at(8, { shows: "c_fingercopy_1" }), at(100, resting)],
  },
  sway: [
    // She shakes her head: no, no!
    ...toAndFro([9, 14, 19, 24, 29, 34, 39, 44, 49, 54, 59, 64, 69, 74, 79, 84, 89, 94, 99], left, right),
    { there: 106, moves: tilted(0) },
    ...through([4, rightLifting], [8, refusing], [99, refusing], [103, rightLifting], [106, rightAtRest]),
  ],
});

const waving = rightReach({ elbow: [77, 66], wrist: [121, 80] });
const fingerUp = rightReach({ elbow: [84, 57], wrist: [114, 20], hand: 2 });
const wagged = rightReach({ elbow: [84, 57], wrist: [114, 20], hand: -26 });
/** Eight times to and fro, seven frames each. */
const wags = [1, 2, 3, 4, 5, 6, 7, 8].map((swing) => [8 + 7 * swing, swing % 2 ? wagged : fingerUp] as const);

const onHeart = leftReach({ elbow: [-67, 74], wrist: [-24, 74] });

/** "I don't like that boring bath!" She wags her finger, on the side where Kobbi's head is not behind it. Her mother has to think. */
export const BabysittingD2 = sittingHeroine.pose({
  ...saying({
    frames: 72,
    says: ["texbpemmi", 3],
    full: { x: 285, y: -229, scale: 1.4 },
    leaves: 64,
    loop: { from: 43, test: 63, times: 3 },
    then: () => {
      motherTo("think");
      page.currentBaby.gotoAndStop("tense");
    },
  }),
  parts: {
    eyes: [...crossLook(8), at(64, { follows: 2, once: true }), at(71, { shows: "Eyefrontblinktears", plays: true })],
    mouth: [
      { shows: "Babymouth01copy", still: 1 },
      at(8, { follows: 0 }),
      at(29, { follows: 21 }),
      at(36, { follows: 22 }),
      at(64, { follows: 24 }),
      at(71, { still: 1 }),
    ],
    rightHand: [{ shows: "c_fingercopy", still: 0 }, at(8, { still: 2 }), at(67, { still: 0 })],
    rightForearm: [{}, at(8, { shows: "hand", still: 1 }), at(67, { shows: "handcopy", still: 0 })],
    leftHand: [{}, at(36, { shows: "c_fingercopy000078" }), at(71, resting)],
    leftForearm: { shows: "hand", still: 1 },
  },
  sway: [
    { there: 8, until: 29, moves: tilted(10) },
    { there: 36, until: 64, back: 71, moves: tilted(4.6) },
    ...through([4, waving], [8, fingerUp], ...wags, [67, waving], [71, rightAtRest]),
    { from: 29, there: 36, until: 64, parts: onHeart },
    ...through([71, leftAtRest]),
  ],
});

/** She laughs at Kobbi. After four passes she wants to hold him. */
export const Babysittinglaughlookkobbi = sittingHeroine.pose({
  frames: 11,
  parts: {
    eyes: { shows: "EyefrontblinkRsidemom", still: 0 },
    mouth: { shows: "Babymouth01copy32", scale: 0.95 },
  },
  sway: laughing,
  scripts: repeatLoop({
    count: "laughCount",
    test: 10,
    times: 4,
    then: () => {
      page.showHint("h_kobbi");
      moveTo(page.currentStep.hint, 630, 105);
      pemmiWaits("normal");
    },
  }),
});
