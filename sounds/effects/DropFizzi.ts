/*
 * Six plops, each a bubble with a higher one 20 ms behind it, fall within a quarter of a second
 * over a field of small bubbles and a hiss.
 */
import { struckLevel } from "../kit/curve.ts";
import { rush } from "../kit/noise.ts";
import { effect } from "../kit/sound.ts";
import { bubble, bubbles } from "../kit/water.ts";

export default effect({
  place: 21,
  hear: "Six bath balls plop into the milk, one after the other, and fizz at once.",
  seconds: 0.9,
  level: -3,
  make(tape) {
    // The bowl is empty within eight frames, and the sound is stopped after fifteen.
    for (const [index, at] of [0.04, 0.09, 0.125, 0.17, 0.21, 0.27].entries()) {
      // This list runs side by side with the list of times: a seventh time without a seventh pitch
      // would read undefined here.
      const pitch = [470, 620, 530, 700, 580, 500][index];
      tape.add(bubble(pitch, 2.4), at, 0.8);
      tape.add(bubble(pitch * 1.9, 2), at + 0.02, 0.45);
    }
    const fizz = struckLevel(0.12, 1.8);
    tape.add(bubbles({ to: 0.8, count: 420, pitch: [2600, 8000], early: 1.1, level: fizz, seed: 2 }), 0.08, 0.9);
    tape.add(rush({ seconds: 0.8, level: struckLevel(0.15, 1.2), pitch: 5600 }), 0.08, 0.45);
  },
});
