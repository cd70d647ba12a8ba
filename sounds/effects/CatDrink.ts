/*
 * Each of three laps is a short burst of noise with two bubbles 30 and 60 ms behind it.
 */
import { struckLevel } from "../kit/curve.ts";
import { rush } from "../kit/noise.ts";
import { effect } from "../kit/sound.ts";
import { bubble } from "../kit/water.ts";

export default effect({
  place: 9,
  hear: "A cat laps milk with its tongue, three times.",
  seconds: 0.54,
  level: -7,
  make(tape) {
    for (const [index, at] of [0.02, 0.19, 0.36].entries()) {
      tape.add(rush({ seconds: 0.05, level: struckLevel(0.004, 0.05), pitch: 2400, seed: index + 1 }), at, 0.5);
      // From lap to lap this bubble climbs, 760, 850, 940, while the next one sinks, 1300, 1240,
      // 1180.
      tape.add(bubble(760 + index * 90, 2), at + 0.03);
      tape.add(bubble(1300 - index * 60, 2), at + 0.06, 0.5);
    }
  },
});
