import { struckLevel } from "./curve.ts";
import { rush } from "./noise.ts";
import type { Note, Player } from "./song.ts";
import { mix, RATE, type Samples } from "./tape.ts";

/** One way in which a struck thing rings: pitch and level against the lowest, and how long it rings. */
type Ringing = [ratio: number, level: number, decay: number];

interface Body {
  ringing: Ringing[];
  /** The knock of the mallet. */
  knock?: number;
  /** Seconds in which the tone rises: felt is slower than wood. */
  attack?: number;
  /** High keys ring shorter by this power. */
  shorter?: number;
}

/** Rings a body at a pitch. Also used for glasses, boxes, doors and all that is knocked. */
export function ring({ ringing, knock = 0, attack = 0.0015, shorter = 0.5 }: Body, pitch: number, force = 1): Samples {
  const scale = (440 / pitch) ** shorter;
  const longest = Math.max(...ringing.map(([, , decay]) => decay)) * scale;
  const samples = new Float32Array(Math.round(longest * RATE));
  for (const [index, [ratio, level, decay]] of ringing.entries()) {
    const turn = (2 * Math.PI * pitch * ratio) / RATE;
    if (turn > 2.6) continue;
    // A softer blow excites the high tones less.
    const strength = level * force ** (index ? 1.6 : 1);
    const loss = 10 ** (-3 / (decay * scale * RATE));
    const length = Math.min(samples.length, Math.round(decay * scale * RATE));
    let amplitude = strength;
    for (let i = 0; i < length; i++) {
      samples[i] += Math.sin(turn * i) * amplitude * Math.min(1, i / RATE / attack);
      amplitude *= loss;
    }
  }
  if (knock) {
    const blow = rush({ seconds: 0.03, level: struckLevel(0.001, 0.02), pitch: Math.min(5000, pitch * 3), seed: 3 });
    mix(samples, blow, 0, knock * force);
  }
  const fade = Math.min(samples.length, 400);
  for (let i = 0; i < fade; i++) samples[samples.length - 1 - i] *= i / fade;
  return samples;
}

const struck =
  (body: Body): Player =>
  (notes: Note[], tape) => {
    for (const { at, pitch, force } of notes) tape.add(ring(body, pitch, force), at);
  };

/** Wooden bars with pipes under them: warm and round. */
export const marimba = struck({
  ringing: [
    [1, 1, 0.9],
    [3.93, 0.22, 0.22],
    [9.2, 0.05, 0.06],
  ],
  knock: 0.12,
});

/** Small steel bars: bright and clear. */
export const glockenspiel = struck({
  ringing: [
    [1, 1, 2.2],
    [2.76, 0.16, 0.8],
    [5.4, 0.08, 0.3],
  ],
  attack: 0.001,
});

/** Steel plates over wooden boxes: a soft little bell. */
export const celesta = struck({
  ringing: [
    [1, 1, 1.5],
    [2, 0.1, 0.9],
    [4.02, 0.12, 0.25],
  ],
  knock: 0.03,
  attack: 0.002,
});

/** The comb of a music box: a fine plink over a thin, sweet tone. */
export const musicBox = struck({
  ringing: [
    [1, 1, 1.7],
    [2.002, 0.2, 1],
    [3.01, 0.1, 0.5],
    [6.27, 0.12, 0.12],
  ],
  attack: 0.0008,
});

/** Steel tongues on a wooden box, plucked with the thumbs. */
export const kalimba = struck({
  ringing: [
    [1, 1, 1.1],
    [2.01, 0.08, 0.5],
    [5.9, 0.09, 0.1],
  ],
  knock: 0.16,
  attack: 0.002,
});

/** Little steel rods struck by plastic hammers. */
export const toyPiano = struck({
  ringing: [
    [1, 1, 1],
    [1.003, 0.35, 1.2],
    [3.02, 0.12, 0.4],
    [6.27, 0.16, 0.12],
  ],
  knock: 0.3,
  attack: 0.0008,
});

/** A piano with felt before its strings, for tired people. */
export const feltPiano = struck({
  ringing: Array.from({ length: 9 }, (_, i): Ringing => {
    const k = i + 1;
    return [k * Math.sqrt(1 + 0.0004 * k * k), 1 / k ** 1.9, 3.2 / k ** 0.7];
  }),
  knock: 0.04,
  attack: 0.006,
});
