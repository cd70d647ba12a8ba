/*
 * Noise swells and falls away, two wood knocks land during its fall, and two ticks follow before
 * the room is laid over everything.
 */
import { curve } from "../kit/curve.ts";
import { rush } from "../kit/noise.ts";
import { room } from "../kit/room.ts";
import { effect } from "../kit/sound.ts";
import { tick, wood } from "../kit/things.ts";

export default effect({
  place: 17,
  hear: "A door falls softly into its lock.",
  seconds: 0.6,
  level: -6,
  make(tape) {
    const air = curve([
      [0, 0],
      [0.22, 1],
      [0.29, 0],
    ]);
    tape.add(rush({ seconds: 0.29, level: air, pitch: 700 }), 0, 0.5);
    // Now the leaf has swung shut.
    tape.add(wood(125), 0.26, 0.6);
    // It follows the low knock by 2 ms, close enough to be heard as one thud.
    tape.add(wood(560), 0.262, 0.7);
    tape.add(tick(1500), 0.32, 0.5);
    tape.add(tick(2100), 0.345, 0.3);
    tape.through(room({ echo: 0.5, wet: 0.25, soft: 1800 }));
  },
});
