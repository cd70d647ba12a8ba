/*
 * Wind instruments are built sample by sample from summed sines and a little filtered noise. A
 * player splits its notes into breaths, renders each breath into one buffer and adds it to the
 * tape where its first note starts. Inside a breath, phase, pitch and level carry over from note
 * to note, so the notes are slurred.
 */
import { Filter } from "./filter.ts";
import { Random } from "./random.ts";
import type { Note, Player } from "./song.ts";
import { RATE, type Samples } from "./tape.ts";

interface Pipe {
  /** Levels of the overtones, the lowest first. */
  tones: number[];
  breath: number;
  /**
   * Share of the pitch by which it trembles; loudness trembles 12 times as far, so 0.005 means 0.5
   * and 6 percent.
   */
  vibrato: number;
  /** How much each new note is tongued. */
  tongue: number;
  /** Seconds in which it slides to the next note. */
  slide?: number;
}

/** Notes that follow each other without a rest are one breath. */
export function breaths(notes: Note[]): Note[][] {
  // Notes must come in order of time. A gap under 30 ms joins a note to the breath before it, and
  // so does an overlap; an empty list gives no breaths.
  const found: Note[][] = [];
  for (const note of notes) {
    const last = found.at(-1)?.at(-1);
    if (last && note.at - (last.at + last.seconds) < 0.03) found.at(-1)?.push(note);
    else found.push([note]);
  }
  return found;
}

/** Moves towards a goal as lips and lungs do. */
class Follower {
  private readonly part: number;
  constructor(
    seconds: number,
    public value: number,
  ) {
    // Called once per sample, it covers about 63 percent of the way to a steady goal in the given
    // seconds.
    this.part = 1 - Math.exp(-1 / (seconds * RATE));
  }
  to(goal: number): number {
    this.value += (goal - this.value) * this.part;
    return this.value;
  }
}

function blow(pipe: Pipe, notes: Note[], seed: number): Samples {
  const start = notes[0].at;
  // The goal drops to silence 50 ms before the last note's end, and the buffer runs 0.2 seconds
  // past that so the level can die away.
  const end = notes.at(-1)!.at + notes.at(-1)!.seconds - start - 0.05;
  const samples = new Float32Array(Math.round((end + 0.2) * RATE));
  const random = new Random(seed);
  const air = new Filter("band", 2);
  // It starts 2.5 percent flat, so each breath scoops up into its first note.
  const pitch = new Follower(pipe.slide ?? 0.011, notes[0].pitch * 0.975);
  const level = new Follower(0.018, 0);
  const wave = new Follower(0.12, 0);
  let current = 0;
  let phase = 0;
  for (let i = 0; i < samples.length; i++) {
    const time = i / RATE;
    while (current < notes.length - 1 && time >= notes[current + 1].at - start) current++;
    const note = notes[current];
    const since = time - (note.at - start);
    const tongued = current > 0 && since < 0.022 ? 1 - pipe.tongue : 1;
    const swell = 0.88 + 0.12 * Math.sin(Math.PI * Math.min(1, since / note.seconds));
    const loud = level.to(time < end ? note.force * tongued * swell : 0);
    const trembling = wave.to(since > 0.22 && note.seconds > 0.35 ? pipe.vibrato : 0);
    const tremble = Math.sin(2 * Math.PI * 5.1 * time);
    // Phase is summed step by step, so a change of pitch bends the wave without a jump.
    phase += (pitch.to(note.pitch) * (1 + trembling * tremble)) / RATE;
    let tone = 0;
    for (const [k, strength] of pipe.tones.entries()) {
      // Higher overtones fade sooner: at loud 0.5 the lowest keeps its full strength here, the
      // fourth about 48 percent.
      tone += Math.sin(2 * Math.PI * phase * (k + 1)) * strength * loud ** (k * 0.35);
    }
    const hiss = air.next(random.next() * 2 - 1, Math.min(6000, note.pitch * 2)) * pipe.breath;
    samples[i] = (tone + hiss) * loud * (1 + trembling * 12 * tremble);
  }
  return samples;
}

const blown =
  (pipe: Pipe): Player =>
  (notes, tape) => {
    for (const [index, breath] of breaths(notes).entries()) {
      tape.add(blow(pipe, breath, index + 1), breath[0].at);
    }
  };

/** Someone whistling to himself. */
export const whistle = blown({ tones: [1, 0.07, 0.025], breath: 0.16, vibrato: 0.007, tongue: 0.25, slide: 0.022 });

/** A round clay flute. */
export const ocarina = blown({ tones: [1, 0.1, 0.16, 0.03], breath: 0.1, vibrato: 0.004, tongue: 0.5 });

/** A warm low flute. */
export const flute = blown({ tones: [1, 0.4, 0.16, 0.07, 0.03], breath: 0.13, vibrato: 0.005, tongue: 0.3 });

/** A clarinet, played softly. */
export const clarinet = blown({
  tones: [1, 0.04, 0.38, 0.05, 0.16, 0.04, 0.06],
  breath: 0.04,
  vibrato: 0.002,
  tongue: 0.45,
});

/** Muted brass far away. */
export const horn = blown({
  tones: [1, 0.75, 0.5, 0.3, 0.16, 0.08, 0.04],
  breath: 0.03,
  vibrato: 0.003,
  tongue: 0.55,
});
