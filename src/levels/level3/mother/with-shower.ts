import { type Layer, type Look, layer, type ShapeDefinition, shape, to } from "../../../kit/definition.ts";
import { motherRightReach } from "../../../rigs/mother/arms.ts";
import { standingMother } from "../../../rigs/mother/figures.ts";
import { nods } from "../../../rigs/mother/moves.ts";
import type { Point } from "../../../words/look.ts";

/** Where her hand is in a part of the swing, from 0 to 1. */
export type Swing = (part: number) => Point;

const handle = shape(
  { d: "M-2 4C9 -10 20 -30 25 -50", stroke: "#f4487f", width: 9 },
  { d: "M6 -10C14 -21 20 -32 23 -42", stroke: "#ffb3cf", width: 2 },
);

/** Where the hose comes out of the wall beside her. */
const holder = "74 -44";

/** The hose hangs from her hand to the wall. */
export function hose([x, y]: Point): ShapeDefinition {
  const low = Math.max(20, y + 90);
  const d = `M${x} ${y - 6}C${x} ${y + 56} 76 ${low} ${holder}`;
  return shape({ d, stroke: "#8fabc7", width: 5 }, { d, stroke: "#e3eef8", width: 2.5 });
}

/** She holds the hand shower over Pemmi and swings it there by the told frame, and back by the last. */
export function showering(handAt: Swing, there: number, back: number) {
  const holding = (part: number) => {
    const arm = motherRightReach({ wrist: handAt(part) });
    const turn = 14 + 12 * part;
    return { ...arm, rightHand: { ...arm.rightHand, pivot: [0.4, 20], skew: [turn, turn] } as const };
  };
  const swung = (thing: Parameters<typeof layer>[0], right: number, up: number, look: Look = {}): Layer => {
    const at = (part: number) => ({ x: handAt(part)[0] + right, y: handAt(part)[1] - up });
    return layer(thing, { ...look, ...at(0) }, to(there, at(1)), to(back, at(0)));
  };
  const raised = holding(0);
  return {
    shower: swung("handsh", 46, 34, { skew: [0, 180] }),
    before: { rightArm: [swung(handle, 0, 0)] },
    parts: {
      ...raised,
      mouth: { shows: "mouthmcopy", still: 2 },
      leftEye: "mom_eye_01lookdowncopy9",
      rightEye: "mom_eye_01lookdowncopy",
      leftHand: { ...standingMother.places("leftHand").leftHand, shows: "mh2", still: 3 },
      rightHand: { ...raised.rightHand, shows: "mh2", still: 13 },
    },
    sway: [
      { there, back, parts: nods({ turn: 4 }) },
      { there, back, parts: holding(1) },
    ],
  };
}
