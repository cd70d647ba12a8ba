import { type Curve, curve, struckLevel } from "./curve.ts";
import { rush } from "./noise.ts";
import { Random } from "./random.ts";
import { RATE, render, type Samples, type Tape } from "./tape.ts";

/**
 * Water sounds by its bubbles. A small one rings high and short; each rises a little in pitch as it nears the surface.
 */
export function bubble(pitch: number, rise = 1): Samples {
  const radius = 3 / pitch;
  const loss = 0.13 / radius + 0.0072 / radius ** 1.5;
  let phase = 0;
  return render(Math.min(0.5, 6 / loss), (time) => {
    phase += (pitch * (1 + rise * 0.07 * loss * time)) / RATE;
    return Math.sin(2 * Math.PI * phase) * Math.exp(-loss * time) * Math.min(1, time * pitch * 0.8);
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
  /** How loud at each time. */
  level?: Curve;
  seed?: number;
}

/** Scatters bubbles, the large ones louder. */
export function bubbles({
  from = 0,
  to,
  count,
  pitch,
  rise = 0.6,
  early = 1,
  level = () => 1,
  seed = 1,
}: Bubbles): Samples {
  const random = new Random(seed);
  const samples = new Float32Array(Math.round((to + 0.5) * RATE));
  for (let i = 0; i < count; i++) {
    const own = pitch[0] * (pitch[1] / pitch[0]) ** random.next();
    const time = from + (to - from) * random.next() ** early;
    const at = Math.round(time * RATE);
    const strength = (pitch[0] / own) ** 0.8 * random.between(0.3, 1) * level(time);
    const sound = bubble(own, rise);
    for (let k = 0; k < sound.length && at + k < samples.length; k++) samples[at + k] += sound[k] * strength;
  }
  return samples;
}

/** Something falls into water: the hollow that it leaves, the spray and the drops that follow. */
export function splash(tape: Tape, at: number, { deep, seconds, gain = 1, seed = 1 }: Splash): void {
  const spray = curve([
    [0, 2800],
    [seconds, 1300],
  ]);
  tape.add(bubble(deep, 1.3), at, gain * 0.8);
  tape.add(rush({ seconds, level: struckLevel(0.01, seconds), pitch: spray, ring: 0.5, seed }), at, gain * 0.9);
  const level = struckLevel(0.03, seconds * 1.7);
  tape.add(
    bubbles({ to: seconds, count: Math.round(190 * seconds), pitch: [600, 3800], early: 1.6, level, seed }),
    at + 0.02,
    gain * 0.55,
  );
}

interface Splash {
  /** The pitch of the hollow. */
  deep: number;
  seconds: number;
  gain?: number;
  seed?: number;
}
