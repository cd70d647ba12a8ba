/*
 * Two calls of one voice, the second starting at 1.3 and made of shorter sounds, go through the
 * same room at the end.
 */
import { cat } from "../kit/people.ts";
import { room } from "../kit/room.ts";
import { effect } from "../kit/sound.ts";
import { say } from "../kit/voice.ts";

export default effect({
  place: 10,
  hear: "A kitten mews, and once more, shorter.",
  seconds: 2.0,
  level: -3,
  make(tape) {
    // The numbers after the dots add up to 1.1, which is where the pitch curve ends; change them
    // together.
    tape.add(
      say(cat, "m.1 ee.16 a.34 ah.2 o.14*.8 u.16*.5", {
        pitch: [
          [0, 480],
          [0.3, 690],
          [0.6, 640],
          [1.1, 430],
        ],
      }),
    );
    tape.add(
      say(cat, "m.08 ee.12 a.2 o.14*.6", {
        pitch: [
          [0, 520],
          [0.2, 720],
          [0.55, 540],
        ],
        seed: 2,
      }),
      1.3,
      0.6,
    );
    tape.through(room({ echo: 0.4, wet: 0.12 }));
  },
});
