/*
 * Five rising bells, struck 60 ms apart and each added at a higher strength than the last, ring
 * over a 0.6 second swell of noise; the whole mix then goes through one room.
 */
import { curve } from "../kit/curve.ts";
import { rush } from "../kit/noise.ts";
import { room } from "../kit/room.ts";
import { effect } from "../kit/sound.ts";
import { ring } from "../kit/struck.ts";

const GLASS = {
  ringing: [
    [1, 1, 0.9],
    [2.76, 0.1, 0.3],
  ] as [number, number, number][],
};

export default effect({
  place: 7,
  hear: "Someone comes or goes: a breath of air carries a few rising bells.",
  seconds: 1.2,
  level: -4,
  make(tape) {
    const notes = [784, 880, 1046.5, 1174.7, 1568];
    for (const [index, pitch] of notes.entries()) {
      // The last bell, index 4, starts at 0.06 + 4 * 0.06 = 0.3, just after the air has peaked at
      // 0.28.
      tape.add(ring(GLASS, pitch), 0.06 + index * 0.06, 0.5 + index * 0.1);
    }
    const air = curve([
      [0, 0],
      [0.28, 1],
      [0.6, 0],
    ]);
    tape.add(
      rush({
        seconds: 0.6,
        level: air,
        pitch: curve([
          [0, 700],
          [0.5, 3200],
        ]),
        ring: 1,
      }),
      0,
      0.35,
    );
    tape.through(room({ echo: 0.9, wet: 0.3 }));
  },
});
