/*
 * The shared skipping rope helper puts the entire sound on the tape, for a 16 frame loop.
 */
import { effect } from "../kit/sound.ts";
import { skippingRope } from "../kit/things.ts";

export default effect({
  place: 54,
  hear: "Feet leave the ground and the skipping rope swishes under them.",
  seconds: 16 / 24,
  loops: true,
  level: -5,
  make(tape) {
    skippingRope(tape);
  },
});
