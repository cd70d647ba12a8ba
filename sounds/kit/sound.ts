import type { Tape } from "./tape.ts";

export type Kind = "music" | "voice" | "effect";

/** How one sound of the game is made. Its file is named after its id. */
export interface Sound {
  kind: Kind;
  /** Its place in the game's list of files. */
  place: number;
  /** What one hears. */
  hear: string;
  seconds: number;
  /** The game plays it round and round. */
  loops?: boolean;
  /** Decibels above (or, mostly, below) the other sounds of its kind. */
  level?: number;
  make(tape: Tape): void;
}

type Recipe = Omit<Sound, "kind">;

export const music = (recipe: Recipe): Sound => ({ kind: "music", loops: true, ...recipe });
export const voice = (recipe: Recipe): Sound => ({ kind: "voice", ...recipe });
export const effect = (recipe: Recipe): Sound => ({ kind: "effect", ...recipe });
