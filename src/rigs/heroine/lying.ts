import type { Look } from "../../kit/definition.ts";
import { figure } from "../../words/figure.ts";
import { moved, skewOf, turnedAbout } from "../../words/look.ts";
import { leftReach, rightReach } from "./arms.ts";
import { seatedHeroine } from "./figures.ts";
import { fist } from "./holding.ts";

/** On the massage bed Pemmi is told in the measure of the standing figure, but smaller and lower. */
const onBed = { x: 8, y: 50, scale: 0.7455 };

/** Her limbs are drawn as large as she lies there. */
const limb = (x: number, y: number, look: Look = {}): Look => {
  const [wide, long] = (look.scale ?? [1, 1]) as [number, number];
  const { scale } = onBed;
  return { ...look, x: (x - onBed.x) / scale, y: (y - onBed.y) / scale, scale: [wide / scale, long / scale] };
};

/** How the same part stands on her other side. */
export function across({ x = 0, ...look }: Look, middle = 0): Look {
  const [horizontal, vertical] = skewOf(look);
  const { turn: _, ...rest } = look;
  return { ...rest, x: 2 * middle - x, skew: [-horizontal, 180 - vertical] };
}

const { eyes, mouth, face, suit, torso } = seatedHeroine.slots;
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
    suit,
    torso: ["c_body", torso[1]],
    rightHand: ["c_fingercopyddd", { ...across(hand), still: 0 }],
    rightForearm: ["handcopy", { ...across(forearm), still: 0 }],
    rightArm: ["babyhand02a", across(arm)],
    leftArm: ["babyhand02a", arm],
    leftFoot: ["B_leg3", foot],
    rightFoot: ["B_leg3", across(foot)],
    rightShin: ["B_leg2copy", across(shin)],
    rightThigh: ["B_leg1copy", across(thigh)],
    leftShin: ["B_leg2copy", shin],
    leftThigh: ["B_leg1copy", thigh],
  },
  onBed,
);

const joints = { left: { hip: [-24, 148], knee: [-32, 180] }, right: { hip: [24, 148], knee: [32, 180] } } as const;

/** One of her stretched legs, turned at the hip and bent at the knee: for a sway. */
export function kicked(side: "left" | "right", turn: number, bend: number) {
  const { hip, knee } = joints[side];
  const turned = (part: "Thigh" | "Shin" | "Foot", knees = 0) => {
    const [, look] = lyingHeroine.slots[`${side}${part}`];
    const bent = { ...look, ...moved(look, turnedAbout(knee, look, { turn: knees })) };
    return moved(bent, turnedAbout(hip, bent, { turn }));
  };
  return {
    [`${side}Thigh`]: turned("Thigh"),
    [`${side}Shin`]: turned("Shin", bend),
    [`${side}Foot`]: turned("Foot", bend),
  };
}

/** The same with her knees drawn up and her soles to us, to be massaged. */
export const legsUpHeroine = figure(
  {
    ...head,
    suit,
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

const ankle = limb(-23.6, 176.6);
const calf = limb(-39, 152.1, { turn: -32, scale: [1, 0.907] });
const lap = limb(-12, 160, { turn: 106.5 });
const gleam = limb(-33, 166, { turn: -20, scale: [0.8, 0.7] });
const flungUp = {
  ...leftReach({ elbow: [-77, 42], wrist: [-107, 14] }),
  ...rightReach({ elbow: [78, 46], wrist: [106, 16] }),
};
/** The same with oil on her legs and her arms flung up, to giggle and wriggle. */
export const gigglingHeroine = figure(
  {
    leftHand: ["c_finger", { ...flungUp.leftHand, ...fist }],
    leftForearm: ["hand", { ...flungUp.leftForearm, still: 4 }],
    ...head,
    rightHand: ["c_finger", { ...flungUp.rightHand, ...fist }],
    rightForearm: ["hand", { ...flungUp.rightForearm, still: 4 }],
    rightGleam: ["oilp", across(gleam)],
    rightFoot: ["B_leg3copy", across(ankle)],
    rightShin: ["B_leg2copy", across(calf)],
    suit,
    rightThigh: ["bbythai", across(lap)],
    leftGleam: ["oilp", gleam],
    leftFoot: ["B_leg3copy", ankle],
    leftShin: ["B_leg2copy", calf],
    leftThigh: ["bbythai", lap],
    torso: ["c_bodycopy", torso[1]],
    rightArm: ["Babyhand01a", flungUp.rightArm],
    leftArm: ["babyhand02a", flungUp.leftArm],
  },
  onBed,
);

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

/** The middle of her back. */
const spine = -5;
const upperArm: Look = { x: -39, y: 98, turn: 72 };
const lowerArm: Look = { x: -75, y: 109, turn: 148, scale: 0.9, pivot: [-0.1, -26.7], still: 1 };
const palm: Look = { x: -98, y: 76, skew: [148, 328], scale: 0.9, pivot: [6.2, -14.3], still: 1 };
const leg: Look = { x: -25, y: 188, turn: 4, scale: [1, 0.8], still: 2 };
const sole: Look = { x: -29, y: 236, turn: 152 };

/** On her tummy, her back to us, her hands beside her head. */
export const backHeroine = figure({
  hair: ["hair0001", { x: spine, y: 76 }],
  rightArm: ["handback2", across(upperArm, spine)],
  leftArm: ["handback", upperArm],
  suit: ["nappyback", { x: spine, y: 180, still: 0 }],
  back: ["babybackbody", { x: spine, y: 76 }],
  head: ["babyface", { x: spine, y: 76 }],
  leftForearm: ["b_hand2", lowerArm],
  leftHand: ["b_finger", palm],
  rightHand: ["b_finger", across(palm, spine)],
  rightForearm: ["b_hand2", across(lowerArm, spine)],
  leftLeg: ["B_leg1", leg],
  rightLeg: ["B_leg1", across(leg, spine)],
  leftFoot: ["babylageback", sole],
  rightFoot: ["babylageback", across(sole, spine)],
});
