/*
 * Sings each breath as one long "m", so pitch and level glide from note to note without a new
 * start. Times within a breath count from its first note, whose `at` then places the whole on the
 * tape.
 */
import { breaths } from "./blown.ts";
import type { Points } from "./curve.ts";
import type { Note, Player } from "./song.ts";
import { type Person, say } from "./voice.ts";

function hummed(person: Person, notes: Note[], seed: number) {
  const start = notes[0].at;
  const pitch: Points = [[0, notes[0].pitch * 0.96]];
  const level: Points = [[0, notes[0].force]];
  for (const [index, note] of notes.entries()) {
    const at = note.at - start;
    // She slides into each note and leans on it a little.
    if (index) {
      const before = notes[index - 1];
      // Holds the old pitch until just before the new note: one at 0.5 seconds slides from 0.48 to
      // 0.56.
      pitch.push([at - 0.02, before.pitch]);
      level.push([at - 0.1, before.force * 0.9], [at - 0.02, note.force * 0.6]);
    }
    pitch.push([at + 0.06, note.pitch]);
    level.push([at + 0.07, note.force]);
  }
  const seconds = notes.at(-1)!.at + notes.at(-1)!.seconds - start - 0.05;
  return say(person, `m${seconds.toFixed(3)}*1.6`, { pitch, level, tremble: 0.004, seed });
}

/** Someone hums along with closed lips. */
export const humming =
  (person: Person): Player =>
  (notes, tape) => {
    for (const [index, breath] of breaths(notes).entries()) tape.add(hummed(person, breath, index + 1), breath[0].at);
  };
