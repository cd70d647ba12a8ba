import { tint } from "../../../kit/effects.ts";
import { type Figure, figure } from "../../../words/figure.ts";
import { type Move, movedAsOne } from "../../../words/look.ts";

const far = [tint([0.94, 0.94, 0.94])];

/** The cat from the side, its head at the left, its face to the viewer. Neck -18,8; shoulder -3,34; hip 37,36; floor y 67. */
export const standingCat = figure({
  mouth: ["catlip", { x: -18, y: -1, still: 0 }],
  leftEye: ["cateye", { x: -18, y: -13 }],
  rightEye: ["cateyecopy", { x: -18, y: -13 }],
  face: ["catface", { x: -18, y: 8 }],
  frontLeg: ["catlegstand", { x: -3, y: 34 }],
  hindLeg: ["catbackleg", { x: 37, y: 36 }],
  body: ["catbodystand", { x: 37, y: 36 }],
  farFrontLeg: ["catlegstand", { x: -18, y: 32, effects: far }],
  farHindLeg: ["catbackleg", { x: 24, y: 34, effects: far }],
  tail: ["cattealstan", { x: 42, y: 34, hangs: { most: 12 } }],
});

type Cat = typeof standingCat extends Figure<infer Slot> ? Figure<Slot> : never;

/** Its head, turned on the neck and moved. */
export function headAt(cat: Cat, move: Move) {
  const head = cat.places("mouth", "leftEye", "rightEye", "face");
  return movedAsOne(head, [head.face.x ?? 0, head.face.y ?? 0], move);
}

/** On its hind legs, its front paws on the rim of the tub, its mouth over the milk. */
export const leaningCat = standingCat.with({
  ...headAt(standingCat, { turn: 10, right: -60, up: 42 }),
  body: { x: -3, y: 38, turn: 30, scale: [1.34, 1] },
  frontLeg: { shows: "catleg1", x: -54, y: -10, turn: 48 },
  farFrontLeg: { shows: "catleg1", x: -70, y: -10, turn: 40 },
  hindLeg: { x: -1, y: 36 },
  farHindLeg: { x: -15, y: 34 },
  tail: { x: 5, y: 38, turn: 10 },
});

const { mouth, ...head } = headAt(standingCat, { turn: -5, right: 10, up: 36 });

/** Sitting up, its paws on its cheeks. */
export const frightenedCat = standingCat.with({
  ...head,
  mouth: { ...mouth, still: 3 },
  leftEye: { ...head.leftEye, shows: "cateyetense" },
  rightEye: { ...head.rightEye, shows: "cateyetensecopy2" },
  body: { x: 8, y: 38, turn: 50, scale: [1.12, 1.04] },
  frontLeg: { shows: "catleg1", x: 14, y: 2, skew: [-123, 57] },
  farFrontLeg: { shows: "catleg1", x: -27, y: 4, turn: 123 },
  hindLeg: { x: 10, y: 36 },
  farHindLeg: { x: -4, y: 34 },
  tail: { shows: "cattealstancopy", still: 1, x: 18, y: 42, turn: 12 },
});
