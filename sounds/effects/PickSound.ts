/*
 * A tick and a wood knock 2 ms apart make the clack, and a higher tick follows 80 ms later.
 */
import { effect } from "../kit/sound.ts";
import { tick, wood } from "../kit/things.ts";

export default effect({
  place: 46,
  hear: "The receiver of a toy telephone is picked up: a plastic clack.",
  seconds: 0.4,
  level: -9,
  make(tape) {
    tape.add(tick(1250), 0.01);
    tape.add(wood(520), 0.012, 0.5);
    tape.add(tick(1700), 0.09, 0.5);
  },
});
