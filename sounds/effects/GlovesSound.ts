/*
 * One voice speaks twice, each time ending on a rising pitch; the second call reaches higher and
 * has a seed of its own.
 */
import { puppet } from "../kit/people.ts";
import { effect } from "../kit/sound.ts";
import { say } from "../kit/voice.ts";

export default effect({
  place: 29,
  hear: 'Two hand puppets squeak at each other: "wee?" "oo-wee!"',
  seconds: 1,
  loops: true,
  level: -6,
  make(tape) {
    tape.add(
      say(puppet, "w.04 ee.2", {
        pitch: [
          [0, 520],
          [0.2, 760],
        ],
      }),
      0.02,
    );
    // The first call is over at about 0.26, so this one starts after a short gap.
    tape.add(
      say(puppet, "oo.1 w.05 ee.2", {
        pitch: [
          [0, 620],
          [0.15, 570],
          [0.34, 820],
        ],
        seed: 2,
      }),
      0.42,
      0.9,
    );
  },
});
