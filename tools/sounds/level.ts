import { loudestMoment, loudness } from "../../sounds/kit/loudness.ts";
import type { Sound } from "../../sounds/kit/sound.ts";
import { RATE, type Samples } from "../../sounds/kit/tape.ts";

/** How loud each kind is, in LUFS. Music lies under what happens. */
const LOUDNESS = { music: -18, voice: -16, effect: -15 };

/** No sample goes beyond this, so that the MP3 doesn't clip, nor what sounds together. Levels play music at half. */
const CEILING = { music: 0.75, voice: 0.7, effect: 0.7 };

export const wantedLoudness = ({ kind, level = 0 }: Sound) => LOUDNESS[kind] + level;

export function measuredLoudness({ kind, loops }: Sound, samples: Float32Array, rate: number): number {
  return (kind === "music" ? loudness : loudestMoment)(samples, rate, loops);
}

/** Rounds off what would go beyond the ceiling and leaves the rest as it is. */
function rounded(sample: number, ceiling: number): number {
  const knee = ceiling * 0.7;
  const over = Math.abs(sample) - knee;
  if (over <= 0) return sample;
  const room = ceiling - knee;
  return Math.sign(sample) * (knee + room * Math.tanh(over / room));
}

/** Brings a sound to its loudness and, if it doesn't loop, lets it begin and end in silence. */
export function levelled(sound: Sound, samples: Samples): Samples {
  const gain = 10 ** ((wantedLoudness(sound) - measuredLoudness(sound, samples, RATE)) / 20);
  const out = samples.map((sample) => rounded(sample * gain, CEILING[sound.kind]));
  if (sound.loops) return out;
  const [fadeIn, fadeOut] = [0.001 * RATE, Math.min(0.03 * RATE, samples.length / 4)];
  return out.map((sample, i) => sample * Math.min(1, i / fadeIn, (out.length - 1 - i) / fadeOut));
}
