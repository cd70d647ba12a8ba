import { clip, type Look, layer, shape, to } from "../../../kit/definition.ts";
import { leftReach, rightReach } from "../../../rigs/heroine/arms.ts";
import { fist, openHands } from "../../../rigs/heroine/holding.ts";
import { across, kicked, lyingHeroine } from "../../../rigs/heroine/lying.ts";
import { bobbing, breathing, heaving, sobbingMouth, tilted } from "../../../rigs/heroine/moves.ts";

/** The cloth under her gives a little with each breath. */
const cloth = (there: number, last: number, flexed: Look = { scale: [1.012, 1] }) => [
  layer("bedline", { name: "hollow" }, to(there, flexed), to(last, { x: 0, y: 0, scale: 1 })),
];

const { leftHand, rightHand, leftArm, ...calm } = breathing.moves;

/** Pemmi lies on the massage bed and looks up contentedly. */
export const bodyBabynormal = lyingHeroine.pose({
  frames: 25,
  behind: cloth(12, 24),
  sway: {
    ...breathing,
    moves: {
      ...calm,
      torso: { scale: [1, 1.012] },
      leftHand: { ...leftHand, turn: 6 },
      rightHand: { ...rightHand, turn: -6 },
      leftArm: { ...leftArm, turn: 1 },
      leftFoot: { turn: 5 },
      rightFoot: { turn: -5 },
      leftShin: { turn: 1.2 },
      rightShin: { turn: -1.2 },
    },
  },
});

/** She looks about and laughs. */
export const bodyBabywatch = lyingHeroine.pose({
  frames: 25,
  parts: { eyes: "Eyefrontblinkwatch03", mouth: { still: 7 }, ...openHands },
  behind: cloth(12, 24),
  sway: { ...bobbing, ease: 1 },
});

const { leftHand: _, leftForearm: __, ...tense } = bobbing.moves;

/** She is tense. */
export const bodyBabyTwatch = lyingHeroine.pose({
  frames: 25,
  parts: { eyes: "Eyefrontblinktwatch04", mouth: { still: 0 }, ...openHands },
  behind: cloth(12, 24),
  sway: { ...bobbing, ease: 1, moves: { ...tense, leftArm: { turn: 1 } } },
});

const sobbingHead = tilted(-2.2, { right: -1.5, up: 3, scale: 0.99 });

/** She sobs: each sob shakes all of her but her legs. */
export const bodyBabysob = lyingHeroine.pose({
  frames: 19,
  parts: {
    eyes: "Eyefrontblinksob01",
    mouth: { still: 0, scale: sobbingMouth },
    ...openHands,
    leftHand: { shows: "c_finger", still: 0 },
    rightHand: { shows: "c_finger", still: 0 },
  },
  behind: cloth(9, 18, { x: -1, y: -1.5, scale: [1.015, 1.01] }),
  sway: {
    ...heaving,
    moves: {
      ...heaving.moves,
      ...sobbingHead,
      mouth: { ...sobbingHead.mouth, scale: [1, 0.84] },
      torso: { up: 2, turn: -0.8, scale: [1, 1.02] },
      leftArm: { up: 2.1, turn: 2 },
    },
  },
});

/** Her hands are flung out beside her and beat the bed. */
const flung = {
  ...leftReach({ elbow: [-80, 52], wrist: [-118, 40], hand: -30 }),
  ...rightReach({ elbow: [81, 56], wrist: [117, 42], hand: 30 }),
};
const beating = {
  ...leftReach({ elbow: [-82, 40], wrist: [-112, 8], hand: 60 }),
  ...rightReach({ elbow: [83, 44], wrist: [111, 10], hand: -60 }),
};
const closed = { shows: "c_finger", ...fist };
const clenched = { shows: "hand", still: 4 };

/** She cries, kicks and beats about her. */
export const bodyBabycrying = lyingHeroine.pose({
  frames: 15,
  parts: {
    eyes: "Babycryexpression",
    mouth: { still: 4 },
    leftHand: { ...flung.leftHand, ...closed },
    rightHand: { ...flung.rightHand, ...closed },
    leftForearm: { ...flung.leftForearm, ...clenched },
    rightForearm: { ...flung.rightForearm, ...clenched },
    leftArm: flung.leftArm,
    rightArm: { shows: "Babyhand01a", ...flung.rightArm },
  },
  first: ["leftHand", "leftForearm", "eyes", "mouth", "face", "rightHand", "rightForearm"],
  behind: [layer("Symbold", { follows: 0, once: true })],
  sway: [
    {
      there: 7,
      back: 14,
      ease: 1,
      moves: { ...tilted(4), torso: { turn: 1.5 } },
      parts: {
        ...beating,
        leftHand: { ...beating.leftHand, pivot: fist.pivot },
        rightHand: { ...beating.rightHand, pivot: fist.pivot },
      },
    },
    {
      there: 7,
      back: 14,
      moves: { suit: { right: -2.5, turn: 1.5 } },
      parts: { ...kicked("left", 20, -26), ...kicked("right", -14, 22) },
    },
  ],
});

/** A fold in the cloth: broad beside her, running out to the viewer's left. */
const fold = shape({ d: "M4 -3C-10 -8 -26 -6 -42 5C-26 0 -12 3 2 5A4 4 0 0 0 4 -3Z", fill: "rgba(95,134,166,0.22)" });

/** Where the folds lie beside her head, hands and feet on the viewer's left, and how her kicks bend them. */
const folds: readonly [rest: Look, bent: Look][] = [
  [
    { x: -52, y: -24, turn: 18, scale: 0.9 },
    { x: -56, turn: 26, scale: [1.1, 0.9] },
  ],
  [
    { x: -54, y: 2, turn: -8, scale: 0.9 },
    { x: -58, turn: -2, scale: [1, 1.2] },
  ],
  [
    { x: -76, y: 84, turn: -6, scale: 0.9 },
    { x: -70, y: 62, turn: 24, scale: [1.2, 1] },
  ],
  [
    { x: -24, y: 198, turn: 8, scale: 0.9 },
    { x: -34, y: 194, turn: 18, scale: [1.1, 0.9] },
  ],
  [
    { x: -28, y: 210, turn: -4, scale: 0.8 },
    { x: -40, y: 208, turn: 4, scale: [1, 0.9] },
  ],
  [
    { x: -26, y: 220, turn: -12, scale: 0.7 },
    { x: -36, y: 222, turn: -16, scale: [0.9, 0.8] },
  ],
];
const middle = 8;

/** The cloth creases round her head, hands and feet while she kicks. */
export const Symbold = clip({
  frames: 15,
  layers: folds.flatMap(([rest, bent]) =>
    [rest, across(rest, middle)].map((look, side) =>
      layer(fold, look, to(7, side ? across({ ...rest, ...bent }, middle) : bent), to(14, look)),
    ),
  ),
});
