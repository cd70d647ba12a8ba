import type { Look } from "../../../kit/definition.ts";
import { figure } from "../../../words/figure.ts";
import { type Limb, limb } from "../../../words/limb.ts";
import { movedAsOne, type Point, skewOf } from "../../../words/look.ts";
import { dressedHeroine } from "./dressed.ts";

export interface Leg {
  hip: Point;
  knee: Point;
  ankle: Point;
  thigh: Limb;
  shin: Limb;
  foot: Look;
}

const left: Leg = {
  hip: [-21, 123],
  knee: [-20, 178],
  ankle: [-35.9, 219.8],
  thigh: { joint: [0.2, -29.6], end: [1.2, 25.4], across: 1 },
  shin: { joint: [2.3, -21.7], end: [-13.6, 20.1], across: 1 },
  foot: { scale: 1.205, turn: 22 },
};
const right: Leg = {
  hip: [24, 123],
  knee: [23, 178],
  ankle: [38.9, 219.8],
  thigh: { joint: [0, -29.7], end: [-1, 25.3], across: 1 },
  shin: { joint: [-3.3, -21.8], end: [12.6, 20], across: 1 },
  foot: { scale: 1.23, skew: [-22, 158] },
};

/** How far the joints of a leg are from where they are as she stands, and how far its foot is turned. */
export interface Step {
  hip?: Point;
  /** Nothing: the knee goes half as far as the hip. */
  knee?: Point;
  ankle?: Point;
  foot?: number;
}

const from = ([x, y]: Point, [right, down]: Point = [0, 0]): Point => [x + right, y + down];

/** The looks of a leg by the names that its figure has for thigh, shin and foot. */
export const legOf =
  <Slot extends string>(leg: Leg, ...[thigh, shin, foot]: readonly [Slot, Slot, Slot]) =>
  ({ hip = [0, 0], knee = [hip[0] / 2, hip[1] / 2], ankle, foot: turned = 0 }: Step = {}) => {
    const [bent, [x, y]] = [from(leg.knee, knee), from(leg.ankle, ankle)];
    const { turned: _, ...upper } = limb(leg.thigh, from(leg.hip, hip), bent);
    const { turned: __, ...lower } = limb(leg.shin, bent, [x, y]);
    const [across, along] = skewOf(leg.foot);
    const shoe: Look = { x, y, scale: leg.foot.scale, skew: [across + turned, along + turned] };
    return { [thigh]: upper, [shin]: lower, [foot]: shoe } as Record<Slot, Look>;
  };

/** Her leg at the viewer's left, bent as told: three looks for a pose or a sway. */
export const leftStep = legOf(left, "leftThigh", "leftShin", "leftFoot");
/** The same for her other leg. */
export const rightStep = legOf(right, "rightThigh", "rightShin", "rightFoot");

const [leftLeg, rightLeg] = [leftStep(), rightStep()];

const legs = figure({
  rightFoot: ["B_leg3", { ...rightLeg.rightFoot, still: 1 }],
  rightShin: ["leg4", rightLeg.rightShin],
  rightThigh: ["leg3", rightLeg.rightThigh],
  leftFoot: ["B_leg3", { ...leftLeg.leftFoot, still: 1 }],
  leftShin: ["leg2", leftLeg.leftShin],
  leftThigh: ["leg1", leftLeg.leftThigh],
});

/** Her legs in socks. */
export const Pemmi_legscopy = legs.pose({ parts: { leftFoot: { still: 4 }, rightFoot: { still: 4 } } });

/** Pemmi dressed from crown to shoes. Her legs can take steps. */
export const shodHeroine = figure({ ...dressedHeroine.with({ legs: null }).slots, ...legs.slots });

const trunk = shodHeroine.places("dress", "torso");
const head = shodHeroine.places("eyes", "mouth", "face");
const waist: Point = [0, 125];
const neck: Point = [0, 25];

/** Her hips go aside and down, her trunk leans on them and her head nods on its neck. Also tells where her shoulders are. */
export function body([right, down]: Point, lean: number, nod: number) {
  const shoulders: Point = [right + lean * 1.6, down];
  const looks = {
    ...movedAsOne(trunk, waist, { turn: lean, right, up: -down }),
    ...movedAsOne(head, neck, { turn: nod, right: shoulders[0], up: -down }),
  };
  return { looks, shoulders };
}
