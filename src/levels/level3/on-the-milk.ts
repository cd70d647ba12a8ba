import { clip, type Layer, type Look, layer, mask, to } from "../../kit/definition.ts";
import type { Point } from "../../words/look.ts";
import { stop } from "../../words/scripts.ts";
import { stateClip } from "../../words/states.ts";

interface Afloat {
  ball: string;
  /** How far it reaches from its middle. */
  radius: number;
  /** What it holds, if anything comes out of it by itself, how that grows, and where it drifts. */
  toy?: readonly [string, number, number, ...Point];
  /** Its middle on the stage. */
  on: Point;
}

/** The fizzy balls in the second tub. The last one is the one that Pemmi takes out. */
export const fizzyBalls: readonly Afloat[] = [
  { ball: "lolyb", radius: 22.5, on: [336, 331], toy: ["ohhh", 1, 1.9, 334, 331] },
  { ball: "lolybcopy3", radius: 18, on: [364, 336], toy: ["fdda", 1, 1.9, 362, 338] },
  { ball: "lolybcopy7", radius: 30.4, on: [394, 327], toy: ["dsdsxcxxc", 0.084, 0.16, 393, 335] },
  { ball: "lolybcopy4", radius: 26.4, on: [431, 319], toy: ["car", 0.95, 2, 448, 312] },
  { ball: "lolybcopy6", radius: 17, on: [416, 331], toy: ["tteddd", 0.95, 2, 422, 324] },
  { ball: "lolybcopy5", radius: 29, on: [308, 317] },
];

/** Of a floating thing one sees what is above the milk. */
const aboveMilk = (radius: number, place: Look) => {
  const [side, surface] = [radius * 1.1, radius * 0.84];
  const d = `M${-side} ${-side}H${side}V${surface}A${side} ${radius * 0.32} 0 0 0 ${-side} ${surface}Z`;
  return mask(d, place);
};

/** Where a point of the stage lies in the clip of the balls, which the scene mirrors. */
const inScene = ([x, y]: Point) => ({ x: (373.2 - x) / 1.048, y: (y - 337.3) / 1.048, scale: 0.582 });

/** Where it lies for Pemmi in the second tub. */
export const besidePemmi = ([x, y]: Point): Look => ({ x: (x - 351.2) / 0.565, y: (y - 232) / 0.565, scale: 1.08 });

function nearestFirst<Thing extends Afloat>(things: readonly Thing[]): Thing[] {
  return [...things].sort((one, other) => other.on[1] - one.on[1]);
}

/** Where a small thing floats that was in a ball. */
const floats = (on: Point, radius: number): Required<Pick<Look, "x" | "y">> => {
  const { x, y } = inScene(on);
  return { x, y: y + radius * 0.3 - 6 };
};

/** Balls in the milk. */
export function afloat(balls: readonly Afloat[], place: (point: Point) => Look): Layer[] {
  return nearestFirst(balls).map(({ ball, radius, on }) =>
    layer(ball, { ...place(on), mask: aboveMilk(radius, place(on)) }),
  );
}

/** Five of the balls dissolve, and a toy comes out of each. */
export const dissappear = clip({
  frames: 30,
  layers: nearestFirst(fizzyBalls).flatMap(({ ball, radius, toy, on }) => {
    if (!toy) return [];
    const [shows, small, large, ...drifts] = toy;
    const { x, y } = floats(on, radius);
    const milk = aboveMilk(radius, inScene(on));
    return [
      layer(
        "lolybcopy",
        { x, y: y - 4, scale: radius / 28, alpha: 0 },
        to(12, { alpha: 1 }),
        to(29, { y: y - 24, alpha: 0 }),
      ),
      layer(ball, { ...inScene(on), mask: milk }, to(29, { alpha: 0 })),
      layer(shows, { x, y, scale: small }, to(29, { ...floats(drifts, radius), scale: large })),
    ];
  }),
  scripts: { 29: stop },
});

const hers = fizzyBalls[5];
const fishAfloat = { ...floats(hers.on, hers.radius), mask: aboveMilk(hers.radius, inScene(hers.on)) };

/** What floats on the milk: six fizzy balls, then the toys out of them, at last the fish that Pemmi has dropped. */
export const Fizziball = stateClip({
  states: [
    { shows: afloat(fizzyBalls, inScene) },
    { shows: "dissappear" },
    {
      shows: [layer("fishtoycopy", { ...fishAfloat, scale: 1.3 }), layer("dissappear", { still: 29 })],
    },
    { label: "blank" },
  ],
});
