/*
 * A single 60 ms tone at a fixed pitch of 880 is the whole sound.
 */
import { struckLevel } from "../kit/curve.ts";
import { effect } from "../kit/sound.ts";
import { tone } from "../kit/tone.ts";

export default effect({
  place: 41,
  hear: "The pointer touches a button: the smallest of ticks.",
  seconds: 0.12,
  level: -13,
  make(tape) {
    tape.add(tone(0.06, () => 880, struckLevel(0.003, 0.06)));
  },
});
