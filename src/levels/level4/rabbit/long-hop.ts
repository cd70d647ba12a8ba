import { at, gone } from "../../../kit/definition.ts";
import { through } from "../../../words/sway.ts";
import { leapingRabbit, type Moment, moment } from "./leap.ts";

const gathering: Moment = {
  trunk: { up: 11, turn: 6, scale: [0.94, 1] },
  head: { up: -10, scale: [1.02, 0.9] },
  ear: { turn: 10 },
  farEar: { turn: 50 },
  tail: { up: -12 },
  foreleg: { turn: -25, scale: [1, 1.3] },
  farForeleg: { turn: -25, scale: [1, 1.3] },
  hindLeg: { scale: [1, 1.12] },
  farHindLeg: { scale: [1, 1.1] },
};

const takingOff: Moment = {
  trunk: { up: 92, turn: 32, scale: [1.26, 0.92] },
  head: { up: 98, turn: 10 },
  ear: { turn: 28, scale: [0.95, 1.15] },
  farEar: { turn: 94, right: 26 },
  tail: { turn: 24 },
  shoulder: { turn: 30 },
  farShoulder: { turn: 60 },
  foreleg: { turn: 5 },
  farForeleg: { turn: 15 },
  hindLeg: { turn: -25 },
  farHindLeg: { turn: -30 },
};

const flying: Moment = {
  trunk: { up: 99, turn: 15, scale: [1.16, 0.95] },
  head: { up: 90, turn: 2 },
  farEar: { turn: 49, right: 12 },
  tail: { turn: 12 },
  shoulder: { turn: -30 },
  farShoulder: { turn: 30 },
  foreleg: { turn: -65 },
  farForeleg: { turn: -65 },
  hindLeg: { turn: 17 },
  farHindLeg: { turn: 17 },
};

const falling: Moment = {
  trunk: { up: 72, turn: -10, scale: [1.05, 1] },
  head: { up: 64, turn: -16 },
  ear: { turn: -18, scale: [1, 1.1] },
  farEar: { turn: 31 },
  tail: { turn: -10 },
  foreleg: { scale: [0.95, 1.5] },
  farForeleg: { scale: [0.95, 1.5] },
  hindLeg: { turn: -10 },
  farHindLeg: { turn: -10 },
};

const landing: Moment = {
  trunk: { up: -6, scale: [1.06, 0.88] },
  head: { up: -27, turn: -10, scale: [1.04, 0.89] },
  ear: { turn: -20, scale: [1, 0.9] },
  farEar: { turn: 17, scale: [1, 0.9] },
  tail: { turn: 8 },
  foreleg: { scale: [1.05, 0.89] },
  farForeleg: { scale: [1.05, 0.89] },
  hindLeg: { scale: [1.03, 0.88] },
  farHindLeg: { scale: [1.03, 0.88] },
};

/** It gathers itself, leaps on frame 5, touches down on frame 22 and sits from frame 27 on. */
export const longHop: readonly (readonly [frame: number, Moment])[] = [
  [5, gathering],
  [9, takingOff],
  [13, flying],
  [18, falling],
  [22, landing],
  [27, {}],
];

const swinging = moment({
  trunk: { up: 51, turn: 19, scale: [1.1, 0.96] },
  foreleg: { turn: 14 },
  farForeleg: { turn: 28 },
});
const reachingDown = moment({
  trunk: { up: 83, scale: [1.09, 0.98] },
  foreleg: { scale: [0.95, 1.5] },
  farForeleg: { scale: [0.95, 1.58] },
});
/** In between the forelegs swing by themselves. */
export const farForelegSwings = through(
  [7, { farForeleg: swinging.farForeleg }],
  [16, { farForeleg: reachingDown.farForeleg }],
);
const forelegSwings = through([7, { foreleg: swinging.foreleg }], [16, { foreleg: reachingDown.foreleg }]);

export const shadowOfHop = [
  { there: 5, moves: { shadow: { scale: 0.81, alpha: 0.7 } } },
  { there: 13, moves: { shadow: { scale: 0.65, alpha: 0.39 } } },
  { there: 22, back: 27, moves: { shadow: { scale: 0.9, alpha: 0.8 } } },
];

/** In the air its hind legs push off, its shoulders show and its forelegs hang. */
export const inTheAir = {
  hindLeg: [{}, at(9, { still: 2 }), at(13, { still: 0 })],
  farHindLeg: [{}, at(9, { still: 2 }), at(13, { still: 0 })],
  foreleg: [{}, at(9, { still: 1 }), at(16, { still: 0 })],
  farForeleg: [{}, at(9, { still: 1 }), at(16, { still: 0 })],
  shoulder: [{}, gone(0), at(9, {}), gone(16)],
  farShoulder: [{}, gone(16), at(22, {})],
} as const;

export const hoppingRabbit = leapingRabbit.with({ eye: "Mc_Rabbit_eyesbottumcopy", farEye: "Mc_Rabbit_eyesbottum" });

/** One long hop. */
export const Mc_rabbit_cyclejumpset = hoppingRabbit.pose({
  frames: 30,
  parts: inTheAir,
  sway: [
    ...longHop.map(([there, told]) => ({ there, parts: moment(told) })),
    ...forelegSwings,
    ...farForelegSwings,
    ...shadowOfHop,
  ],
});
