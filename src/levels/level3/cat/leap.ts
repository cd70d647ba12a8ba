import { at, type Look, layer, to } from "../../../kit/definition.ts";
import { drawings } from "../../../words/drawings.ts";
import { type Move, moved, movedAsOne } from "../../../words/look.ts";
import { through } from "../../../words/sway.ts";
import { headAt, leaningCat, standingCat } from "./figure.ts";

/** Its tail as it stands, and raised with its fur on end. */
export const cattealstancopy = drawings(3, {
  0: ["cattealstan", {}],
  1: ["_330", { x: -9, y: -66.4, scale: 0.4 }],
});

interface Moment extends Move {
  /** By how much the legs and the tail are swung, clockwise. */
  front?: number;
  hind?: number;
  tail?: number;
  head?: Move;
}

const floor = [14, 67] as const;
const { neck, ...trunk } = {
  neck: standingCat.places("face").face,
  ...standingCat.places("body", "tail", "frontLeg", "farFrontLeg", "hindLeg", "farHindLeg"),
};

const moving = [
  "mouth",
  "leftEye",
  "rightEye",
  "face",
  "body",
  "tail",
  "frontLeg",
  "farFrontLeg",
  "hindLeg",
  "farHindLeg",
] as const;
const trunkAtRest = standingCat.places(...moving);

const swing = (limb: Look, turn: number): Look => ({ ...limb, ...moved(limb, { turn }) });

/** The whole cat in the midst of a leap: the head goes where the neck goes. */
function leaping({ front = 0, hind = 0, tail = 0, head, ...whole }: Moment): Record<string, Look> {
  const swung = {
    ...trunk,
    frontLeg: swing(trunk.frontLeg, front),
    farFrontLeg: swing(trunk.farFrontLeg, front - 8),
    hindLeg: swing(trunk.hindLeg, hind),
    farHindLeg: swing(trunk.farHindLeg, hind + 8),
    tail: swing(trunk.tail, tail),
  };
  const { neck: carried, ...parts } = movedAsOne({ ...swung, neck }, floor, whole);
  const right = (carried.x ?? 0) - (neck.x ?? 0);
  const up = (neck.y ?? 0) - (carried.y ?? 0);
  return { ...parts, ...headAt(standingCat, { turn: whole.turn, ...head, right, up }) };
}

const rest = leaping({ scale: 1, head: { scale: 1 } });

const shadow = { x: 14.4, y: 67, scale: [0.715, 0.66] } as const;

/** It gets up on its hind legs, its front paws to the rim of the tub. */
export const catrises = leaningCat.pose({
  frames: 5,
  parts: trunkAtRest,
  sway: { there: 4, parts: leaningCat.places(...moving) },
  behind: [layer("shadowcat", shadow)],
});

/** One leap on the spot, while somebody carries the cat along: it crouches, flies in an arc and lands softly. */
export const standjump1 = standingCat.pose({
  frames: 25,
  parts: {
    tail: [{ shows: "cattealstancopy", still: 0 }, at(7, { still: 1 }), at(19, { still: 0 })],
  },
  sway: through(
    [3, leaping({ scale: [1.1, 0.72], tail: -12, head: { scale: [1.05, 0.92] } }), 1],
    [
      5,
      leaping({ up: 16, turn: 14, scale: [1.02, 1.06], front: 35, hind: -20, tail: 20, head: { scale: [0.98, 1.04] } }),
    ],
    [8, leaping({ up: 48, turn: 10, scale: [1.1, 0.97], front: 62, hind: -50, tail: 35, head: { scale: 1 } }), 0.5],
    [11, leaping({ up: 62, scale: [1.16, 0.92], front: 66, hind: -62, tail: 40, head: { scale: 1 } }), 1],
    [
      15,
      leaping({ up: 22, turn: -12, scale: [1.06, 1], front: 30, hind: -40, tail: 20, head: { scale: [0.98, 1.04] } }),
      -1,
    ],
    [17, leaping({ scale: [1, 1], head: { scale: 1 } })],
    [19, leaping({ scale: [1.14, 0.74], tail: -10, head: { scale: [1.06, 0.9] } }), 1],
    [24, rest, 1],
  ),
  behind: [
    layer(
      "shadowcat",
      shadow,
      at(3, {}),
      to(11, { scale: [0.529, 0.488], alpha: 0.6 }),
      to(24, { scale: [0.715, 0.66], alpha: 1 }),
    ),
  ],
});
