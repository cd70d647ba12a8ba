import type { Look } from "../kit/definition.ts";
import { type Limb, limb } from "../words/limb.ts";
import { type Point, skewOf } from "../words/look.ts";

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

export interface Arm {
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
export const armOf =
  <Slot extends string>(arm: Arm, ...slots: readonly [Slot, Slot, Slot]) =>
  (reach: Reach) => {
    const looks = bend(arm, reach);
    return Object.fromEntries(slots.map((slot, piece) => [slot, looks[piece]])) as Record<Slot, Look>;
  };
