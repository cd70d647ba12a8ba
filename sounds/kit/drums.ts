import { curve, struckLevel } from "./curve.ts";
import { rush } from "./noise.ts";
import type { Player } from "./song.ts";
import { ring } from "./struck.ts";
import { RATE, render, type Samples } from "./tape.ts";

const drum =
  (hit: (force: number, index: number) => Samples): Player =>
  (notes, tape) => {
    for (const [index, { at, force }] of notes.entries()) tape.add(hit(force, index), at, force);
  };

/** A little egg full of sand. */
export const shaker = drum((force, index) =>
  rush({
    seconds: 0.09,
    level: curve([
      [0, 0],
      [0.012 + 0.012 * (1 - force), 1],
      [0.085, 0],
    ]),
    pitch: 5600,
    ring: 0.9,
    seed: index + 1,
  }),
);

/** A soft beat on a big, loose skin. Small loudspeakers only let its slap through. */
export const softDrum = drum((force) => {
  const level = struckLevel(0.003, 0.32);
  const slap = struckLevel(0.002, 0.09);
  let phase = 0;
  return render(0.32, (time) => {
    phase += (62 + 75 * Math.exp(-time * 38)) / RATE;
    return (Math.sin(2 * Math.PI * phase) * level(time) + 0.4 * Math.sin(1700 * time) * slap(time)) * force;
  });
});

/** A broom on a small drum. */
export const brush = drum((_, index) =>
  rush({ seconds: 0.16, level: struckLevel(0.006, 0.15), pitch: 2600, ring: 0.5, seed: index + 1 }),
);

/** Two hollow pieces of wood. */
export const woodblock = drum((force, index) =>
  ring(
    {
      ringing: [
        [1, 1, 0.07],
        [1.56, 0.4, 0.04],
      ],
      knock: 0.3,
      shorter: 0,
    },
    index % 2 ? 760 : 980,
    force,
  ),
);

export const triangle = drum((force) =>
  ring(
    {
      ringing: [
        [1, 0.6, 1.2],
        [1.63, 1, 0.9],
        [2.41, 0.5, 0.5],
      ],
      shorter: 0,
    },
    2700,
    force,
  ),
);
