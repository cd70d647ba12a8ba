/*
 * The loop holds two circles, one per second, each a swell of noise whose pitch rises and falls,
 * with a few bubbles inside.
 */
import { curve } from "../kit/curve.ts";
import { rush } from "../kit/noise.ts";
import { effect } from "../kit/sound.ts";
import { bubbles } from "../kit/water.ts";

export default effect({
  place: 30,
  hear: "Oily hands rub a head in slow circles.",
  seconds: 2,
  loops: true,
  level: -9,
  make(tape) {
    for (const half of [0, 1]) {
      const circle = curve([
        [0, 0],
        [0.35, 1],
        [0.6, 0.5],
        [0.95, 0],
      ]);
      const palm = curve([
        [0, 500],
        [0.4, 950],
        [0.95, 600],
      ]);
      // A circle lasts from half + 0.02 to half + 0.97, so the noise is at zero between circles
      // and across the loop's join.
      tape.add(rush({ seconds: 0.95, level: circle, pitch: palm, ring: 0.9, seed: half + 1 }), half + 0.02);
      tape.add(bubbles({ to: 0.6, count: 7, pitch: [600, 1400], seed: half + 1 }), half + 0.12, 0.2);
    }
  },
});
