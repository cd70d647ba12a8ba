import { at, type Look, layer, scalesOf, to } from "../../../kit/definition.ts";
import { changed, type Move, skewOf, turnedPoint } from "../../../words/look.ts";
import { through } from "../../../words/sway.ts";
import { sittingRabbit } from "./figure.ts";
import { moment } from "./leap.ts";
import { farForelegSwings, hoppingRabbit, inTheAir, longHop, shadowOfHop } from "./long-hop.ts";
import { lookingAside } from "./poses.ts";

/** How it holds the crown: at its chest, the near paw on it. */
export const holding = {
  foreleg: changed(sittingRabbit.slots.foreleg[1], { turn: 49 }),
  crown: { x: -65, y: 55.7, scale: 2.205, turn: 23.9 },
};

/** Where the crown lies from the shoulder, if the leg hung straight down. */
const fromShoulder = turnedPoint([-54, 9.7], [0, 0], -49);
const legLength = 36;

/** Where the crown is that this leg holds. */
function inPaw({ x = 0, y = 0, ...leg }: Look): Look {
  const [turn] = skewOf(leg);
  const longer = (scalesOf(leg.scale)[1] - 1) * legLength;
  const [right, down] = turnedPoint([fromShoulder[0], fromShoulder[1] + longer], [0, 0], turn);
  return { x: x + right, y: y + down, scale: 2.205, turn: turn - 25.1 };
}

const offering = moment({
  trunk: { up: 4, scale: [0.98, 1.08] },
  head: { turn: 10, up: 7 },
  tail: { turn: 14.5 },
  foreleg: { turn: 64, up: 4 },
});

/** It holds the crown out to Pemmi. */
export const Mc_rabbit_normalcrown = lookingAside.pose({
  frames: 21,
  parts: { foreleg: holding.foreleg },
  before: { ear: [layer("crowncopy", holding.crown, to(10, inPaw(offering.foreleg)), to(20, holding.crown))] },
  sway: { there: 10, back: 20, parts: offering },
});

const reaching = moment({
  trunk: { right: -32, up: 8, scale: [1.3, 0.97] },
  head: { right: -56, up: -4, turn: -8 },
  tail: { right: 6, turn: -8 },
  foreleg: { turn: 70, scale: [1.05, 2] },
  farForeleg: { right: 14, up: -8, turn: -10 },
  hindLeg: { right: 23, up: -8, turn: -5 },
  farHindLeg: { right: 23, up: -8 },
});

/** It reaches for the crown and draws it to its chest. */
export const Mc_rabbit_cyclejumpsetcrownpick = hoppingRabbit.with({ shoulder: null }).pose({
  frames: 13,
  before: { ear: [layer("crowncopy", at(6, { x: -176, y: 74, scale: 2.48 }), to(12, holding.crown))] },
  sway: through([6, reaching], [12, moment({ foreleg: { turn: 49 } })]),
});

/** How the leg with the crown swings as the rabbit leaps. */
const carrying: Readonly<Record<number, Move>> = {
  5: { turn: 40 },
  9: { turn: 73, scale: [1, 1.44] },
  13: { turn: 53, scale: [1, 1.16] },
  18: { turn: 56, scale: [1, 1.16] },
  22: { turn: 53, scale: [1, 1.16] },
  27: { turn: 49 },
};
const hopWithCrown = longHop.map(([there, told]) => ({ there, parts: moment({ ...told, foreleg: carrying[there] }) }));

/** One long hop with the crown. */
export const Mc_rabbit_cyclejumpsetcopy = hoppingRabbit.pose({
  frames: 30,
  parts: { ...inTheAir, foreleg: holding.foreleg },
  before: {
    shoulder: [
      layer("crowncopy", holding.crown, ...hopWithCrown.map(({ there, parts }) => to(there, inPaw(parts.foreleg)))),
    ],
  },
  sway: [...hopWithCrown, ...farForelegSwings, ...shadowOfHop],
});

/** The rabbit with the crown, as the pointer carries it. */
export const rabbitWithCrown = sittingRabbit.pose({
  parts: { foreleg: holding.foreleg },
  before: { ear: [layer("crowncopy", { ...holding.crown, x: -66.5, y: 53.7 })] },
});
