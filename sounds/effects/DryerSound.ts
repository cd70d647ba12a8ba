/*
 * Two steady beds of noise, one low and one high, lie over a fixed tone. That tone makes 156 * 1.5
 * = 234 turns in the loop, so a new pitch or length must again give a whole number.
 */
import { rush } from "../kit/noise.ts";
import { effect } from "../kit/sound.ts";
import { around } from "../kit/things.ts";
import { tone } from "../kit/tone.ts";

export default effect({
  place: 24,
  hear: "A hair dryer on its gentle step: warm air over a quiet motor.",
  seconds: 1.5,
  loops: true,
  level: -9,
  make(tape) {
    around(tape, (seconds) => rush({ seconds, level: () => 1, pitch: 900, ring: 0.5, seed: 1 }));
    around(tape, (seconds) => rush({ seconds, level: () => 1, pitch: 2600, ring: 0.6, seed: 2 }), 0.35);
    // Whole turns in the loop, so that the motor runs through.
    tape.add(
      tone(
        1.5,
        () => 156,
        () => 1,
        [0.5, 0.8, 0.3, 0.2],
      ),
      0,
      0.07,
    );
  },
});
