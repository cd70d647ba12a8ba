/*
 * Three petals, 0.3 seconds apart, are each a quick whisper of rising noise with a bubble 20 ms
 * in.
 */
import { curve } from "../kit/curve.ts";
import { rush } from "../kit/noise.ts";
import { effect } from "../kit/sound.ts";
import { bubble } from "../kit/water.ts";

export default effect({
  place: 50,
  hear: "Rose petals are plucked, one after the other: a soft tear and a whisper.",
  seconds: 0.95,
  level: -7,
  make(tape) {
    for (const [index, at] of [0.02, 0.32, 0.62].entries()) {
      const whisper = curve([
        [0, 0],
        [0.03, 1],
        [0.22, 0],
      ]);
      // The start climbs, 2200, 2450, 2700, but the end stays at 3800, so the sweep narrows from
      // petal to petal.
      const pitch = curve([
        [0, 2200 + index * 250],
        [0.2, 3800],
      ]);
      tape.add(rush({ seconds: 0.22, level: whisper, pitch, ring: 0.9, seed: index + 1 }), at, 0.6);
      tape.add(bubble(700 + index * 110), at + 0.02, 0.5);
    }
  },
});
