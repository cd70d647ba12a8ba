/*
 * Two leaps of 31 frames fill the 62 frame loop; each is a rising tone with a bubble, then a
 * splash.
 */
import { curve, heldLevel } from "../kit/curve.ts";
import { effect } from "../kit/sound.ts";
import { tone } from "../kit/tone.ts";
import { bubble, splash } from "../kit/water.ts";

export default effect({
  place: 27,
  hear: "A goldfish leaps out of its bowl, bloop, and falls back with a small splash. Twice.",
  seconds: 62 / 24,
  loops: true,
  level: -5,
  make(tape) {
    for (const leap of [0, 1]) {
      // The picture of the leap lasts 31 frames; the fish meets the water at frame 18.
      const start = (leap * 31) / 24;
      const up = curve([
        [0, 420 + leap * 40],
        [0.16, 980 + leap * 70],
      ]);
      tape.add(tone(0.2, up, heldLevel(0.02, 0.1, 0.2)), start + 0.03, 0.5);
      tape.add(bubble(840), start + 0.03, 0.7);
      // The second splash starts at (31 + 18) / 24, about 2.04 seconds, and its 0.42 seconds end
      // at 2.46, inside the loop's 2.58.
      splash(tape, start + 18 / 24, { deep: 620, seconds: 0.42, gain: 0.7, seed: leap + 1 });
    }
  },
});
