/** Samples a second in every sound of the game. */
export const RATE = 44100;

export type Samples = Float32Array<ArrayBuffer>;

/** Seconds of sound, each sample told by its time. */
export function render(seconds: number, sample: (time: number, index: number) => number): Samples {
  const samples = new Float32Array(Math.round(seconds * RATE));
  for (let i = 0; i < samples.length; i++) samples[i] = sample(i / RATE, i);
  return samples;
}

/** Lays a sound over others, from one of their samples on. What would go past their end is lost. */
export function mix(samples: Samples, sound: Samples, from: number, gain = 1): void {
  const length = Math.min(sound.length, samples.length - from);
  for (let i = 0; i < length; i++) samples[from + i] += sound[i] * gain;
}

/**
 * What a recipe records on. A looping tape is a ring: what rings on past its end is heard at its start, as in the
 * second and every later round.
 */
export class Tape {
  samples: Samples;

  constructor(
    readonly seconds: number,
    readonly loops: boolean,
  ) {
    this.samples = new Float32Array(Math.round(seconds * RATE));
  }

  add(sound: Samples, at = 0, gain = 1): this {
    const { length } = this.samples;
    let place = Math.round(at * RATE);
    if (this.loops) place = ((place % length) + length) % length;
    for (const sample of sound) {
      if (place >= length) {
        if (!this.loops) break;
        place = 0;
      }
      if (place >= 0) this.samples[place] += sample * gain;
      place++;
    }
    return this;
  }

  /**
   * Runs the whole tape through an effect. On a ring the effect first hears some rounds, so that its echoes have
   * settled when the round that is kept begins.
   */
  through(effect: (samples: Samples) => Samples, settling = 2): this {
    if (!this.loops) {
      this.samples = effect(this.samples);
      return this;
    }
    const { length } = this.samples;
    const rounds = 1 + Math.ceil((settling * RATE) / length);
    const long = new Float32Array(length * rounds);
    for (let round = 0; round < rounds; round++) long.set(this.samples, round * length);
    this.samples = effect(long).slice(length * (rounds - 1), length * rounds);
    return this;
  }
}
