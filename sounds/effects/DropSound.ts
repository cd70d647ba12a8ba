/*
 * A bubble at 1150 and a higher one at 1900, 45 ms later, share one room.
 */
import { room } from "../kit/room.ts";
import { effect } from "../kit/sound.ts";
import { bubble } from "../kit/water.ts";

export default effect({
  place: 23,
  hear: "One drop falls into still water.",
  seconds: 0.45,
  level: -9,
  make(tape) {
    tape.add(bubble(1150, 2.2), 0.01);
    tape.add(bubble(1900, 2.2), 0.055, 0.4);
    tape.through(room({ echo: 0.6, wet: 0.3 }));
  },
});
