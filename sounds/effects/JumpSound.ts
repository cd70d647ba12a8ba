/*
 * A tone springs up and eases down over 0.36 seconds, then after a gap two wood knocks land.
 */
import { curve, heldLevel } from "../kit/curve.ts";
import { effect } from "../kit/sound.ts";
import { wood } from "../kit/things.ts";
import { tone } from "../kit/tone.ts";

export default effect({
  place: 28,
  hear: "A light hop: up on a spring, down on soft feet.",
  seconds: 0.8,
  level: -5,
  make(tape) {
    const hop = curve([
      [0, 420],
      [0.2, 900],
      [0.36, 740],
    ]);
    tape.add(tone(0.36, hop, heldLevel(0.015, 0.26, 0.36), [1, 0.25, 0.08]));
    // The cat is in the air for 16 frames, the rabbit for 13.
    tape.add(wood(190), 0.6, 0.5);
    // It shares its start with the low knock, so the two are heard as one landing.
    tape.add(wood(620), 0.6, 0.45);
  },
});
