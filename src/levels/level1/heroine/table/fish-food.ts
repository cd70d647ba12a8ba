import { at, clip, gone, type Key, layer, to } from "../../../../kit/definition.ts";
import { page } from "../../../../page/record.ts";
import { playSound } from "../../../../page/sound.ts";
import { leftReach, rightReach } from "../../../../rigs/heroine/arms.ts";
import { standingHeroine } from "../../../../rigs/heroine/figures.ts";
import { tilted } from "../../../../rigs/heroine/moves.ts";
import { figure } from "../../../../words/figure.ts";
import type { Point } from "../../../../words/look.ts";
import { putBack } from "../../../../words/props.ts";
import { heard } from "../../../../words/scripts.ts";
import { through } from "../../../../words/sway.ts";

/** Paths of the flakes: where each starts in the clump, how far it has come at last, and when it leaves. */
const flakes: readonly { start: Point; falls: Point; from?: number; turned?: true }[] = [
  { start: [-4, 0], falls: [6, 78] },
  { start: [3, -2], falls: [34, 84], turned: true },
  { start: [0, 4], falls: [20, 70] },
  { start: [7, 2], falls: [56, 86] },
  { start: [-7, 3], falls: [-14, 66], turned: true },
  { start: [4, 6], falls: [46, 72] },
  { start: [-2, -5], falls: [14, 88], from: 2 },
  { start: [9, -3], falls: [64, 74], from: 3, turned: true },
  { start: [-6, -3], falls: [-4, 80], from: 4 },
  { start: [1, 1], falls: [28, 60], from: 5, turned: true },
  { start: [5, -5], falls: [50, 64], from: 6 },
  { start: [-3, 3], falls: [-18, 82], from: 7, turned: true },
  { start: [8, 3], falls: [38, 90], from: 8 },
];

/** It falls faster and faster, sways a little, and is gone in the water. */
function fallingFlake(
  { start: [x, y], falls: [right, down], from = 0, turned }: (typeof flakes)[number],
  index: number,
) {
  const steps = [0, 1, 2, 3, 4, 5].map((step) => Math.round(from + ((28 - from) * step) / 5));
  const last = steps.length - 1;
  const sways = index % 2 ? 3 : -3;
  const keys = steps.slice(1).map((frame, step): Key => {
    const part = (step + 1) / last;
    const aside = step + 1 < last ? sways * (step % 2 ? -1 : 1) : 0;
    return to(frame, { x: x + right * part + aside, y: y + down * part ** 1.4, alpha: step + 1 < last ? 1 : 0 });
  });
  const waits = steps[0] > 0 ? [at(steps[0], {})] : [];
  return layer("fishfood", { x, y, scale: 0.928, skew: [0, turned ? 180 : 0] }, ...waits, ...keys);
}

/** Ten flakes of fish food fall from the tin. */
export const food = clip({ frames: 29, layers: flakes.map(fallingFlake) });

/** Her hand at the tin, with the finger that taps it. */
export const c_fingercopy2saaaaaaaaaa = clip({
  layers: [
    layer("_161", { x: -11.9, y: -15, scale: 0.345 }),
    layer("_162", { x: -3.5, y: 1.7, scale: [0.346, 0.335] }),
  ],
});

/** Both hands at the tin, which may have moved from its place over the bowl. */
function holding({ right = 0, up = 0, tap = 0, apart = 0 } = {}) {
  return {
    ...leftReach({ elbow: [-42, 72], wrist: [7 + right - apart, 45 - up], hand: 14 + tap }),
    ...rightReach({ elbow: [74, 82], wrist: [101 + right + apart, 60 - up], hand: -95 }),
    tin: { x: 65 + right, y: 42 - up },
  };
}

const held = holding();
const moved = holding({ right: 4.2 });
const tapped = holding({ right: 4.2, tap: 3 });
const lifted = holding({ right: 4.2, up: 6.6 });
const nearly = holding({ apart: 3 });

/** What is before the bowl: her forearms with the tin between her hands. Her arms come down behind the bowl. */
const beforeBowl = figure({
  leftHand: ["c_fingercopy2saaaaaaaaaa", { ...held.leftHand, still: 0 }],
  rightHand: ["c_fingercopy2sdfsdf", { ...held.rightHand, still: 0 }],
  tin: ["fishfoodopen", { ...held.tin, scale: 1.28, turn: -112 }],
  leftForearm: ["handcopy", { ...held.leftForearm, still: 0 }],
}).pose({
  frames: 56,
  parts: {
    leftHand: [holding({ apart: 8 }).leftHand, at(45, { shows: "c_finger", still: 19 }), gone(47)],
    rightHand: [{}, gone(47)],
    tin: [{}, gone(46)],
    leftForearm: [holding({ apart: 8 }).leftForearm, gone(47)],
  },
  sway: through(
    [4, nearly],
    [7, held],
    [11, held],
    [16, moved],
    [20, tapped],
    [26, moved],
    [30, tapped],
    [36, moved],
    [43, lifted],
  ),
});

const hanging = standingHeroine.places("rightHand", "leftHand", "rightForearm", "leftForearm", "rightArm", "leftArm");
const lowered = {
  ...leftReach({ elbow: [-54, 74], wrist: [-27, 107] }),
  ...rightReach({ elbow: [69, 79], wrist: [88, 112], hand: -30 }),
};
const comesDown = [{}, gone(0), at(47, {})] as const;

/** It slides out of the tin, then falls. */
const foodInAir = layer(
  "food",
  at(7, { x: 36, y: 42, turn: 15.5, still: 0 }),
  at(11, {}),
  to(16, { x: 34.2, y: 60, turn: 18.5 }),
  to(20, { turn: 15.5 }),
  at(20, { follows: 0, once: true }),
  to(26, { turn: 18.5 }),
  to(30, { turn: 15.5 }),
  to(36, { turn: 18.5 }),
);

/** She feeds the fish; then the tin stands on the table again, the fish leaps, and she claps. */
export const Babyfishfooddrop = standingHeroine.pose({
  frames: 56,
  get front() {
    return [
      ...beforeBowl.layers,
      foodInAir,
      layer("fishbowl", { x: 52.5, y: 121.1, scale: 1.273, pivot: [17, 0] }),
      layer("Browntable", { x: 151.2, y: 291.8 }),
    ];
  },
  parts: {
    eyes: [
      { shows: "Eyefrontblink", follows: 0, once: true },
      at(7, { shows: "Eyefrontblink2copy", still: 0 }),
      at(36, { follows: 1, once: true }),
      at(43, { shows: "Eyefrontblink", plays: true }),
    ],
    mouth: [{ shows: "Babymouth01copy32" }, at(55, { shows: "Babymouth01copy3_new" })],
    leftHand: comesDown,
    rightHand: comesDown,
    leftForearm: comesDown,
    rightForearm: held.rightForearm,
    leftArm: held.leftArm,
    rightArm: held.rightArm,
  },
  sway: [
    ...through([11, held], [16, moved], [36, moved], [43, lifted], [47, lifted], [51, lowered], [55, hanging]),
    { there: 7, until: 36, moves: tilted(5.2) },
    { there: 43, until: 50, moves: tilted(3.2) },
    { there: 55, moves: tilted(0) },
  ],
  scripts: {
    ...heard("FishFoodSND", "FishFood", 20, 43, -1),
    46: () => putBack(page.currentStep.food),
    55: (clip) => {
      clip.stop();
      page.clapSND = playSound("ClapSound");
      page.FishJumpSND = playSound("FishJump", -1);
      page.currentBaby.gotoAndStop("clap");
    },
  },
});
