import { at, layer, shape, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { playSound, stopSound } from "../../../page/sound.ts";
import { drawings } from "../../../words/drawings.ts";
import { movedAsOne } from "../../../words/look.ts";
import { heard, passes, together } from "../../../words/scripts.ts";
import { frightenedCat, headAt, leaningCat, standingCat } from "./figure.ts";

/** The cat's mouth, its nose on 0,0: closed, meowing, wide open, afraid, lapping. */
export const catlip = drawings(10, {
  0: ["_329", { x: -11.2, y: -5, scale: 0.4 }],
  1: ["_333", { x: -11.2, y: -5, scale: 0.4 }],
  2: ["_334", { x: -15.2, y: -6, scale: 0.4 }],
  3: ["_335", { x: -13.2, y: -5, scale: 0.4 }],
  8: ["_332", { x: -11.2, y: -5, scale: 0.4 }],
});

/** The cat stands and breathes; its head and its tail sway. */
export const standnormal = standingCat.pose({
  frames: 30,
  sway: { there: 14, back: 29, parts: headAt(standingCat, { turn: 1.3 }), moves: { tail: { turn: 1.3 } } },
});

/** Its paws on the rim of the tub, the cat laps milk; after two tries it meows. */
export const standmilktry = leaningCat.pose({
  frames: 20,
  parts: {
    mouth: [{ still: 0 }, at(6, { still: 8 }), at(12, { still: 0 })],
    leftEye: "cateyedowncopy",
    rightEye: "cateyedowncopy2",
  },
  sway: { there: 9, back: 19, parts: headAt(leaningCat, { turn: 5 }) },
  scripts: together(
    {
      0: () => stopSound(page.catdrinkSND),
      ...heard("catdrinkSND", "CatDrink", 6, 19),
    },
    passes({ count: "milkCount", last: 19, times: 2, then: () => page.currentStep.cat.gotoAndStop("meow") }),
  ),
});

/** It lifts its head to Pemmi and meows for more, until she throws milk at it. */
export const standmeow = leaningCat.pose({
  frames: 60,
  parts: {
    mouth: [
      { still: 0 },
      at(5, { still: 1 }),
      at(9, { still: 0 }),
      at(18, { still: 2 }),
      at(20, { still: 0 }),
      at(22, { still: 1 }),
      at(38, { still: 0 }),
    ],
  },
  sway: { there: 9, until: 31, back: 38, parts: headAt(leaningCat, { turn: 5.5 }) },
  scripts: {
    0: () => stopSound(page.catSND),
    5: () => {
      page.catSND = playSound("CatSound");
    },
    59: (clip) => {
      clip.stop();
      stopSound(page.catSND);
      if (page.currentBaby.currentLabel !== "throwmilk") page.currentStep.cat.gotoAndStop("trymilk");
    },
  },
});

const frightened = frightenedCat.places("mouth", "leftEye", "rightEye", "face", "frontLeg", "farFrontLeg", "body");
const trembling = movedAsOne(frightened, [8, 60], { turn: 2.5, scale: 1.02 });

const milk = shape({
  d: "M-28 -44C-27 -56 -14 -61 0 -61C14 -61 27 -56 28 -44C29 -37 23 -36 22 -42C21 -46 17 -46 16 -41C15 -31 7 -32 7 -40C7 -45 2 -45 1 -39C-1 -27 -9 -29 -8 -39C-8 -45 -13 -45 -14 -41C-15 -34 -21 -35 -21 -41C-22 -44 -24 -43 -25 -41C-26 -39 -28 -40 -28 -44Z",
  fill: "#ffffff",
  stroke: "#d3e0f4",
  width: 1.2,
});

/** Milk drips from its head: it claps its paws to its cheeks and trembles, its fur on end. */
export const standafraid = frightenedCat.pose({
  frames: 15,
  first: ["frontLeg", "farFrontLeg"],
  before: { face: [layer(milk, frightened.face, to(7, trembling.face), to(14, frightened.face))] },
  sway: { there: 7, back: 14, parts: trembling },
});
