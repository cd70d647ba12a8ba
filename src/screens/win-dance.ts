import { clip, layer, to } from "../kit/definition.ts";
import { leftReach, rightReach } from "../rigs/heroine/arms.ts";
import { body, shodHeroine } from "../rigs/heroine/dressed.ts";
import { leftStep, rightStep } from "../rigs/heroine/legs.ts";
import type { Point } from "../words/look.ts";
import { through } from "../words/sway.ts";

/** On the floor, knees bent, her arms out: up she goes again. */
function landed() {
  const hip: Point = [0, 13];
  return {
    ...body(hip, 0, 1.1).looks,
    ...leftReach({ wrist: [-96, 62], shoulder: hip }),
    ...rightReach({ wrist: [96, 62], shoulder: hip }),
    ...leftStep({ hip, knee: [-9, 6] }),
    ...rightStep({ hip, knee: [9, 6] }),
  };
}

/** In the air, both arms up, one leg kicked out to the side. */
function leaping(side: 1 | -1) {
  const hip: Point = [-6 * side, -30];
  const { looks, shoulders } = body(hip, -5 * side, -7 * side);
  const kicks = { hip, knee: [10 * side, -38], ankle: [24 * side, -50], foot: -18 * side } as const;
  const hangs = { hip, knee: [-3 * side, -28], ankle: [-4 * side, -26], foot: 8 * side } as const;
  return {
    ...looks,
    ...leftReach({ wrist: [-112 + shoulders[0], -62], shoulder: shoulders }),
    ...rightReach({ wrist: [112 + shoulders[0], -62], shoulder: shoulders }),
    ...leftStep(side < 0 ? kicks : hangs),
    ...rightStep(side > 0 ? kicks : hangs),
  };
}

const [low, right, left] = [landed(), leaping(1), leaping(-1)];

/** Pemmi leaps for joy, from one foot to the other, in the dress of her dancing class. */
export const Babydancewin = shodHeroine.pose({
  frames: 25,
  parts: {
    ...low,
    mouth: { ...low.mouth, still: 7 },
    dress: { ...low.dress, still: "withnecklase" },
    leftHand: { ...low.leftHand, still: 8 },
    rightHand: { ...low.rightHand, still: 8 },
  },
  sway: through([6, right, 0.8], [12, low, -0.8], [18, left, 0.8], [24, low, -0.8]),
});

/** Her shadow grows small while she is in the air. */
export const leapshadow = clip({
  frames: 25,
  layers: [
    layer(
      "shadow0001",
      { scale: 1, alpha: 1 },
      to(6, { scale: 0.72, alpha: 0.65 }, 0.8),
      to(12, { scale: 1, alpha: 1 }, -0.8),
      to(18, { scale: 0.72, alpha: 0.65 }, 0.8),
      to(24, { scale: 1, alpha: 1 }, -0.8),
    ),
  ],
});
