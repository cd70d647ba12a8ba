import { at, type Key, type Look, to } from "../kit/definition.ts";
import { type Move, moved, skewOf } from "./look.ts";

/** Parts that leave their places together and come back. */
export interface Sway<Slot extends string = string> {
  /** The frame on which they set out: 0 if nothing is said. */
  from?: number;
  /** The frame on which they have arrived. */
  there: number;
  /** The last frame on which they stay there, if they do. */
  until?: number;
  /** The frame on which they stand as before; nothing: they stay. */
  back?: number;
  /** How they slow down on their way, there and back: 1 most, 0 not at all; -1 starts slowest. Nothing: softly. */
  ease?: number;
  /** How far they go. */
  moves?: Partial<Record<Slot, Move>>;
  /** Or where they then stand. */
  parts?: Partial<Record<Slot, Look>>;
}

type Looks<Slot extends string> = Partial<Record<Slot, Look>>;

/** Parts that pass several places: a frame, how they then stand, and how they ease there. */
export function through<Slot extends string>(
  ...stops: readonly (readonly [frame: number, parts: Looks<Slot>, ease?: number])[]
): Sway<Slot>[] {
  return stops.map(([there, parts, ease]) => ({ there, parts, ease }));
}

type Stand<Slot extends string> = Pick<Sway<Slot>, "moves" | "parts">;

/**
 * Parts that go to and fro, such as the hand and the head of somebody who talks: on the first frame here, on the next one
 * there, and so on.
 */
export function toAndFro<Slot extends string>(
  frames: readonly number[],
  here: Stand<Slot>,
  there: Stand<Slot>,
): Sway<Slot>[] {
  return frames.map((frame, turn) => ({ ...(turn % 2 ? there : here), there: frame }));
}

/** The keys that one part gets from several sways. */
export function keysOf<Slot extends string>(slot: Slot, look: Look, sways: readonly Sway<Slot>[]): Key[] {
  return sways
    .flatMap(({ from = 0, there, until, back, ease, moves, parts }): Key[] => {
      const move = moves?.[slot];
      const goal = parts?.[slot] ?? (move && moved(look, move));
      if (!goal) return [];
      return [
        ...(from > 0 ? [at(from, {})] : []),
        to(there, goal, ease),
        ...(until === undefined ? [] : [at(until, {})]),
        ...(back === undefined ? [] : [to(back, restOf(look, goal), ease)]),
      ];
    })
    .sort((a, b) => a.frame - b.frame);
}

/** What a moved part has to take back to stand as before. */
function restOf(look: Look, goal: Look): Look {
  const start: Look = { x: 0, y: 0, scale: 1, turn: 0, pivot: [0, 0], alpha: 1, ...look, skew: skewOf(look) };
  return Object.fromEntries(Object.keys(goal).map((key) => [key, start[key as keyof Look]]));
}
