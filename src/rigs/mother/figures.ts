import { shadow } from "../../kit/effects.ts";
import { figure } from "../../words/figure.ts";
import { laughingWith } from "../laughter.ts";
import { motherLeftReach, motherRightReach } from "./arms.ts";

const laughing = laughingWith([["mouthmcopy4sdfe"], ["mouthmcopy4jj"], ["mouthmcopy4ddfg"], ["mouthmcopy", 2]], {
  mom_eye_01copy: "momLaughsLeft",
  mom_eye_01: "momLaughsRight",
  mom_eye_01lookdowncopy2: "momLaughsDownLeft",
  mom_eye_01lookdowncopy: "momLaughsDownRight",
  mom_eye_01sideRcopy: "momLaughsAsideLeft",
  mom_eye_01sideR: "momLaughsAsideRight",
  Bmomeye_R: "momLaughs",
  Bmomeye_bottumkobbi: "momLaughsAtHim",
});

const left = motherLeftReach({ elbow: [-22, 37], wrist: [-19.4, 86.7] });
const right = motherRightReach({ elbow: [37, 38], wrist: [49.5, 81] });

/** Standing, her head turned a little to the viewer's right. Left and right are the viewer's. Floor y 248. */
export const standingMother = figure({
  mouth: ["mouthmcopy3", { x: 16.9, y: -30, scale: 0.52, turn: 4.9, still: 0 }],
  leftEye: ["mom_eye_01copy", { x: 16.6, y: -59, scale: 0.597, turn: 2.9, goesWith: laughing }],
  rightEye: ["mom_eye_01", { x: 16.6, y: -59, scale: 0.597, turn: 2.9, goesWith: laughing }],
  face: ["motherfacecopy", { x: 8.7, y: -16.9, scale: 0.569, turn: 1.4, pivot: [2.1, 63.9], still: 0 }],
  leftHand: ["mh2copyee", { x: -19.4, y: 86.7, scale: [0.649, 0.509], turn: 159.7, pivot: [0.4, 20], still: 0 }],
  leftForearm: ["mh1copy", left.leftForearm],
  leftArm: ["mh5", left.leftArm],
  body: ["mh7", { x: 10.8, y: 28.4, scale: 0.59 }],
  rightHand: ["hand_1", { x: 48.8, y: 80.8, scale: [0.623, 0.638], skew: [-17.5, -17.8], pivot: [3, -18], still: 0 }],
  rightForearm: ["mh1copy", right.rightForearm],
  rightArm: ["mh6", right.rightArm],
  hair: ["mom_hair_01", { x: 8.1, y: -3.7, scale: 0.569, turn: 1.4, pivot: [1.7, 87.2], still: 10 }],
  legs: ["momleg", { x: 13.2, y: 156.3 }],
});

const neck = { x: 8.7, y: -69.9 };
const hips = { x: 8, y: 22 };
const head = {
  eyes: ["Bmomeye_R", { ...neck, scale: 0.562, turn: -1.3, pivot: [15.7, 77.1], goesWith: laughing }],
  mouth: ["mouthmcopy3", { ...neck, scale: 0.52, turn: -0.6, pivot: [-13.5, 26.4], still: 0 }],
} as const;
const body = {
  face: ["motherfacecopy2", { ...neck, still: 0 }],
  body: ["mh7copy3", hips],
} as const;
const hair = ["hairback", { ...neck, scale: 0.569, turn: -4.1, pivot: [2.1, 64] }] as const;

/** Seated. The near arm is the one at the viewer's right; its hand lies in her lap, the far one on her knee. */
export const sittingMother = figure({
  nearHand: ["mh2copydfg", { x: 22, y: 23, scale: 0.6, turn: -112, pivot: [0.4, 20], still: 0 }],
  nearForearm: ["mh1copy", { x: 41, y: -18, scale: [0.65, 0.747], turn: -162.6, pivot: [-3.5, 29] }],
  nearArm: ["mh5", { x: 28.8, y: -49.7, scale: 0.616, skew: [30.2, 210.2], pivot: [24, -15] }],
  ...head,
  farHand: ["mh2copydfgdfg", { x: -40.5, y: 10.4, scale: 0.6, turn: 160, pivot: [0.4, 20], still: 3 }],
  farForearm: ["mh3copy", { x: -43.5, y: -27, scale: [1, 0.82], turn: -4.6 }],
  ...body,
  farArm: ["mh5", { x: -19.2, y: -50, scale: 0.606, turn: -4.7, pivot: [24, -15] }],
  hair,
  legs: ["Symbol35", hips],
});

/** Skin on skin: a soft edge lets one see her arm from afar. */
const onHim = { effects: [shadow("rgba(176, 84, 66, 0.6)", 0, 1.5, 3)] };

/** Seated with her son on her lap: his mouth comes to -12,3; her far arm lies round him, her near hand on his tummy. */
export const motherWithBrother = figure({
  nearHand: ["mh2copydfg", { x: 38, y: 15, scale: 0.6, turn: -84, pivot: [0.4, 20], still: 0, ...onHim }],
  nearForearm: ["mh1copy", { x: 45, y: -20, scale: [0.65, 0.587], turn: -178.1, pivot: [-3.5, 29], ...onHim }],
  nearArm: ["mh5", { x: 29.7, y: -49.9, scale: 0.61, skew: [24.1, 204.1], pivot: [24, -15] }],
  ...head,
  brother: ["bro_sidebabylaughingnewnappy", { x: 0.6, y: 17, scale: 0.7 }],
  farHand: ["mh2copysssssssssss", { x: 1, y: -24, scale: 0.6, turn: 112, pivot: [0.4, 20], still: 0 }],
  farForearm: ["mh3copy", { x: -45, y: -27, turn: -86 }],
  ...body,
  farArm: ["mh5", { x: -19.5, y: -49.9, scale: 0.621, turn: -3.2, pivot: [24, -15] }],
  hair,
  frontLeg: ["motherfleg", hips],
  backLeg: ["motherleg", hips],
});
