import { struckLevel } from "../kit/curve.ts";
import { rush } from "../kit/noise.ts";
import { effect } from "../kit/sound.ts";
import { bubble, bubbles } from "../kit/water.ts";

export default effect({
  place: 57,
  hear: "Small hands slap the bath water, one after the other.",
  seconds: 50 / 24,
  loops: true,
  level: -5,
  make(tape) {
    for (const slap of [0, 1]) {
      const at = 0.02 + (slap * 25) / 24;
      tape.add(bubble(300 + slap * 40, 1.5), at, 0.9);
      tape.add(
        rush({ seconds: 0.4, level: struckLevel(0.008, 0.4), pitch: 1900 + slap * 300, seed: slap + 1 }),
        at,
        0.4,
      );
      tape.add(bubbles({ from: 0.03, to: 0.6, count: 34, pitch: [500, 2800], early: 1.7, seed: slap + 3 }), at, 0.7);
    }
  },
});
