/*
 * Three gulps 0.43 seconds apart, each a gliding tone with two bubbles behind it, are followed by
 * one breath.
 */
import { curve, heldLevel } from "../kit/curve.ts";
import { rush } from "../kit/noise.ts";
import { effect } from "../kit/sound.ts";
import { tone } from "../kit/tone.ts";
import { bubble } from "../kit/water.ts";

export default effect({
  place: 20,
  hear: "Someone small drinks with joy: gulp, gulp, gulp, and a breath.",
  seconds: 2,
  loops: true,
  level: -6,
  make(tape) {
    for (const [index, at] of [0.05, 0.48, 0.91].entries()) {
      // The glide moves up with each gulp: it runs from 330 to 720 in the first and from 360 to
      // 780 in the third.
      const gulp = curve([
        [0, 330 + index * 15],
        [0.05, 400],
        [0.13, 720 + index * 30],
      ]);
      tape.add(tone(0.15, gulp, heldLevel(0.02, 0.07, 0.15), [1, 0.6, 0.35, 0.15]), at);
      tape.add(bubble(820 + index * 70, 2), at + 0.12, 0.8);
      tape.add(bubble(1250 - index * 60, 2), at + 0.16, 0.35);
    }
    const breath = curve([
      [0, 0],
      [0.1, 1],
      [0.35, 0],
    ]);
    // The breath ends at 1.42 + 0.35 = 1.77, which leaves 0.23 seconds of rest before the loop
    // begins again.
    tape.add(rush({ seconds: 0.35, level: breath, pitch: 1500 }), 1.42, 0.16);
  },
});
