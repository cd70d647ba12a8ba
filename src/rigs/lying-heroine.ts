import type { Look } from "../kit/definition.ts";
import { figure } from "../words/figure.ts";
import { skewOf } from "../words/look.ts";
import { leftReach } from "./arms.ts";
import { seatedHeroine } from "./heroine.ts";

/** On the massage bed Pemmi is told in the measure of the standing figure, but smaller and lower. */
const onBed = { x: 8, y: 50, scale: 0.7455 };

/** Her limbs are drawn as large as she lies there. */
const limb = (x: number, y: number, look: Look = {}): Look => {
  const [wide, long] = (look.scale ?? [1, 1]) as [number, number];
  const { scale } = onBed;
  return { ...look, x: (x - onBed.x) / scale, y: (y - onBed.y) / scale, scale: [wide / scale, long / scale] };
};

/** How the same part stands on her other side. */
function opposite(look: Look): Look {
  const [horizontal, vertical] = skewOf(look);
  const { turn: _, ...rest } = look;
  return { ...rest, x: -(look.x ?? 0), skew: [-horizontal, 180 - vertical] };
}

const { eyes, mouth, face, nappy, torso } = seatedHeroine.slots;
const head = {
  eyes,
  mouth: ["Babymouth01", { ...mouth[1], still: 1 }],
  face: ["Babyface1copy", face[1]],
} as const;

const { leftHand: hand, leftForearm: forearm, leftArm: arm } = leftReach({ elbow: [-66, 70], wrist: [-74, 113] });
const thigh = limb(-10, 160, { turn: 12.7, scale: [1, 0.8], still: 0 });
const shin = limb(-15.9, 184.2, { turn: 7, scale: [1, 0.8], still: 0 });
const foot = limb(-19.6, 208, { turn: 6, still: 0 });

/** On her back with her legs stretched, her face to us. */
export const lyingHeroine = figure(
  {
    leftHand: ["c_fingercopyddd", { ...hand, still: 0 }],
    ...head,
    leftForearm: ["handcopy", { ...forearm, still: 0 }],
    nappy,
    torso: ["c_body", torso[1]],
    rightHand: ["c_fingercopyddd", { ...opposite(hand), still: 0 }],
    rightForearm: ["handcopy", { ...opposite(forearm), still: 0 }],
    rightArm: ["babyhand02a", opposite(arm)],
    leftArm: ["babyhand02a", arm],
    leftFoot: ["B_leg3", foot],
    rightFoot: ["B_leg3", opposite(foot)],
    rightShin: ["B_leg2copy", opposite(shin)],
    rightThigh: ["B_leg1copy", opposite(thigh)],
    leftShin: ["B_leg2copy", shin],
    leftThigh: ["B_leg1copy", thigh],
  },
  onBed,
);

/** The same with her knees drawn up and her soles to us, to be massaged. */
export const legsUpHeroine = figure(
  {
    ...head,
    nappy,
    leftLeg: ["Babylegup", limb(-23.6, 176.6)],
    rightLeg: ["Babylegup", limb(37.5, 176.6, { skew: [0, 180] })],
    torso: ["c_bodycopy", torso[1]],
    leftHand: ["BabyHandmassge", limb(-43.2, 117.5)],
    rightHand: ["BabyHandmassge", limb(55.9, 115.4, { skew: [0, 180] })],
  },
  onBed,
);

/** One of her drawn-up legs: 0,0 is the ankle. */
export const drawnUpLeg = figure({
  foot: ["B_leg3copy", {}],
  shin: ["B_leg2copy", { x: -15.4, y: -24.6, turn: -32, scale: [1, 0.907] }],
  thigh: ["bbythai", { x: 11.6, y: -16.6, turn: 106.5 }],
});

const spread = leftReach({ elbow: [-75, 57], wrist: [-99, 92] });

/** One of her arms, spread out beside her knee: the massage takes it as one piece. */
export const restingArm = figure(
  {
    hand: ["c_fingercopyddd", { ...spread.leftHand, still: 0 }],
    forearm: ["handcopy", { ...spread.leftForearm, still: 0 }],
    arm: ["babyhand02a", spread.leftArm],
  },
  { x: onBed.x + 43.2, y: onBed.y - 117.5, scale: onBed.scale },
);

/** The middle of her back, and of what lies beside it. */
const spine = -5;
const beside = (x: number, y: number, look: Look): Look => ({ ...look, x: spine + x, y });
const across = (look: Look): Look => {
  const { x = 0 } = look;
  const there = opposite({ ...look, x: x - spine });
  return { ...there, x: spine + (there.x ?? 0) };
};

const upperArm = beside(-34, 98, { turn: 72 });
const lowerArm = beside(-70, 109, { turn: 148, scale: 0.9, pivot: [-0.1, -26.7], still: 1 });
const palm = beside(-93, 76, { skew: [148, 328], scale: 0.9, pivot: [6.2, -14.3], still: 1 });
const calf = beside(-20, 188, { turn: 4, scale: [1, 0.8], still: 2 });
const sole = beside(-24, 236, { turn: 152 });

/** On her tummy, her back to us, her hands beside her head. */
export const backHeroine = figure({
  hair: ["hair0001", { x: spine, y: 76 }],
  rightArm: ["handback2", across(upperArm)],
  leftArm: ["handback", upperArm],
  nappy: ["nappyback", { x: spine, y: 180, still: 0 }],
  back: ["babybackbody", { x: spine, y: 76 }],
  head: ["babyface", { x: spine, y: 76 }],
  leftForearm: ["b_hand2", lowerArm],
  leftHand: ["b_finger", palm],
  rightHand: ["b_finger", across(palm)],
  rightForearm: ["b_hand2", across(lowerArm)],
  leftLeg: ["B_leg1", calf],
  rightLeg: ["B_leg1", across(calf)],
  leftFoot: ["babylageback", sole],
  rightFoot: ["babylageback", across(sole)],
});
