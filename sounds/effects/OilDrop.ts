/*
 * Of three bubbles the first two, an octave apart, start within 5 ms, and a higher one follows.
 */
import { effect } from "../kit/sound.ts";
import { bubble } from "../kit/water.ts";

export default effect({
  place: 43,
  hear: "A drop of oil falls: a low, round bloop.",
  seconds: 0.5,
  loops: true,
  level: -7,
  make(tape) {
    tape.add(bubble(430, 2.4), 0.03, 0.7);
    tape.add(bubble(860, 2), 0.035, 0.6);
    tape.add(bubble(1150, 2), 0.12, 0.45);
  },
});
