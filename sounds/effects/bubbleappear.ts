/*
 * A tone climbs from 480 to 1150 in a tenth of a second, and a bubble is added just as the climb
 * ends.
 */
import { curve, heldLevel } from "../kit/curve.ts";
import { effect } from "../kit/sound.ts";
import { tone } from "../kit/tone.ts";
import { bubble } from "../kit/water.ts";

export default effect({
  place: 8,
  hear: "A speech bubble pops up: one round blip.",
  seconds: 0.3,
  level: -6,
  make(tape) {
    tape.add(
      tone(
        0.14,
        curve([
          [0, 480],
          [0.1, 1150],
        ]),
        heldLevel(0.01, 0.06, 0.14),
      ),
    );
    tape.add(bubble(900), 0.1, 0.6);
  },
});
