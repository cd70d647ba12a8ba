import { at, clip, gone, layer } from "../../../kit/definition.ts";
import { stop } from "../../../words/scripts.ts";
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

/** Its eyes on Pemmi. */
export const lookingAside = sittingRabbit.with({ eye: "Mc_Rabbit_eyessidecopy", farEye: "Mc_Rabbit_eyesside" });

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

/** What the pointer carries: the rabbit, and the rabbit with the crown. */
export const Symbol166 = sittingRabbit.pose({});
export const Mc_rabbit_p = clip({
  frames: 2,
  layers: [layer("Symbol166", { x: -4.7, y: 0.4 }, gone(1)), layer("rabbitWithCrown", at(1, {}))],
  scripts: { 0: stop },
});
