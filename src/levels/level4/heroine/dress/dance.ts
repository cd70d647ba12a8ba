import { at, type Look } from "../../../../kit/definition.ts";
import { tint } from "../../../../kit/effects.ts";
import { page } from "../../../../page/record.ts";
import { playSound } from "../../../../page/sound.ts";
import { leftReach, rightReach } from "../../../../rigs/heroine/arms.ts";
import { body, shodHeroine } from "../../../../rigs/heroine/dressed.ts";
import { hearts } from "../../../../rigs/heroine/hearts.ts";
import { leftStep, rightStep } from "../../../../rigs/heroine/legs.ts";
import { figure } from "../../../../words/figure.ts";
import type { Point } from "../../../../words/look.ts";
import { repeatLoop } from "../../../../words/scripts.ts";
import { through } from "../../../../words/sway.ts";

const far = { effects: [tint([0.975, 0.935, 0.92])] };
const { leftFoot, leftShin, leftThigh } = shodHeroine.slots;

/** Her legs cross: the one behind is a little darker. */
const crossedLegs = figure({
  ...shodHeroine.slots,
  leftFoot: [leftFoot[0], { ...leftFoot[1], ...far }],
  leftShin: [leftShin[0], { ...leftShin[1], ...far }],
  leftThigh: [leftThigh[0], { ...leftThigh[1], ...far }],
});

const from = ([x, y]: Point, right: number, down: number): Point => [x + right, y + down];

/** One hip out, the arm above it thrown up, the other hand on her waist. */
function swung(side: 1 | -1, nod: number) {
  const hip: Point = [-12 * side, -3];
  const { looks, shoulders } = body(hip, 6 * side, nod);
  const up = { wrist: [-112 * side, -36], shoulder: from(shoulders, -4 * side, 8) } as const;
  const akimbo = { elbow: [88 * side, 72], wrist: [54 * side, 104], shoulder: shoulders } as const;
  return {
    ...looks,
    ...leftReach(side > 0 ? up : akimbo),
    ...rightReach(side > 0 ? akimbo : up),
    ...leftStep({ hip }),
    ...rightStep({ hip }),
  };
}

/** Between two swings she dips, knees out. */
function dipped(nod: number) {
  const hip: Point = [0, 12];
  return {
    ...body(hip, 0, nod).looks,
    ...leftReach({ wrist: [-92, 48], shoulder: hip }),
    ...rightReach({ wrist: [92, 50], shoulder: hip }),
    ...leftStep({ hip, knee: [-7, 5] }),
    ...rightStep({ hip, knee: [7, 5] }),
  };
}

/** Low, her hands before her chest: now it comes. */
function ducked() {
  const hip: Point = [3, 15];
  return {
    ...body(hip, -3, -4).looks,
    ...leftReach({ wrist: [-34, 84], shoulder: hip }),
    ...rightReach({ wrist: [34, 84], shoulder: hip }),
    ...leftStep({ hip, knee: [-9, 6] }),
    ...rightStep({ hip, knee: [9, 6] }),
  };
}

/** Her pose: arms up and out, one leg before the other. */
function posed({ up = 0, nod = 9.4 } = {}) {
  const hip: Point = [4, -4 - up];
  const { looks, shoulders } = body(hip, 4, nod);
  return {
    ...looks,
    ...leftReach({ wrist: [-106, -40 - 2 * up], shoulder: from(shoulders, -4, 6) }),
    ...rightReach({ elbow: [90, 42 - up], wrist: [127, 2 - 2 * up], shoulder: from(shoulders, 2, 2) }),
    ...leftStep({ hip, knee: [2, -2], ankle: [34, -3], foot: -14 }),
    ...rightStep({ hip, knee: [3, -9], ankle: [-68, 1], foot: 24 }),
  };
}

const start = swung(1, 7.7);
const pose = posed();

/** Parts that stand so, with the drawings of her hands, eyes and mouth that belong to it. */
const withHands = <Looks extends Record<"leftHand" | "rightHand" | "dress", Look>>(looks: Looks, still: number) => ({
  ...looks,
  dress: { ...looks.dress, still: "withnecklase" },
  leftHand: { ...looks.leftHand, still },
  rightHand: { ...looks.rightHand, still },
});

/** She dances: her hips swing from side to side, and with each swing an arm flies up. After three passes she strikes a pose. */
export const Babydance = shodHeroine.pose({
  frames: 25,
  parts: withHands(start, 15),
  sway: through([6, dipped(1.1), -0.5], [12, swung(-1, -5.4), 0.7], [18, dipped(1.1), -0.5], [24, start, 0.7]),
  scripts: repeatLoop({
    count: "danceCount",
    test: 24,
    times: 3,
    then: () => page.currentBaby.gotoAndStop("givepose"),
  }),
});

const hands = withHands(start, 0);

/** She ducks, and springs up into her pose. Now she and her mother laugh. */
export const Babydancespoz = crossedLegs.pose({
  frames: 13,
  parts: {
    ...hands,
    eyes: [{ ...start.eyes, follows: 0 }, at(7, { follows: 8 }), at(12, { follows: 0 })],
    mouth: [{ ...start.mouth, still: 1 }, at(12, { still: 7 })],
    leftHand: [hands.leftHand, at(12, { still: 8 })],
    rightHand: [hands.rightHand, at(12, { still: 8 })],
  },
  sway: through([7, ducked(), 0.6], [12, pose, 0.6]),
  scripts: {
    12: (clip) => {
      clip.stop();
      page.LaughSND = playSound("LaughSound", -1);
      page.momlaughSND = playSound("MomLaugh", -1);
      page.currentStep.mom.gotoAndStop("happy");
      page.currentBaby.gotoAndStop("happy");
    },
  },
});

/** She laughs in her pose, with hearts: the game is won. */
export const Babydancespozlaughhart = crossedLegs.pose({
  frames: 13,
  front: hearts,
  parts: withHands(pose, 8),
  sway: through([6, posed({ up: 3.8, nod: 11.4 })], [12, pose]),
});
