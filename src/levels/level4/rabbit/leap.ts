import type { Look } from "../../../kit/definition.ts";
import { figure } from "../../../words/figure.ts";
import { type Move, moved, movedAsOne } from "../../../words/look.ts";
import { far, headAt, sittingRabbit } from "./figure.ts";

const { hindLeg, foreleg, farHindLeg, tail, farForeleg, ...headAndBody } = sittingRabbit.slots;

/** The same rabbit, merry, with shoulders that a leap shows and with its shadow, which stays on the floor. */
export const leapingRabbit = figure({
  hindLeg,
  foreleg,
  shoulder: ["Mc_rabbit_arm", { x: -11, y: 46 }],
  ...headAndBody,
  farForeleg,
  tail,
  farShoulder: ["Mc_rabbit_arm", { x: -37, y: 44, effects: far }],
  farHindLeg,
  shadow: ["shadow1", { x: 13.5, y: 77.3, scale: [1.073, 1.318], turn: -4 }],
}).with({ mouth: { still: 2 } });

const limbs = ["hindLeg", "foreleg", "shoulder", "farForeleg", "tail", "farShoulder", "farHindLeg"] as const;
type Limb = (typeof limbs)[number];

/** One moment of a hop, told by how far the trunk, the head and all that hangs on them are from sitting. */
export type Moment = Partial<Record<Limb | "trunk" | "head" | "ear" | "farEar", Move>>;

/** Where the parts stand at such a moment: legs and tail on the trunk, ears on the head. */
export function moment({ trunk = {}, head = {}, ...others }: Moment) {
  const { body, ...places } = movedAsOne(leapingRabbit.places("body", ...limbs), [14, 34], { scale: 1, ...trunk });
  const rest = leapingRabbit.places(...limbs);
  const { ear, farEar, ...face } = headAt(sittingRabbit, { scale: 1, ...head });
  const stands = (look: Look, move: Move = {}): Look => ({ ...look, ...moved(look, move) });
  const hanging = limbs.map((limb) => {
    const { x, y } = places[limb];
    return [limb, stands({ ...rest[limb], x, y }, others[limb])];
  });
  return {
    ...(Object.fromEntries(hanging) as Record<Limb, Look>),
    ...face,
    body,
    ear: stands(ear, others.ear),
    farEar: stands(farEar, others.farEar),
  };
}
