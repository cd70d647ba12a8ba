import type { Look } from "../kit/definition.ts";
import type { Handle } from "../page/handles.ts";
import { quietBut } from "./moods.ts";
import type { State } from "./states.ts";

/** Where every pose of the heroine stands in her state clips, so that a change of mood never moves her. */
export const poseLook: Look = { x: -2.4, y: -55.5, pivot: [0, -0.3] };

/** A pose under its label, and the mood sounds that may go on while she is in it. */
export const pose = (label: string, shows?: string, ...sounds: Handle[]): State => ({
  label,
  shows,
  enter: quietBut(...sounds),
});

const moods = {
  watch: "WatchSND",
  tense: "tensedSND",
  sobbing: "sobbingSND",
  cry: "CrySND",
  clap: "clapSND",
  laugh: "LaughSND",
  happy: "LaughSND",
} as const;

/** A pose that is a mood, with the sound of that mood. */
export const mood = (label: keyof typeof moods, shows?: string): State => pose(label, shows, moods[label]);

/** A look that can sour, as she holds or wears something: calm, tense and sobbing. Her moods step through these frames. */
export function souring(look: string, calm: string, tense: string, sobbing?: string): State[] {
  const states = [pose(`Expnormal${look}`, calm), pose(`Exptense${look}`, tense, "tensedSND")];
  return sobbing ? [...states, pose(`Expsobbing${look}`, sobbing, "sobbingSND")] : states;
}
