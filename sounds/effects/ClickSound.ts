/*
 * A 90 ms tone climbs from 760 to 1150 in its first 50 ms, with a tick laid on its very start.
 */
import { curve, struckLevel } from "../kit/curve.ts";
import { effect } from "../kit/sound.ts";
import { tick } from "../kit/things.ts";
import { tone } from "../kit/tone.ts";

export default effect({
  place: 12,
  hear: "A button is pressed: a small wooden pop.",
  seconds: 0.16,
  level: -11,
  make(tape) {
    tape.add(
      tone(
        0.09,
        curve([
          [0, 760],
          [0.05, 1150],
        ]),
        struckLevel(0.003, 0.09),
      ),
    );
    tape.add(tick(1900), 0, 0.25);
  },
});
