import { curve, heldLevel } from "../kit/curve.ts";
import { rush } from "../kit/noise.ts";
import { effect } from "../kit/sound.ts";
import { tick, wood } from "../kit/things.ts";
import { tone } from "../kit/tone.ts";

export default effect({
  place: 55,
  hear: "The same skipping rope, and a rabbit hops along with a tiny boing.",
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
    const boing = curve([
      [0, 520],
      [0.12, 980],
      [0.2, 820],
    ]);
    tape.add(tone(0.2, boing, heldLevel(0.01, 0.14, 0.2)), 0.03, 0.3);
  },
});
