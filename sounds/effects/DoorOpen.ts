/*
 * A tick, then a knock and another tick 10 ms apart, lead into half a second of noise whose pitch
 * rises from 300 to 800.
 */
import { curve } from "../kit/curve.ts";
import { rush } from "../kit/noise.ts";
import { room } from "../kit/room.ts";
import { effect } from "../kit/sound.ts";
import { tick, wood } from "../kit/things.ts";

export default effect({
  place: 18,
  hear: "A door handle is pressed, the latch lets go and the door swings open.",
  seconds: 0.8,
  level: -7,
  make(tape) {
    tape.add(tick(1300), 0.02, 0.7);
    tape.add(wood(420), 0.09, 0.4);
    tape.add(tick(1750), 0.1, 0.6);
    const swing = curve([
      [0, 0],
      [0.2, 1],
      [0.5, 0],
    ]);
    // The swing starts at 0.16, after the latch, and ends at 0.66, inside the 0.8 seconds.
    tape.add(
      rush({
        seconds: 0.5,
        level: swing,
        pitch: curve([
          [0, 300],
          [0.5, 800],
        ]),
      }),
      0.16,
      0.55,
    );
    tape.through(room({ echo: 0.5, wet: 0.2, soft: 1800 }));
  },
});
