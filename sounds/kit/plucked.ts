import { Filter } from "./filter.ts";
import { Random } from "./random.ts";
import type { Note, Player } from "./song.ts";
import { RATE, type Samples } from "./tape.ts";

interface StringKind {
  /** The finger is softer than a plectrum: above this pitch little sounds. */
  soft: number;
  /** Seconds in which an open string rings out. */
  decay: number;
  /** Where it is plucked, as part of its length. */
  place: number;
  /** The string rings on for this long after the note. */
  after: number;
  /** The pitch at which the wood answers, and how much. */
  wood: [pitch: number, level: number];
}

/** A string as a wave that runs to and fro and loses its edges on the way. */
function pluck(kind: StringKind, { pitch, seconds, force }: Note, seed: number): Samples {
  const period = RATE / pitch;
  const whole = Math.floor(period - 0.5 - 0.1);
  const rest = period - 0.5 - whole;
  const bend = (1 - rest) / (1 + rest);
  const wave = displaced(kind, whole, force, seed);
  const length = Math.round(Math.min(kind.decay, seconds + kind.after) * RATE);
  const samples = new Float32Array(length);
  const keep = 10 ** ((-3 * period) / (kind.decay * RATE));
  let place = 0;
  let last = 0;
  let bent = 0;
  let before = 0;
  for (let i = 0; i < length; i++) {
    const now = wave[place];
    const averaged = (now + last) * 0.5 * keep;
    last = now;
    bent = bend * averaged + before - bend * bent;
    before = averaged;
    wave[place] = bent;
    place = (place + 1) % whole;
    samples[i] = now;
  }
  const body = new Filter("band", 1.5);
  const release = Math.min(length, Math.round(0.12 * RATE));
  return samples.map((sample, i) => {
    const end = Math.min(1, (length - i) / release);
    return (sample + body.next(sample, kind.wood[0]) * kind.wood[1]) * end * end;
  });
}

/** The string as the finger leaves it. */
function displaced({ soft, place }: StringKind, length: number, force: number, seed: number): Samples {
  const random = new Random(seed);
  const raw = Float32Array.from({ length }, () => random.next() * 2 - 1);
  const comb = Math.max(1, Math.round(length * place));
  const filter = new Filter("low", 0.6);
  const shaped = new Float32Array(length);
  for (let round = 0; round < 2; round++) {
    for (let i = 0; i < length; i++) {
      shaped[i] = filter.next(raw[i] - raw[(i + length - comb) % length], soft * (0.6 + 0.4 * force));
    }
  }
  const mean = shaped.reduce((sum, value) => sum + value, 0) / length;
  const power = Math.sqrt(shaped.reduce((sum, value) => sum + (value - mean) ** 2, 0) / length);
  return shaped.map((value) => ((value - mean) / power) * 0.4);
}

const plucked =
  (kind: StringKind): Player =>
  (notes, tape) => {
    for (const [index, note] of notes.entries()) tape.add(pluck(kind, note, index + 1), note.at, note.force);
  };

/** Four nylon strings on a small box: cheerful. */
export const ukulele = plucked({ soft: 2600, decay: 1.6, place: 0.22, after: 0.12, wood: [420, 0.6] });

/** Long strings that ring into each other. */
export const harp = plucked({ soft: 1700, decay: 3.6, place: 0.4, after: 1.6, wood: [240, 0.3] });

/** Violins plucked with the finger: short and light. */
export const pizzicato = plucked({ soft: 2000, decay: 0.7, place: 0.3, after: 0.2, wood: [480, 0.9] });

/** A double bass, plucked. */
export const bass = plucked({ soft: 700, decay: 2.2, place: 0.3, after: 0.05, wood: [190, 0.8] });
