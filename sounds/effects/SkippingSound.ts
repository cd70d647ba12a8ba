import { curve } from "../kit/curve.ts";
import { rush } from "../kit/noise.ts";
import { effect } from "../kit/sound.ts";
import { tick, wood } from "../kit/things.ts";

export default effect({
  place: 54,
  hear: "Feet leave the ground and the skipping rope swishes under them.",
  seconds: 16 / 24,
  loops: true,
  level: -5,
  make(tape) {
    const swish = curve([
      [0, 0],
      [0.12, 1],
      [0.2, 0],
    ]);
    tape.add(wood(210), 0.01, 0.5);
    tape.add(
      rush({
        seconds: 0.2,
        level: swish,
        pitch: curve([
          [0, 700],
          [0.12, 2100],
          [0.2, 1200],
        ]),
        ring: 1.3,
      }),
      0.09,
    );
    tape.add(tick(900), 0.215, 0.6);
  },
});
