/*
 * The shared skipping rope is laid down first, then a 0.2 second tone that leaps from 520 to 980
 * and sinks to 820 goes on top.
 */
import { curve, heldLevel } from "../kit/curve.ts";
import { effect } from "../kit/sound.ts";
import { skippingRope } from "../kit/things.ts";
import { tone } from "../kit/tone.ts";

export default effect({
  place: 55,
  hear: "The same skipping rope, and a rabbit hops along with a tiny boing.",
  seconds: 16 / 24,
  loops: true,
  level: -5,
  make(tape) {
    skippingRope(tape);
    const boing = curve([
      [0, 520],
      [0.12, 980],
      [0.2, 820],
    ]);
    tape.add(tone(0.2, boing, heldLevel(0.01, 0.14, 0.2)), 0.03, 0.3);
  },
});
