import { type Points, struckLevel } from "./curve.ts";
import { Random } from "./random.ts";
import { RATE, type Samples } from "./tape.ts";
import { type Person, say } from "./voice.ts";

interface Laughter {
  /** One for the whole bout: "ah" laughs from the belly, "i" giggles. */
  vowel: string;
  pulses: number;
  /** Seconds from pulse to pulse. */
  beat: number;
  /** The pitch of the first pulse and of the last. */
  pitch: [from: number, to: number];
  seed?: number;
}

/** Seconds of breath before each pulse sounds. */
const BREATH = 0.045;
/** Each pulse strikes and dies away at once; what is heard until the next is breath. */
const pulse = struckLevel(0.014, 0.27);
const BETWEEN = 0.3;

/** "Ha ha ha": each pulse jumps up and sinks, and the whole laugh sinks and grows softer. */
export function laugh(person: Person, { vowel, pulses, beat, pitch, seed = 1 }: Laughter): Samples {
  const random = new Random(seed);
  const curve: Points = [];
  const forces: number[] = [];
  const open = Math.min(0.1, beat * 0.5);
  const word = `h${BREATH}*.6 ${vowel}${open.toFixed(3)} h${(beat - BREATH - open).toFixed(3)}*.45`;
  for (let index = 0; index < pulses; index++) {
    const way = index / Math.max(1, pulses - 1);
    const top = (pitch[0] + (pitch[1] - pitch[0]) * way) * (1 + 0.04 * random.wobble());
    const at = index * beat + BREATH;
    curve.push([at - 0.03, top * 0.92], [at + 0.03, top * 1.05], [at + open, top * 0.82]);
    // The second pulse is mostly the strongest: one has to get going.
    forces.push((index === 0 ? 0.85 : 0.9 ** (index - 1)) * random.between(0.93, 1));
  }
  const said = say(person, Array(pulses).fill(word).join(" "), { pitch: curve, seed });
  return said.map((sample, i) => {
    const time = i / RATE;
    const index = Math.min(pulses - 1, Math.floor(time / beat));
    const since = time - index * beat - BREATH + 0.01;
    return sample * forces[index] * (since < 0 ? BETWEEN : BETWEEN + (1 - BETWEEN) * pulse(since));
  });
}
