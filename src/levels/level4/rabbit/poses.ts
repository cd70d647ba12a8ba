import { type Look, layer, to } from "../../../kit/definition.ts";
import { changed, movedAsOne } from "../../../words/look.ts";
import { headAt, type Rabbit, sittingRabbit } from "./figure.ts";

/** Its head tilts and its tail wags a little. */
const listening = (rabbit: Rabbit) => ({
  there: 12,
  back: 24,
  parts: headAt(rabbit, { turn: -4.2 }),
  moves: { tail: { turn: 3.7 } },
});

/** The rabbit sits and looks ahead. */
export const Mc_rabbit_normal = sittingRabbit.pose({ frames: 25, sway: listening(sittingRabbit) });

const lookingAside = sittingRabbit.with({ eye: "Mc_Rabbit_eyessidecopy", farEye: "Mc_Rabbit_eyesside" });

/** It looks at Pemmi. */
export const Mc_rabbit_lookpemmi = lookingAside.pose({ frames: 25, sway: listening(lookingAside) });

const sadRabbit = sittingRabbit.with({
  mouth: { still: 4 },
  eye: "Mc_Rabbit_eyessadlookpemmicopy",
  farEye: "Mc_Rabbit_eyessadlookpemmi",
  ear: { x: -8, y: -36, turn: 96 },
  farEar: { x: -68, y: -36, skew: [-88, 92] },
});

/** Its ears hang and it weeps, for Pemmi skips without it. */
export const Mc_rabbit_normallookpemmi = sadRabbit.pose({ frames: 25, sway: listening(sadRabbit) });

/** How it holds the crown: at its chest, the near paw on it. */
export const holding: { foreleg: Look; crown: Look } = {
  foreleg: changed(sittingRabbit.slots.foreleg[1], { turn: 49 }),
  crown: { x: -65, y: 55.7, scale: 2.205, turn: 23.9 },
};

const { crown, ...lifted } = movedAsOne(holding, [-11, 46], { turn: 15, up: 6 });
const { body, tail } = sittingRabbit.places("body", "tail");

/** It holds the crown out to Pemmi. */
export const Mc_rabbit_normalcrown = lookingAside.pose({
  frames: 21,
  parts: { foreleg: holding.foreleg },
  before: { ear: [layer("crowncopy", holding.crown, to(10, crown), to(20, holding.crown))] },
  sway: {
    there: 10,
    back: 20,
    parts: {
      ...lifted,
      ...headAt(lookingAside, { turn: 10, up: 7 }),
      body: { ...body, y: 30, scale: [0.98, 1.08], skew: [6.4, 0] },
      tail: { ...tail, y: 30, skew: [14.5, 14.5] },
    },
  },
});
