import type { Look } from "../kit/definition.ts";
import { type Limb, limb } from "../words/limb.ts";
import { type Point, skewOf, turnedPoint } from "../words/look.ts";

/** The joints of an arm, in the figure's coordinates. */
export interface Reach {
  /** Nothing: where it comes to lie of itself, outside and below. */
  elbow?: Point;
  wrist: Point;
  /** How far the hand is turned against the forearm. */
  hand?: number;
  /** How far the shoulder has moved with the body. */
  shoulder?: Point;
  /** About how the forearm is turned before, so that the hand turns on from there the short way. */
  after?: number;
}

interface Arm {
  shoulder: Point;
  upper: Limb;
  fore: Limb;
  wrist: Point;
  /** How the hand is turned while the forearm hangs unturned; the second number 180 more if it is mirrored. */
  hand: Point;
  handScale?: number;
}

/** Bends an arm so that its joints lie on the points: the looks of upper arm, forearm and hand. */
function bend(arm: Arm, { wrist, hand = 0, after, shoulder: [right, down] = [0, 0], ...told }: Reach): Look[] {
  const shoulder: Point = [arm.shoulder[0] + right, arm.shoulder[1] + down];
  const elbow = told.elbow ?? elbowBetween(shoulder, wrist, arm);
  const upper = limb(arm.upper, shoulder, elbow);
  const fore = limb({ ...arm.fore, rest: after ?? arm.fore.rest }, elbow, wrist);
  const [turned] = skewOf(fore);
  const skew: Point = [arm.hand[0] + turned + hand, arm.hand[1] + turned + hand];
  const [x, y] = wrist;
  return [upper, fore, { x, y, skew, pivot: arm.wrist, scale: arm.handScale ?? 1 }];
}

const lengthOf = ({ joint, end, usual = 1 }: Limb) => usual * Math.hypot(end[0] - joint[0], end[1] - joint[1]);

/** Where both pieces meet at their own lengths: of the two points the one further out and down. */
function elbowBetween([x, y]: Point, [goalX, goalY]: Point, { upper, fore, shoulder }: Arm): Point {
  const [long, other] = [lengthOf(upper), lengthOf(fore)];
  const [right, down] = [goalX - x, goalY - y];
  const way = Math.hypot(right, down) || 1;
  const along = Math.min(long, (way ** 2 + long ** 2 - other ** 2) / (2 * way)) / way;
  const aside = Math.sqrt(Math.max(0, long ** 2 - (along * way) ** 2)) / way;
  const out = Math.sign(shoulder[0]);
  const side = -down * out + right > 0 ? aside : -aside;
  return [x + right * along - down * side, y + down * along + right * side];
}

/** The looks of a bent arm by the names that its figure has for upper arm, forearm and hand. */
const armOf =
  <Slot extends string>(arm: Arm, ...slots: readonly [Slot, Slot, Slot]) =>
  (reach: Reach) => {
    const looks = bend(arm, reach);
    return Object.fromEntries(slots.map((slot, piece) => [slot, looks[piece]])) as Record<Slot, Look>;
  };

const heroineLeft: Arm = {
  shoulder: [-43, 40],
  upper: { joint: [4.7, -16], end: [-6.7, 20.3], across: 1, usual: 1.2, rest: 16 },
  fore: { joint: [-0.1, -26.7], end: [6.7, 17.5], across: 1 },
  wrist: [6.2, -14.3],
  hand: [-14.1, 165.9],
};
const heroineRight: Arm = {
  shoulder: [41, 40],
  upper: { joint: [-4.5, -20.5], end: [4.6, 16.4], across: 1, usual: 1.2, rest: -20 },
  fore: { joint: [-0.1, -26.7], end: [6.3, 14.6], across: 1, mirrored: true },
  wrist: [6.3, -14.2],
  hand: [0, 0],
};

/**
 * Pemmi's arm at the viewer's left, bent so that its joints lie on the points: three looks for a pose or a sway.
 * At rest the elbow is on -64,72 and the wrist on -57,118; an upper arm is 38 to 46 long, a forearm 47.
 */
export const leftReach = armOf(heroineLeft, "leftArm", "leftForearm", "leftHand");

/** The same for her arm at the viewer's right: at rest the elbow is on 62,72 and the wrist on 55,113. */
export const rightReach = armOf(heroineRight, "rightArm", "rightForearm", "rightHand");

const sleeve: Limb = { joint: [0, 0], end: [0, 44], across: 1 };
const cuff: Limb = { joint: [0, 0], end: [6.9, 46.5], across: 1 };
const robedLeft: Arm = {
  ...heroineLeft,
  shoulder: [-36, 34],
  upper: { ...sleeve, mirrored: true, rest: 35 },
  fore: cuff,
};
const robedRight: Arm = {
  ...heroineRight,
  shoulder: [37, 36],
  upper: { ...sleeve, rest: -35 },
  fore: { ...cuff, mirrored: true },
};

/** The same in the sleeves of her robe: elbows on -61,70 and 62,72 at rest, wrists as always. */
export const robedLeftReach = armOf(robedLeft, "leftArm", "leftForearm", "leftHand");
export const robedRightReach = armOf(robedRight, "rightArm", "rightForearm", "rightHand");

const motherUpper: Limb = { joint: [24, -15], end: [-19, 19.5], usual: 0.62 };
const motherFore: Limb = { joint: [-3.5, 29], end: [5.5, -31], across: 0.65, usual: 0.7 };
const motherNear: Arm = {
  shoulder: [29, -50],
  upper: { ...motherUpper, mirrored: true, rest: 30.2 },
  fore: { ...motherFore, rest: -162.6 },
  wrist: [0.4, 20],
  hand: [8, 8],
  handScale: 0.6,
};
const motherFar: Arm = {
  shoulder: [-19, -50],
  upper: { ...motherUpper, rest: -4.7 },
  fore: { joint: [0, 0], end: [0, 46], across: 1, usual: 0.9 },
  wrist: [0.4, 20],
  hand: [180, 180],
  handScale: 0.6,
};

/** The sitting mother's near arm: elbow on 41,-18 and wrist on 22,23 at rest. Her hand goes on in line with the forearm. */
export const nearReach = armOf(motherNear, "nearArm", "nearForearm", "nearHand");

/** Her far arm: elbow on -43.5,-27 and wrist on -40.5,10.4 at rest. */
export const farReach = armOf(motherFar, "farArm", "farForearm", "farHand");

const motherLeft: Arm = {
  shoulder: [-14, 4],
  upper: { ...motherUpper, rest: -40.7 },
  fore: { ...motherFore, rest: 170 },
  wrist: [0.4, 20],
  hand: [8, 8],
  handScale: 0.6,
};
const motherRight: Arm = {
  shoulder: [28, 6],
  upper: { joint: [-14, -14], end: [23.5, 21], usual: 0.62, rest: 33 },
  fore: { ...motherFore, rest: 150 },
  wrist: [3, -18],
  hand: [-160, -160],
  handScale: 0.63,
};

/**
 * The standing mother's arm at the viewer's left: elbow on -23,37 and wrist on -19,87 at rest; either piece is about 43
 * long. Her hand is one of `mh2`.
 */
export const motherLeftReach = armOf(motherLeft, "leftArm", "leftForearm", "leftHand");

/** The same for her arm at the viewer's right: elbow on 37,37 and wrist on 52,78 at rest. Its hand is one of `hand_1`. */
export const motherRightReach = armOf(motherRight, "rightArm", "rightForearm", "rightHand");

/** The middle of her hand, where a thing lies that she holds: so far from the wrist, and turned so far against the hand. */
export function inHand(hand: Look, { along = 14, turn = 0 } = {}): Look {
  const { x = 0, y = 0 } = hand;
  const [turned] = skewOf(hand);
  const [middleX, middleY] = turnedPoint([x, y - along], [x, y], turned);
  return { x: middleX, y: middleY, turn: turned + turn };
}

const brotherNear: Arm = {
  shoulder: [5, 10],
  upper: { joint: [-10, -0.3], end: [13.7, -0.3], usual: 0.87, rest: 29.1 },
  fore: { joint: [0.2, 18.1], end: [0.2, -16], usual: 0.7, rest: -33.7 },
  wrist: [1.4, -15.6],
  hand: [188.7, 188.7],
  handScale: 0.6,
};
const brotherFar: Arm = {
  shoulder: [12, -34],
  upper: { joint: [-2.5, 10.7], end: [-2.5, -11.8], rest: 45 },
  fore: { joint: [-0.7, 14.6], end: [-0.7, -12], usual: 0.77, rest: -37.6 },
  wrist: [1.4, -15.6],
  hand: [187.6, 187.6],
  handScale: 0.6,
};

/** Kobbi's near arm: elbow on 23,20 and wrist on 13,5 at rest. */
export const nearPaw = armOf(brotherNear, "nearArm", "nearHand", "nearPalm");

/** His far arm: elbow on 28,-50 and wrist on 18,-63 at rest. */
export const farPaw = armOf(brotherFar, "farArm", "farHand", "farPalm");

const swingArm = {
  upper: { joint: [0, -21], end: [0, 18], usual: 1.15 },
  fore: { joint: [1.5, -24], end: [4.1, 14.9], usual: 1.13 },
} as const;
const swingNear: Arm = {
  shoulder: [47.1, 28.8],
  upper: { ...swingArm.upper, rest: -39 },
  fore: { ...swingArm.fore, rest: 36 },
  wrist: [-2.4, -12.3],
  hand: [-3, 177],
  handScale: 1.15,
};
const swingFar: Arm = {
  shoulder: [-17.7, 46.1],
  upper: { ...swingArm.upper, rest: 47 },
  fore: { ...swingArm.fore, rest: 136.6 },
  wrist: [-6.3, -6.5],
  hand: [68.4, 68.4],
  handScale: 1.2,
};

/** Pemmi's near arm on the swing: elbow on 75,64 and wrist on 52,101 at rest. */
export const lapReach = armOf(swingNear, "nearArm", "nearForearm", "nearHand");

/** Her far arm there, which holds the rope: elbow on -50.5,77 and wrist on -85,45. */
export const ropeReach = armOf(swingFar, "farArm", "farForearm", "farHand");
