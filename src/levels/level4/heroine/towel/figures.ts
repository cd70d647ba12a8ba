import type { Reach } from "../../../../rigs/arms.ts";
import { robedLeftReach, robedRightReach } from "../../../../rigs/heroine/arms.ts";
import { robedHeroine } from "../../../../rigs/heroine/figures.ts";
import { figure } from "../../../../words/figure.ts";
import { movedAsOne } from "../../../../words/look.ts";

/** After her bath, in her towel with its hood up. What she holds is before her face. */
export const hooded = robedHeroine.first("rightHand", "leftHand", "rightForearm", "leftForearm").with({
  mouth: { shows: "Babymouth01", still: 1 },
  rightHand: "c_finger",
  leftHand: "c_finger",
});

/** Her head tilts on its neck, with the hood. */
export const hoodedHeadAt = (turn: number) =>
  movedAsOne(hooded.places("eyes", "mouth", "face", "hood"), [0, 25], { turn });

/** Without the hood: her hair falls loose over her back. */
export const looseHaired = hooded.with({
  face: { shows: "Babyface1copy", still: 0 },
  hood: { shows: "Babyface1copy4", x: 0, y: -81.5, scale: 0.966, still: 6 },
});

/** Her hair is combed. */
export const combed = looseHaired.with({ face: { shows: "Babyface1copy8", still: 0 } });

/** Her doll sits on her arm: bare, in its dress, and with its cap on. */
export const withDoll = combed
  .first("rightHand", { doll: ["doll111", { x: 33, y: 83, scale: 0.36, turn: 14 }] })
  .with(robedRightReach({ elbow: [72, 78], wrist: [40, 114], hand: -20 }));

/** Both hands closed round something. */
export function fists(right: Reach, left: Reach) {
  const [rightArm, leftArm] = [robedRightReach(right), robedLeftReach(left)];
  const fist = { shows: "c_finger", still: 12 } as const;
  return {
    ...rightArm,
    ...leftArm,
    rightHand: { ...rightArm.rightHand, ...fist },
    leftHand: { ...leftArm.leftHand, ...fist },
  };
}

const handle = { y: 124, scale: 0.765 } as const;
const withHandles = hooded.first("rightHand", "leftHand", {
  rightHandle: ["skipingdanda", { ...handle, x: 72 }],
  leftHandle: ["skipingdanda", { ...handle, x: -72, turn: 180 }],
});

/** Her skipping rope in both hands; it hangs down behind her. */
export const withRope = figure({ ...withHandles.slots, rope: ["Tween4", {}] }).with(
  fists({ elbow: [66, 72], wrist: [66, 112] }, { elbow: [-66, 72], wrist: [-66, 112] }),
);
