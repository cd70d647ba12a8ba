/*
 * A small tick opens a jet of noise that is full after 40 ms, holds nearly steady and then closes.
 */
import { curve } from "../kit/curve.ts";
import { rush } from "../kit/noise.ts";
import { effect } from "../kit/sound.ts";
import { tick } from "../kit/things.ts";

export default effect({
  place: 58,
  hear: 'A spray can: one long "psst" of scented air.',
  seconds: 36 / 24,
  loops: true,
  level: -9,
  make(tape) {
    const jet = curve([
      [0, 0],
      [0.04, 1],
      [0.7, 0.85],
      [0.95, 0],
    ]);
    tape.add(tick(1400), 0.01, 0.3);
    // The jet runs from 0.04 to 0.99, which leaves about half a second of the loop silent.
    tape.add(
      rush({
        seconds: 0.95,
        level: jet,
        pitch: curve([
          [0, 4200],
          [0.2, 5200],
        ]),
        ring: 0.7,
      }),
      0.04,
    );
  },
});
