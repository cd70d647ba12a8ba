/*
 * Four rising bells of the same make are struck in turn, the last after a slightly longer wait,
 * and share a room.
 */
import { room } from "../kit/room.ts";
import { effect } from "../kit/sound.ts";
import { ring } from "../kit/struck.ts";

export default effect({
  place: 31,
  hear: "The baby girl enters: four bells like a small bow.",
  seconds: 1.3,
  level: -5,
  make(tape) {
    for (const [at, pitch] of [
      [0, 784],
      [0.11, 1046.5],
      [0.22, 1174.7],
      [0.36, 1568],
    ]) {
      // The extra 10 ms moves all four alike, so the gaps stay 0.11, 0.11 and 0.14.
      tape.add(
        ring(
          {
            ringing: [
              [1, 1, 1],
              [2.76, 0.12, 0.3],
            ],
          },
          pitch,
        ),
        at + 0.01,
      );
    }
    tape.through(room({ echo: 0.9, wet: 0.3 }));
  },
});
