import { clip, layer } from "../kit/definition.ts";
import { fatherWithBrother } from "../rigs/father.ts";

const laughs = { turn: -3, up: 6 };
const bounces = { up: 12 };

/** The father laughs, and Kobbi bounces in his arms. */
export const fatherCheers = fatherWithBrother.pose({
  frames: 17,
  parts: {
    mouth: { shows: "fathermouthncopy", still: 8 },
    brother: { shows: "bro_sidebabylaughingnewnappy" },
  },
  sway: {
    there: 8,
    back: 16,
    moves: {
      mouth: laughs,
      leftEye: laughs,
      rightEye: laughs,
      face: laughs,
      leftHand: bounces,
      rightHand: bounces,
      leftForearm: bounces,
      rightForearm: bounces,
      brother: { up: 14, turn: 3 },
      leftArm: { up: 4 },
      rightArm: { up: 4 },
      body: { up: 3 },
    },
  },
});

/** All are there and cheer: her mother claps, and her father has brought Kobbi. */
export const family = clip({
  layers: [
    layer("Mom_happystep4", { x: 592, y: 164, scale: 0.77 }),
    layer("shadow000", { x: 596, y: 354, scale: [0.46, 0.55] }),
    layer("fatherCheers", { x: 684, y: 200, scale: 0.375 }),
    layer("shadow000", { x: 680, y: 348, scale: [0.5, 0.55] }),
  ],
});
