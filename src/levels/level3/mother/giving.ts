import { at, gone, type Layer, type Look, layer, to } from "../../../kit/definition.ts";
import type { Reach } from "../../../rigs/arms.ts";
import { motherLeftReach, motherRightReach } from "../../../rigs/mother/arms.ts";
import { standingMother } from "../../../rigs/mother/figures.ts";
import { movedAsOne, type Point, turnedPoint } from "../../../words/look.ts";
import { through } from "../../../words/sway.ts";

const hips: Point = [13, 90];
const body = standingMother.places("mouth", "leftEye", "rightEye", "face", "hair", "body");
const nearArm = standingMother.places("leftArm", "leftForearm", "leftHand");
const farArm = standingMother.places("rightArm", "rightForearm", "rightHand");

/** She leans over the tub, her hands round something: how far she leans, and where both wrists are. */
function leaning(turn: number, near: Reach, far: Reach) {
  const [[x, y], [farX, farY]] = [nearArm.leftArm, farArm.rightArm].map(({ x = 0, y = 0 }): Point => {
    const [leansX, leansY] = turnedPoint([x, y], hips, turn);
    return [leansX - x, leansY - y];
  });
  return {
    ...movedAsOne(body, hips, { turn }),
    ...motherLeftReach({ ...near, shoulder: [x, y] }),
    ...motherRightReach({ ...far, shoulder: [farX, farY] }),
  };
}

interface Giving {
  frames: number;
  /** What she empties, and how it is turned while it stands, and while it pours. */
  thing: string;
  stands: Look;
  tips: Look;
  /** The frame on which she begins to take it back, and that on which it stands in its place again. */
  until: number;
  away: number;
  /** Her eye at the viewer's left: it looks down at what she does. */
  eye: string;
  pours?: readonly Layer[];
}

const holding = leaning(2, { wrist: [44, 46], hand: 0 }, { elbow: [36, 36], wrist: [70, 38] });
const pouring = leaning(5, { wrist: [40, 34], hand: 0 }, { elbow: [44, 32], wrist: [66, 10] });

/** She leans over the tub and empties something into it. */
export const giving = ({ frames, thing, stands, tips, until, away, eye, pours = [] }: Giving) => ({
  frames,
  parts: {
    ...holding,
    mouth: { ...holding.mouth, shows: "mouthmcopy", still: 0 },
    leftHand: { ...holding.leftHand, shows: "mh2", still: 3 },
    leftEye: { ...holding.leftEye, shows: eye },
    rightEye: { ...holding.rightEye, shows: "mom_eye_01lookdowncopy" },
  },
  front: [
    layer(
      thing,
      { follows: 0, once: true, ...stands },
      to(9, tips, 0.5),
      at(until, {}),
      to(away - 1, stands),
      gone(away),
    ),
    ...pours,
  ],
  sway: through(
    [9, pouring, 0.5],
    [until, pouring],
    [away - 1, holding],
    [frames - 1, { ...body, ...nearArm, ...farArm }, 0.5],
  ),
});
