import { layer } from "../../../kit/definition.ts";
import { fatherWithBrother } from "../../../rigs/father.ts";
import { figure } from "../../../words/figure.ts";
import { steps } from "../../../words/walk.ts";

/** His legs as he walks. */
export const dadSteps = steps(
  [layer("dadLegOnItsOwn", { pivot: [17, 50], skew: [0, 180] }), layer("dadLegOnItsOwn", { pivot: [17, 50] })],
  [
    [-45, 50],
    [17, 50],
  ],
  340,
);
const legs = { shows: "dadSteps", x: 0, y: 0, follows: 0 } as const;

/** He walks with crying Kobbi in his arms. */
export const dadwalkskobbi = fatherWithBrother.pose({ frames: 12, parts: { legs } });

const { leftEye, rightEye, mouth, face, body } = fatherWithBrother.slots;
const shoulder = { x: 64, y: -142, pivot: [64, -142] } as const;
const walking = figure({
  mouth,
  leftEye,
  rightEye,
  face,
  leftSleeve: ["dadArmOnItsOwn", { ...shoulder, x: -92, skew: [0, 180] }],
  rightSleeve: ["dadArmOnItsOwn", shoulder],
  body,
  legs: ["dadSteps", { follows: 0 }],
});

/** He walks alone, his arms swinging. */
export const dadwalks = walking.pose({
  frames: 12,
  sway: [
    { there: 3, back: 6, moves: { leftSleeve: { turn: 5 }, rightSleeve: { turn: 5 } } },
    { from: 6, there: 9, back: 11, moves: { leftSleeve: { turn: -5 }, rightSleeve: { turn: -5 } } },
  ],
});
