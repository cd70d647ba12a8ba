import type { Points } from "./curve.ts";
import { Random } from "./random.ts";
import type { Samples } from "./tape.ts";
import { type Person, say } from "./voice.ts";

export interface Laughter {
  /** One vowel a pulse: "ah ah e i". */
  vowels: string;
  /** Seconds from pulse to pulse. */
  beat: number;
  /** The pitch of the first pulse and of the last. */
  pitch: [from: number, to: number];
  seed?: number;
}

const phone = (name: string, seconds: number, force: number) => `${name}${seconds.toFixed(3)}*${force.toFixed(2)}`;

/** "Ha ha ha": each pulse starts with breath, jumps up and sinks; the whole laugh sinks and grows weaker. */
export function laugh(person: Person, { vowels, beat, pitch, seed = 1 }: Laughter): Samples {
  const pulses = vowels.split(/\s+/);
  const curve: Points = [];
  const words: string[] = [];
  const random = new Random(seed);
  for (const [index, vowel] of pulses.entries()) {
    const way = index / Math.max(1, pulses.length - 1);
    const top = (pitch[0] + (pitch[1] - pitch[0]) * way) * (1 + 0.05 * random.wobble());
    // The second pulse is mostly the strongest: one has to get going.
    const force = index === 0 ? 0.8 : 1.05 - 0.5 * way;
    const open = beat * (index === pulses.length - 1 ? 0.8 : random.between(0.48, 0.6));
    const at = index * beat;
    curve.push([at, top * 0.9], [at + beat * 0.4, top * 1.04], [at + beat * 0.95, top * 0.8]);
    words.push(
      phone("h", beat * 0.34, 0.6 * force),
      phone(vowel, open, force),
      phone("h", Math.max(0.01, beat * 0.66 - open), 0.3 * force),
    );
  }
  return say(person, words.join(" "), { pitch: curve, seed });
}
