/*
 * A short scratch of noise and a tick come before the flame, which is noise that flares up within
 * 50 ms, drops and dies away.
 */
import { curve, struckLevel } from "../kit/curve.ts";
import { rush } from "../kit/noise.ts";
import { effect } from "../kit/sound.ts";
import { tick } from "../kit/things.ts";

export default effect({
  place: 35,
  hear: "A lighter clicks and its small flame catches.",
  seconds: 0.8,
  level: -7,
  make(tape) {
    tape.add(rush({ seconds: 0.06, level: struckLevel(0.004, 0.06), pitch: 4200, ring: 1 }), 0.02, 0.8);
    tape.add(tick(2300), 0.07, 0.7);
    const flame = curve([
      [0, 0],
      [0.05, 1],
      [0.2, 0.4],
      [0.6, 0],
    ]);
    // The flame starts at 0.1, when the scratch has ended at 0.08, and is over at 0.7.
    tape.add(
      rush({
        seconds: 0.6,
        level: flame,
        pitch: curve([
          [0, 900],
          [0.1, 480],
        ]),
        ring: 0.8,
        seed: 2,
      }),
      0.1,
      1.1,
    );
  },
});
