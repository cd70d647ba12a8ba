import { at, clip, layer, to } from "../../../kit/definition.ts";
import { stop } from "../../../words/scripts.ts";
import { through } from "../../../words/sway.ts";
import { leapingRabbit, moment } from "./leap.ts";

const sitting = moment({});

const crouching = moment({
  trunk: { up: -5, scale: [1.04, 0.91] },
  head: { up: -9, turn: -7, scale: [1.02, 0.95] },
  ear: { turn: 12, scale: [1, 0.9] },
  farEar: { turn: -23, scale: [1, 0.9] },
  tail: { turn: 14 },
  foreleg: { scale: [1.05, 0.86] },
  farForeleg: { scale: [1.05, 0.86] },
  hindLeg: { scale: [1.03, 0.88] },
  farHindLeg: { scale: [1.03, 0.88] },
});

const springing = {
  head: { up: 96, turn: 4, scale: [0.98, 1.04] },
  ear: { turn: -18, scale: [0.95, 1.22] },
  farEar: { turn: 14, scale: [0.95, 1.22] },
  tail: { turn: -12 },
  foreleg: { turn: -25, scale: [0.9, 1.5] },
  farForeleg: { turn: -25, scale: [0.9, 1.6] },
  hindLeg: { scale: [0.96, 1.24] },
  farHindLeg: { scale: [0.96, 1.08] },
} as const;
const trunk = { turn: 6, scale: [0.95, 1.13] } as const;

/** The rabbit hops for joy, on the spot. */
export const Mc_rabbit_jump = leapingRabbit.with({ shoulder: null, farShoulder: null }).pose({
  frames: 17,
  order: [
    ...(["hindLeg", "foreleg", "ear", "mouth", "eye", "farEye", "face", "farEar"] as const),
    ...(["body", "tail", "farForeleg", "farHindLeg", "shadow"] as const),
  ],
  parts: {
    mouth: [{}, at(4, { still: 0 }), at(16, { still: 2 })],
    hindLeg: [{}, at(8, { still: 2 }), at(13, { still: 0 })],
    farHindLeg: [{}, at(8, { still: 2 }), at(13, { still: 0 })],
    shadow: { shows: "shadow000", x: 13.5, y: 77.3 },
  },
  sway: [
    ...through(
      [4, crouching],
      [8, moment({ ...springing, trunk: { ...trunk, up: 92 } })],
      [10, moment({ ...springing, trunk: { ...trunk, up: 130 }, head: { ...springing.head, up: 134 } })],
      [13, crouching, -1],
      [16, sitting],
    ),
    { there: 10, back: 16, moves: { shadow: { scale: 0.72, alpha: 0.5 } } },
  ],
});

/** With its first hop it makes room for Pemmi's dance; from then on it hops there. */
export const dancingRabbit = clip({
  frames: 14,
  layers: [layer("Mc_rabbit_jump", {}, at(4, {}), to(13, { x: 108 }))],
  scripts: { 13: stop },
});
