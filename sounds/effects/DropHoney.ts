/*
 * Two layers of bubbles, few low ones and more high ones, fill the one second loop over a steady
 * bed of noise.
 */
import { rush } from "../kit/noise.ts";
import { effect } from "../kit/sound.ts";
import { around } from "../kit/things.ts";
import { bubbles } from "../kit/water.ts";

export default effect({
  place: 22,
  hear: "Honey runs slowly into water: low, round and thick.",
  seconds: 1,
  loops: true,
  level: -5,
  make(tape) {
    tape.add(bubbles({ to: 1, count: 14, pitch: [360, 900], rise: 1.6 }), 0, 0.8);
    tape.add(bubbles({ to: 1, count: 26, pitch: [850, 1900], rise: 1.2, seed: 2 }), 0, 0.6);
    // The helper decides the length, so the noise must use the seconds it is handed.
    around(tape, (seconds) => rush({ seconds, level: () => 1, pitch: 520, ring: 0.9, seed: 3 }), 0.12);
  },
});
