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
      const gulp = curve([
        [0, 210 + index * 12],
        [0.05, 260],
        [0.13, 470 + index * 20],
      ]);
      tape.add(tone(0.15, gulp, heldLevel(0.02, 0.07, 0.15), [1, 0.3, 0.08]), at);
      tape.add(bubble(640 + index * 60, 2), at + 0.12, 0.5);
    }
    const breath = curve([
      [0, 0],
      [0.1, 1],
      [0.35, 0],
    ]);
    tape.add(rush({ seconds: 0.35, level: breath, pitch: 1500 }), 1.42, 0.16);
  },
});
