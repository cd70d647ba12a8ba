import { curve, struckLevel } from "./curve.ts";
import { rush } from "./noise.ts";
import { Random } from "./random.ts";
import { ring } from "./struck.ts";
import { mix, RATE, type Samples, type Tape } from "./tape.ts";

/** Wood that is knocked: a door at 130 hertz, a box at 400. */
export const wood = (pitch: number, force = 1): Samples =>
  ring(
    {
      ringing: [
        [1, 1, 0.16],
        [1.62, 0.7, 0.11],
        [2.57, 0.45, 0.08],
        [4.1, 0.25, 0.05],
      ],
      knock: 0.5,
      shorter: 0,
    },
    pitch,
    force,
  );

/** Two hard little things that meet: a latch, a switch, a bead. */
export const tick = (pitch: number, force = 1): Samples =>
  ring(
    {
      ringing: [
        [1, 1, 0.022],
        [1.71, 0.6, 0.014],
        [2.43, 0.3, 0.01],
      ],
      attack: 0.0003,
      shorter: 0,
    },
    pitch,
    force,
  );

/** Grains or beads that fall: ticks gathered around a moment. */
export function grains(count: number, seconds: number, pitch: [number, number], seed = 1): Samples {
  const random = new Random(seed);
  const samples = new Float32Array(Math.round((seconds + 0.05) * RATE));
  for (let i = 0; i < count; i++) {
    const at = Math.round(((random.next() + random.next()) / 2) * seconds * RATE);
    mix(samples, tick(random.between(...pitch), random.between(0.2, 1)), at);
  }
  return samples;
}

/** Two palms. */
export const clap = (pitch: number, seed: number): Samples =>
  rush({ seconds: 0.09, level: struckLevel(0.0015, 0.075), pitch, ring: 1.1, seed });

/** One round of a skipping rope: feet leave the ground, the rope swishes under them and taps it. */
export function skippingRope(tape: Tape): void {
  const swish = curve([
    [0, 0],
    [0.12, 1],
    [0.2, 0],
  ]);
  tape.add(wood(210), 0.01, 0.5);
  tape.add(
    rush({
      seconds: 0.2,
      level: swish,
      pitch: curve([
        [0, 700],
        [0.12, 2100],
        [0.2, 1200],
      ]),
      ring: 1.3,
    }),
    0.09,
  );
  tape.add(tick(900), 0.215, 0.6);
}

/**
 * Lays an even sound around a looping tape: it is a little longer than the tape, and its end fades out where its
 * beginning fades in.
 */
export function around(tape: Tape, sound: (seconds: number) => Samples, gain = 1): void {
  const overlap = Math.min(0.3, tape.seconds / 2);
  const samples = sound(tape.seconds + overlap);
  const part = (i: number) => Math.min(1, i / RATE / overlap, (samples.length - i) / RATE / overlap);
  tape.add(
    samples.map((sample, i) => sample * Math.sin((part(i) * Math.PI) / 2)),
    0,
    gain,
  );
}
