import { figure } from "../../../words/figure.ts";
import { type Leg, legOf } from "./in-shoes.ts";

const left: Leg = {
  hip: [-22.5, 149],
  knee: [-25, 196],
  ankle: [-31.5, 234],
  thigh: { joint: [0, -22], end: [-1.5, 24], across: 1.04 },
  shin: { joint: [-0.4, -20], end: [-7, 20], across: 1.2 },
  foot: { scale: 1.36, turn: 0 },
};
const right: Leg = {
  hip: [22.5, 149],
  knee: [25, 196],
  ankle: [31.5, 234],
  thigh: { joint: [0, -22], end: [1.5, 24], across: 1.04 },
  shin: { joint: [0.4, -20], end: [7, 20], across: 1.2 },
  foot: { scale: 1.36, skew: [0, 180] },
};

/** Her bare legs, bent as told. */
export const leftBareStep = legOf(left, "leftThigh", "leftShin", "leftFoot");
export const rightBareStep = legOf(right, "rightThigh", "rightShin", "rightFoot");

const [leftLeg, rightLeg] = [leftBareStep(), rightBareStep()];

/** They look as in her other poses, and can bend. */
export const bareLegs = figure({
  rightFoot: ["B_leg3", { ...rightLeg.rightFoot, still: 0 }],
  rightShin: ["leg4", rightLeg.rightShin],
  rightThigh: ["leg3", rightLeg.rightThigh],
  leftFoot: ["B_leg3", { ...leftLeg.leftFoot, still: 0 }],
  leftShin: ["leg2", leftLeg.leftShin],
  leftThigh: ["leg1", leftLeg.leftThigh],
});
