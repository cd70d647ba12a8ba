/*
 * A dense shower of small high bubbles and a hiss run under six larger bubbles that rise in pitch.
 */
import { struckLevel } from "../kit/curve.ts";
import { rush } from "../kit/noise.ts";
import { effect } from "../kit/sound.ts";
import { bubble, bubbles } from "../kit/water.ts";

export default effect({
  place: 16,
  hear: "The bath balls dissolve: they fizz, and bubbles rise faster and higher.",
  seconds: 1.9,
  level: -4,
  make(tape) {
    tape.add(
      bubbles({ to: 1.4, count: 520, pitch: [2400, 8000], early: 1.4, level: struckLevel(0.05, 2.6) }),
      0.02,
      0.5,
    );
    tape.add(rush({ seconds: 1.7, level: struckLevel(0.08, 1.7), pitch: 6000 }), 0, 0.3);
    for (const [index, pitch] of [520, 620, 740, 880, 1050, 1250].entries()) {
      // The squared term shortens the gaps, from 0.162 seconds between the first two bubbles to
      // 0.098 between the last two.
      tape.add(bubble(pitch, 2), 0.15 + index * 0.17 - index ** 2 * 0.008, 0.9);
    }
  },
});
