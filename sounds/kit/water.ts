import { Random } from "./random.ts";
import { RATE, render, type Samples } from "./tape.ts";

/**
 * Water sounds by its bubbles. A small one rings high and short; each rises a little in pitch as it nears the surface.
 */
export function bubble(pitch: number, rise = 1): Samples {
  const radius = 3 / pitch;
  const loss = 0.13 / radius + 0.0072 / radius ** 1.5;
  let phase = 0;
  return render(Math.min(0.5, 6 / loss), (time) => {
    phase += (pitch * (1 + rise * 0.12 * loss * time)) / RATE;
    return Math.sin(2 * Math.PI * phase) * Math.exp(-loss * time) * Math.min(1, time * 2500);
  });
}

export interface Bubbles {
  /** Between these two times in seconds. */
  from?: number;
  to: number;
  /** How many. */
  count: number;
  pitch: [low: number, high: number];
  rise?: number;
  /** More than 1 gathers them at the beginning. */
  early?: number;
  seed?: number;
}

/** Scatters bubbles, the large ones louder. */
export function bubbles({ from = 0, to, count, pitch, rise, early = 1, seed = 1 }: Bubbles): Samples {
  const random = new Random(seed);
  const samples = new Float32Array(Math.round((to + 0.5) * RATE));
  for (let i = 0; i < count; i++) {
    const own = pitch[0] * (pitch[1] / pitch[0]) ** random.next();
    const at = Math.round((from + (to - from) * random.next() ** early) * RATE);
    const level = (pitch[0] / own) ** 0.8 * random.between(0.3, 1);
    const sound = bubble(own, rise);
    for (let k = 0; k < sound.length && at + k < samples.length; k++) samples[at + k] += sound[k] * level;
  }
  return samples;
}
