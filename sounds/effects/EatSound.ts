/*
 * Three bites are spread unevenly over the loop, each a falling sweep of noise with grains on top
 * and a bubble after it.
 */
import { curve } from "../kit/curve.ts";
import { rush } from "../kit/noise.ts";
import { effect } from "../kit/sound.ts";
import { grains } from "../kit/things.ts";
import { bubble } from "../kit/water.ts";

export default effect({
  place: 25,
  hear: "Someone small munches cake with a full mouth.",
  seconds: 1.25,
  loops: true,
  level: -6,
  make(tape) {
    for (const [index, at] of [0.04, 0.35, 0.74].entries()) {
      const bite = curve([
        [0, 0],
        [0.03, 1],
        [0.16, 0],
      ]);
      tape.add(
        rush({
          seconds: 0.16,
          level: bite,
          pitch: curve([
            [0, 1500],
            [0.16, 700],
          ]),
          ring: 1,
          seed: index + 1,
        }),
        at,
      );
      tape.add(grains(9, 0.11, [700, 1700], index + 1), at, 0.3);
      // The bubble comes 10 ms after the 0.16 second bite has ended, and its pitch rises from bite
      // to bite: 520, 560, 600.
      tape.add(bubble(520 + index * 40), at + 0.17, 0.3);
    }
  },
});
