import type { Look } from "../../kit/definition.ts";
import { figure } from "../../words/figure.ts";
import { type Limb, limb } from "../../words/limb.ts";
import { type Point, skewOf } from "../../words/look.ts";

/** The joints of a leg as she stands, and the pieces between them. */
interface Leg {
  hip: Point;
  knee: Point;
  ankle: Point;
  thigh: Limb;
  shin: Limb;
  foot: Look;
}

/** How far the joints of a leg are from where they are as she stands, and how far its foot is turned. */
export interface Step {
  hip?: Point;
  /** Nothing: the knee goes half as far as the hip. */
  knee?: Point;
  ankle?: Point;
  foot?: number;
}

const from = ([x, y]: Point, [right, down]: Point = [0, 0]): Point => [x + right, y + down];

/** The looks of a bent leg by the names of its parts. */
const legOf =
  <Side extends "left" | "right">(side: Side, leg: Leg) =>
  ({ hip = [0, 0], knee = [hip[0] / 2, hip[1] / 2], ankle, foot: turned = 0 }: Step = {}) => {
    const [bent, [x, y]] = [from(leg.knee, knee), from(leg.ankle, ankle)];
    const [across, along] = skewOf(leg.foot);
    const looks = {
      [`${side}Thigh`]: limb(leg.thigh, from(leg.hip, hip), bent),
      [`${side}Shin`]: limb(leg.shin, bent, [x, y]),
      [`${side}Foot`]: { x, y, scale: leg.foot.scale, skew: [across + turned, along + turned] },
    };
    return looks as Record<`${Side}${"Thigh" | "Shin" | "Foot"}`, Look>;
  };

/** Her leg at the viewer's left in a shoe or a sock, bent as told: three looks for a pose or a sway. */
export const leftStep = legOf("left", {
  hip: [-21, 123],
  knee: [-20, 178],
  ankle: [-35.9, 219.8],
  thigh: { joint: [0.2, -29.6], end: [1.2, 25.4], across: 1 },
  shin: { joint: [2.3, -21.7], end: [-13.6, 20.1], across: 1 },
  foot: { scale: 1.205, turn: 22 },
});
/** The same for her other leg. */
export const rightStep = legOf("right", {
  hip: [24, 123],
  knee: [23, 178],
  ankle: [38.9, 219.8],
  thigh: { joint: [0, -29.7], end: [-1, 25.3], across: 1 },
  shin: { joint: [-3.3, -21.8], end: [12.6, 20], across: 1 },
  foot: { scale: 1.23, skew: [-22, 158] },
});

/** The same for her bare legs. */
export const leftBareStep = legOf("left", {
  hip: [-22.5, 149],
  knee: [-25, 196],
  ankle: [-31.5, 234],
  thigh: { joint: [0, -22], end: [-1.5, 24], across: 1.04 },
  shin: { joint: [-0.4, -20], end: [-7, 20], across: 1.2 },
  foot: { scale: 1.36, turn: 0 },
});
export const rightBareStep = legOf("right", {
  hip: [22.5, 149],
  knee: [25, 196],
  ankle: [31.5, 234],
  thigh: { joint: [0, -22], end: [1.5, 24], across: 1.04 },
  shin: { joint: [0.4, -20], end: [7, 20], across: 1.2 },
  foot: { scale: 1.36, skew: [0, 180] },
});

const legs = (left: ReturnType<typeof leftStep>, right: ReturnType<typeof rightStep>, foot: number) =>
  figure({
    rightFoot: ["B_leg3", { ...right.rightFoot, still: foot }],
    rightShin: ["leg4", right.rightShin],
    rightThigh: ["leg3", right.rightThigh],
    leftFoot: ["B_leg3", { ...left.leftFoot, still: foot }],
    leftShin: ["leg2", left.leftShin],
    leftThigh: ["leg1", left.leftThigh],
  });

/** Her legs alone, for figures whose legs can bend: they look as in her other poses. */
export const bareLegs = legs(leftBareStep(), rightBareStep(), 0);
export const shodLegs = legs(leftStep(), rightStep(), 1);
