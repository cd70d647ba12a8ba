import { type Curve, curve, struckLevel } from "./curve.ts";
import { rush } from "./noise.ts";
import { Random } from "./random.ts";
import { mix, RATE, render, type Samples, type Tape } from "./tape.ts";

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

interface Bubbles {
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
    mix(samples, bubble(own, rise), at, strength);
  }
  return samples;
}

interface Splash {
  /** The pitch of the hollow. */
  deep: number;
  seconds: number;
  gain?: number;
  seed?: number;
}

/** Something falls into water: a slap, the hollow behind it closes with a bloop, and what flew up patters down. */
export function splash(tape: Tape, at: number, { deep, seconds, gain = 1, seed = 1 }: Splash): void {
  const slap = struckLevel(0.003, 0.1);
  const thrown = curve([
    [0, 0],
    [0.05, 1],
    [seconds * 0.35, 0.4],
    [seconds * 0.9, 0],
  ]);
  const spray = curve([
    [0, 3000],
    [seconds, 1500],
  ]);
  const falling = curve([
    [seconds * 0.2, 0.5],
    [seconds * 0.4, 1],
    [seconds, 0.3],
  ]);
  tape.add(rush({ seconds: 0.1, level: slap, pitch: 1100, ring: 0.5, seed }), at, gain * 0.8);
  tape.add(rush({ seconds, level: thrown, pitch: spray, ring: 0.5, seed: seed + 20 }), at, gain * 0.45);
  tape.add(bubble(deep, 2.4), at + 0.05, gain);
  tape.add(bubble(deep * 1.6, 2), at + 0.1, gain * 0.5);
  const drops = { from: seconds * 0.2, to: seconds, count: Math.round(70 * seconds), level: falling, seed };
  tape.add(bubbles({ ...drops, pitch: [700, 3200] }), at, gain * 0.75);
}
