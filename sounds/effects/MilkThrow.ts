/*
 * A rising sweep of noise swells and vanishes, and a splash begins at the moment it ends.
 */
import { curve } from "../kit/curve.ts";
import { rush } from "../kit/noise.ts";
import { effect } from "../kit/sound.ts";
import { splash } from "../kit/water.ts";

export default effect({
  place: 39,
  hear: "Milk swings out of a bowl and lands on the floor.",
  seconds: 0.63,
  level: -5,
  make(tape) {
    const swing = curve([
      [0, 0],
      [0.13, 1],
      [0.24, 0],
    ]);
    tape.add(
      rush({
        seconds: 0.24,
        level: swing,
        pitch: curve([
          [0, 500],
          [0.24, 1700],
        ]),
        ring: 1.2,
      }),
      0,
      0.6,
    );
    // This 0.24 is also the length of the swing, so change both together.
    splash(tape, 0.24, { deep: 560, seconds: 0.34 });
  },
});
