/*
 * Two splashes 25 frames apart divide the 50 frame loop evenly, and the second is weaker, shorter
 * and seeded differently.
 */
import { effect } from "../kit/sound.ts";
import { splash } from "../kit/water.ts";

export default effect({
  place: 57,
  hear: "Small hands slap the bath water, one after the other.",
  seconds: 50 / 24,
  loops: true,
  level: -5,
  make(tape) {
    // Her hands come down every 25 frames.
    splash(tape, 0.02, { deep: 430, seconds: 0.7, seed: 1 });
    splash(tape, 0.02 + 25 / 24, { deep: 500, seconds: 0.6, gain: 0.85, seed: 2 });
  },
});
