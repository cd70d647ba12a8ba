import type { Look } from "../../kit/definition.ts";
import { type Move, movedAsOne, turnedAbout } from "../../words/look.ts";
import type { Sway } from "../../words/sway.ts";
import { standingHeroine } from "./figures.ts";

/** How Pemmi moves in her moods: every figure of hers, seen from the front, can sway so. */
type HeroineSway = Sway & { moves: Record<string, Move> };

const arms = (move: Move) => ({
  rightHand: move,
  leftHand: move,
  rightForearm: move,
  leftForearm: move,
  rightArm: move,
  leftArm: move,
});

/** Calm: her head tilts to one side and back. */
export const breathing: HeroineSway = {
  there: 12,
  back: 24,
  moves: {
    eyes: { turn: 2.7, right: 3.9 },
    mouth: { turn: 2.7, right: 1.4 },
    face: { turn: 2.7, right: 5.1 },
    torso: { up: 0.8, scale: [1.007, 1.009] },
    dress: { up: 0.8 },
    ...arms({ up: 0.7 }),
  },
};

/** Watching and tense: she rises a little without a tilt. */
export const bobbing: HeroineSway = {
  there: 12,
  back: 24,
  moves: {
    eyes: { up: 1.2 },
    mouth: { up: 1.2 },
    face: { up: 1.2 },
    torso: { up: 1.4, scale: [1, 1.009] },
    dress: { up: 1.2 },
    ...arms({ up: 0.9 }),
  },
};

/** A sob heaves her head up. The mouth starts stretched: give it the scale `sobbingMouth`. */
export const heaving: HeroineSway = {
  there: 9,
  back: 18,
  moves: {
    eyes: { up: 4.7, right: -2.1 },
    mouth: { up: 8.2, right: -2.1, scale: [1, 0.84] },
    face: { up: 4.8, right: -2.1 },
    torso: { up: 2.6, scale: [1, 1.009] },
    dress: { up: 2.4 },
    ...arms({ up: 2.1 }),
  },
};
export const sobbingMouth: readonly [number, number] = [1.014, 1.036];

/** She bounces with laughter and nods from the neck. */
export const laughing: HeroineSway = {
  there: 5,
  back: 10,
  moves: {
    eyes: { turn: 1.9, right: 2.6, up: 3.3 },
    mouth: { turn: 1.9, right: 0.9, up: 3.6 },
    face: { turn: 1.9, right: 3.5, up: 3.5 },
    torso: { up: 2, scale: [1, 1.009] },
    dress: { up: 1.9 },
    ...arms({ up: 2.1 }),
  },
};

const neck = [0, 25] as const;

/** Her head tilts on its neck: to the viewer's right, if the turn is clockwise. */
export function tilted(turn: number, body: Move = {}) {
  const { eyes, mouth, face } = standingHeroine.slots;
  const move = (look: Look) => turnedAbout(neck, look, { ...body, turn });
  return { eyes: move(eyes[1]), mouth: move(mouth[1]), face: move(face[1]) };
}

const jerk = tilted(-0.7, { right: -2, up: 4.8 });

/** Standing she heaves with her whole head, which jerks to one side. */
export const sobbing: HeroineSway = {
  ...heaving,
  moves: { ...heaving.moves, ...jerk, mouth: { ...jerk.mouth, up: 7.3, scale: heaving.moves.mouth.scale } },
};

/** Where the parts of her tilted head then stand, for a pose that begins so. */
export const headAt = (turn: number) => movedAsOne(standingHeroine.places("eyes", "mouth", "face"), neck, { turn });
