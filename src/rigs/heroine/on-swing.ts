import { figure } from "../../words/figure.ts";
import { type Move, turnedAbout } from "../../words/look.ts";
import { laughingWith } from "../laughter.ts";

/** What is drawn in the figure's own coordinates leans with her. */
export const leaning = { turn: -15 } as const;

const laughing = laughingWith([["leaps34copysssssss"], ["leaps34copyddddddddddd"]], {
  Eyebkink001: "swingLaughsLeft",
  Eyeblink002: "swingLaughsRight",
  Eyebkinkwatch: "swingLaughsAtAllLeft",
  Eyeblinkwacth1: "swingLaughsAtAllRight",
});

/**
 * Pemmi on the swing, turned to the left, leaning by 15 degrees; the scene turns her back.
 * The hand at the viewer's right rests on her lap, the far one holds the rope.
 */
export const swingHeroine = figure({
  leftEye: [
    "Eyebkink001",
    { x: -54.6, y: -32.6, scale: [1.18, 1.387], turn: -15, pivot: [-28.7, 8.4], goesWith: laughing },
  ],
  rightEye: [
    "Eyeblink002",
    { x: -2.2, y: -46.6, scale: [1.357, 1.387], skew: [-15, 165], pivot: [-28.7, 8.4], goesWith: laughing },
  ],
  hair: ["bhair03", leaning],
  mouth: ["leaps34copydddd", { x: -16.9, y: 2.5, turn: -15, still: 0 }],
  face: ["baby_face", leaning],
  nearHand: ["bpawcopy00000000", { x: 51.9, y: 101, scale: 1.15, skew: [33, 213], pivot: [-2.4, -12.3], still: 0 }],
  nearForearm: ["bhand1copyddddddddd", { x: 75.3, y: 63.7, scale: 1.13, turn: 36, pivot: [1.5, -24], still: 0 }],
  nearArm: ["barm", { x: 47.1, y: 28.8, scale: 1.15, turn: -39, pivot: [0, -21], still: 4 }],
  dressTop: ["Baby34Dresstop", leaning],
  body: ["bclbodycopy", leaning],
  farHand: ["bpawcopygggggggggggg", { x: -85.2, y: 45.1, scale: 1.2, turn: 205, pivot: [-6.3, -6.5], still: 0 }],
  farForearm: ["bhand1copyddddddddd", { x: -50.5, y: 76.7, scale: 1.13, turn: 136.6, pivot: [1.5, -24], still: 0 }],
  farArm: ["barm", { x: -17.7, y: 46.1, scale: 1.15, turn: 47, pivot: [0, -21], still: 4 }],
  legs: ["pemmilegs", leaning],
  dressBand: ["Baby34Dresstopcopy", leaning],
});

const neck = [6.5, 24.1] as const;
export const head = ["leftEye", "rightEye", "hair", "mouth", "face"] as const;

/** Her head turns on its neck, and may move with the body: the moves of its parts, for a sway. */
export function nod(turn: number, body: Move = {}) {
  const moves = head.map((part) => [part, turnedAbout(neck, swingHeroine.slots[part][1], { ...body, turn })]);
  return Object.fromEntries(moves) as Record<(typeof head)[number], Move>;
}
