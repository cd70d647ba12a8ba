import { at, clip, gone, layer, shape, to } from "../../../../kit/definition.ts";
import { shadow, tint } from "../../../../kit/effects.ts";
import { page } from "../../../../page/record.ts";
import { playSound, stopSound, stopSounds } from "../../../../page/sound.ts";
import { rightReach } from "../../../../rigs/heroine/arms.ts";
import { tilted } from "../../../../rigs/heroine/moves.ts";
import { pemmiWaits } from "../../../../words/moods.ts";
import { circle } from "../../../../words/outlines.ts";
import { turnTo } from "../../../../words/props.ts";
import { repeatLoop, together } from "../../../../words/scripts.ts";
import { through } from "../../../../words/sway.ts";
import { dialogue } from "../../../../words/talk.ts";
import { inMilk } from "./figures.ts";

const atRest = inMilk.places("rightHand", "rightForearm", "rightArm");
const restingHand = { shows: "c_fingercopyddd", still: 0 };

const fingerUp = rightReach({ elbow: [84, 57], wrist: [112, 18], hand: 2 });
const wagged = rightReach({ elbow: [84, 57], wrist: [118, 24], hand: -26 });

/** "No, no!" She shakes her head and wags a finger at the cat. */
export const Babynonotub = inMilk.pose({
  frames: 49,
  parts: {
    eyes: { shows: "Eyefrontblink2copy", still: 0 },
    mouth: [{ shows: "Babymouth01", still: 1 }, at(6, { still: 3 }), at(12, { still: 8 })],
    rightHand: [restingHand, at(3, { shows: "c_finger", still: 14 }), at(46, restingHand)],
  },
  sway: [
    { there: 12, back: 24, ease: 1, moves: tilted(3.7) },
    { from: 24, there: 36, back: 48, ease: 1, moves: tilted(3.7) },
    ...through(
      [6, fingerUp],
      [12, wagged],
      [18, fingerUp],
      [24, wagged],
      [30, fingerUp],
      [36, wagged],
      [42, fingerUp],
      [48, atRest],
    ),
  ],
  scripts: {
    48: (clip) => {
      clip.stop();
      stopSound(page.saynoSND);
      page.currentBaby.gotoAndStop("cattalk");
    },
  },
});

const lifting = rightReach({ wrist: [92, 92] });
const toCat = rightReach({ wrist: [112, 62], hand: -20 });
const catLook = { shows: "Eyefrontblink2copy" };

/** "Kitty, please don't drink my bath!" But the cat drinks on: milk may help. */
export const Babyloma = inMilk.pose({
  ...dialogue({
    frames: 100,
    says: ["texbpemmi", 12],
    small: { x: 60, y: -150, scale: 0.17, skew: [0, 180] },
    popped: 7,
    full: { x: 236, y: -200, scale: 1.1 },
    leaves: 92,
    end: { x: 60, y: -150, scale: 0.2 },
    voice: true,
    then: () => {
      turnTo(page.currentStep.hint, 210, 135);
      page.showHint("h_throwmilk");
      pemmiWaits("normal");
    },
  }),
  parts: {
    eyes: [
      { shows: "Pemmi1Eyefrontblink", follows: 2, once: true },
      at(7, { ...catLook, follows: 23, once: true }),
      at(92, { still: 39 }),
      at(99, { shows: "Pemmi1Eyefrontblink", still: 0 }),
    ],
    mouth: [{ shows: "lipsing1", still: 0 }, at(7, { follows: 0 }), at(92, { still: 4 }), at(99, { still: 0 })],
    rightHand: [restingHand, at(4, { shows: "c_finger", still: 11 }), at(96, restingHand)],
  },
  sway: [
    { there: 7, until: 92, back: 99, moves: tilted(5.3) },
    ...through([4, lifting], [7, toCat], [92, toCat], [96, lifting], [99, atRest]),
  ],
});

const scooping = rightReach({ wrist: [22, 120], hand: 20 });
const swinging = rightReach({ wrist: [78, 104] });
const thrown = rightReach({ wrist: [124, 40], hand: -40 });

const edge = "#7fb0da";
const milk = (d: string) => ({ d, fill: "#ffffff", stroke: edge, width: 2.4 });

/** A gulp of milk in the air, torn into tails, its drops behind it. It flies to the right. */
export const thrownGulp = clip({
  layers: [
    layer(
      shape(
        milk(circle(-56, -10, 4.5)),
        milk(circle(-44, 27, 4)),
        milk(
          "M-50 14C-38 14 -33 8 -28 3C-34 0 -40 -3 -45 -2C-40 -8 -33 -8 -27 -8C-31 -13 -35 -17 -41 -20C-30 -23 -20 -20 -12 -19C-2 -24 12 -22 20 -17C34 -14 38 4 29 13C22 23 8 22 0 19C-8 23 -18 18 -24 15C-32 17 -42 20 -50 14Z",
        ),
        { d: "M-8 15C8 18 24 13 29 -1C32 12 18 20 4 18C-1 18 -5 17 -8 15Z", fill: "#CFE3F4" },
        { d: "M-2 -12C8 -15 18 -12 23 -6C15 -9 6 -10 -2 -8Z", fill: "#EAF4FB" },
      ),
    ),
  ],
});
const thrownMilk = layer(
  "thrownGulp",
  at(10, { x: 50, y: 112, scale: 0.8, turn: -40 }),
  to(13, { x: 110, y: 40, scale: 1.3, turn: -50 }),
  to(15, { x: 152, y: 4, scale: 1.5, turn: -20 }, 0.5),
  to(17, { x: 192, y: 16, turn: 40 }),
  to(20, { x: 228, y: 84, turn: 70 }, -0.5),
  gone(21),
);

/** It splashes round her hand, and then on the cat's head. */
const splashes = layer(
  "mc_watersplash",
  at(6, { x: 24, y: 134, scale: 1.4, follows: 0 }),
  gone(10),
  at(20, { x: 232, y: 88, scale: 3.6, still: 0 }),
  at(21, { still: 1 }),
  at(23, { still: 2 }),
  at(27, { still: 3 }),
  gone(30),
);

/** She scoops up milk and throws it at the cat, twice; it jumps away and she claps. */
export const Babymilkthrow = inMilk.pose({
  frames: 45,
  parts: {
    eyes: "Eyefrontblinkbuttom01",
    mouth: { shows: "Babymouth01", still: 7 },
    rightHand: [restingHand, at(3, { shows: "c_finger", still: 13 }), at(33, restingHand)],
  },
  sway: [
    { there: 6, moves: tilted(-4.7) },
    { from: 10, there: 15, until: 29, back: 34, moves: tilted(5) },
    ...through([6, scooping, 1], [10, scooping], [12, swinging], [15, thrown, 1], [29, thrown], [34, atRest]),
  ],
  front: [thrownMilk, { ...splashes, effects: [tint([0, 0, 0], [255, 255, 255]), shadow(edge, 1, 2)] }],
  scripts: together(
    {
      15: () => {
        page.milkthrowSND = playSound("MilkThrow");
      },
      30: () => {
        stopSounds("milkthrowSND", "catdrinkSND", "catSND");
        page.currentStep.cat.gotoAndStop("afraid");
      },
    },
    repeatLoop({
      count: "throwCount",
      test: 44,
      times: 2,
      then: () => {
        page.currentStep.cat.gotoAndStop("goout");
        page.clapSND = playSound("ClapSound", -1);
        page.currentBaby.gotoAndStop("catclap");
      },
    }),
  ),
});
