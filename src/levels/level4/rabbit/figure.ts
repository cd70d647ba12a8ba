import { tint } from "../../../kit/effects.ts";
import { drawings } from "../../../words/drawings.ts";
import { figure } from "../../../words/figure.ts";
import { type Move, movedAsOne, type Point } from "../../../words/look.ts";

/** The rabbit's mouth, its nose on 0,0: calm, merry, sad. */
export const Mc_Rabbit_lip = drawings(9, {
  0: ["_357", { x: -12.5, y: -6.5, scale: 0.5 }],
  2: ["_359", { x: -15, y: -6.5, scale: 0.5 }],
  4: ["_358", { x: -12.5, y: -6.5, scale: 0.5 }],
});

/** Its foreleg, the shoulder on 0,0: standing, hanging in a leap. */
export const Mc_Rabbit_frontleg = drawings(5, {
  0: ["_353", { x: -19, y: -9, scale: 0.6 }],
  1: ["_362", { x: -14, y: -11, scale: 0.6 }],
});

/** Its hind leg, the hip on 0,0: standing, pushing off. */
export const Mc_Rabbit_back_leg = drawings(3, {
  0: ["_354", { x: -37, y: -31, scale: 0.6 }],
  2: ["_354", { x: -37, y: -31, scale: [0.612, 0.69], skew: [-25, 0] }],
});

export const far = [tint([0.97, 0.93, 0.9])];
const head = { x: -42, y: -16, scale: 1.15 };

/** The toy rabbit at rest, its head at the left, its face to the viewer. Shoulder -13,46; hip 42,46; neck -30,20; floor y 84. */
export const sittingRabbit = figure({
  hindLeg: ["Mc_Rabbit_back_leg", { x: 42, y: 46, still: 0 }],
  foreleg: ["Mc_Rabbit_frontleg", { x: -11, y: 46, still: 0 }],
  ear: ["Mc_Rabbit_ear", { x: -18, y: -44, hangs: { most: 14 } }],
  mouth: ["Mc_Rabbit_lip", { x: -42, y: 7, still: 0 }],
  eye: ["Mc_Rabbit_eyescopy", head],
  farEye: ["Mc_Rabbit_eyes", head],
  face: ["Mc_Rabbit_face", { x: -38, y: -10, still: 0 }],
  farEar: ["Mc_Rabbit_ear", { x: -60, y: -44, skew: [0, 180], effects: far, hangs: { most: 14 } }],
  body: ["Mc_Rabbit_body", { x: 14, y: 34, still: 0 }],
  farHindLeg: ["Mc_Rabbit_back_leg", { x: 30, y: 44, still: 0, effects: far }],
  tail: ["Mc_Rabbit_teal", { x: 77, y: 34, follows: 0, once: true }],
  farForeleg: ["Mc_Rabbit_frontleg", { x: -37, y: 44, still: 0, effects: far }],
});

export type Rabbit = typeof sittingRabbit;
const neck: Point = [-30, 20];

/** Its head with the ears on it, turned on the neck and moved. */
export const headAt = (rabbit: Rabbit, move: Move) =>
  movedAsOne(rabbit.places("ear", "mouth", "eye", "farEye", "face", "farEar"), neck, move);
