/*
 * A tick for the press is answered by two fixed tones a fifth apart, the second longer.
 */
import { heldLevel } from "../kit/curve.ts";
import { effect } from "../kit/sound.ts";
import { tick } from "../kit/things.ts";
import { tone } from "../kit/tone.ts";

export default effect({
  place: 49,
  hear: "A remote control is pressed and answers with two soft notes.",
  seconds: 0.4,
  level: -7,
  make(tape) {
    tape.add(tick(1500), 0, 0.5);
    tape.add(
      tone(0.1, () => 1046.5, heldLevel(0.008, 0.05, 0.1)),
      0.05,
      0.5,
    );
    // It starts just as the first note ends, 0.05 + 0.1, so the two do not overlap.
    tape.add(
      tone(0.16, () => 1568, heldLevel(0.008, 0.12, 0.16)),
      0.15,
      0.5,
    );
  },
});
