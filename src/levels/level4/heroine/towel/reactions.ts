import { robedLeftReach, robedRightReach } from "../../../../rigs/heroine/arms.ts";
import { laughing } from "../../../../rigs/heroine/moves.ts";
import { type Limb, limb } from "../../../../words/limb.ts";
import type { Point } from "../../../../words/look.ts";
import { hooded } from "./figures.ts";

/** Her flat hand with its forearm, from the elbow to the fingertips. */
const flatHand: Limb = { joint: [0, 0], end: [2.5, 72], across: 1 };

/** Both flat hands before her chest, their fingertips so far from its middle. */
function hands(apart: number, up: number) {
  const [elbow, tip]: Point[] = [
    [60, 76 - up],
    [apart, 40 - up],
  ];
  const mirror = ([x, y]: Point): Point => [-x, y];
  const right = limb({ ...flatHand, mirrored: true, rest: 120 }, elbow, tip);
  const left = limb({ ...flatHand, rest: -120 }, mirror(elbow), mirror(tip));
  const { rightArm } = robedRightReach({ elbow, wrist: tip });
  const { leftArm } = robedLeftReach({ elbow: mirror(elbow), wrist: mirror(tip) });
  return { rightForearm: right, leftForearm: left, rightArm, leftArm };
}
const open = hands(30, 0);

/** She claps for the rabbit, which jumps. */
export const Babyclapinglookbunny = hooded.pose({
  frames: 11,
  parts: {
    ...open,
    rightForearm: { ...open.rightForearm, shows: "Lhandbabycopy" },
    leftForearm: { ...open.leftForearm, shows: "rhandbabycopy" },
    rightHand: null,
    leftHand: null,
    eyes: "Eyefrontblink2copy",
    mouth: { shows: "Babymouth01", still: 7 },
  },
  sway: [
    { there: 5, back: 10, parts: hands(2, 2) },
    {
      there: 5,
      back: 10,
      moves: {
        eyes: laughing.moves.eyes,
        mouth: laughing.moves.mouth,
        face: laughing.moves.face,
        hood: laughing.moves.face,
        torso: laughing.moves.torso,
        dress: laughing.moves.dress,
      },
    },
  ],
});
