/*
 * Six pairs of claps, ten frames apart at 24 frames a second, fill the loop: 60 / 24 is 2.5
 * seconds.
 */
import { room } from "../kit/room.ts";
import { effect } from "../kit/sound.ts";
import { clap } from "../kit/things.ts";

export default effect({
  place: 11,
  hear: "The baby girl claps her small hands, and her mother claps along.",
  seconds: 60 / 24,
  loops: true,
  level: -9,
  make(tape) {
    for (let pass = 0; pass < 6; pass++) {
      // One clap each time her hands meet, every ten frames.
      const at = 0.02 + (pass * 10) / 24;
      tape.add(clap(1900 + (pass % 3) * 160, pass + 1), at, pass % 2 ? 0.85 : 1);
      // The second clap trails the first by 12, 21 or 30 ms in turn, so the two never fall
      // together.
      tape.add(clap(1150, pass + 11), at + 0.012 + (pass % 3) * 0.009, 0.5);
    }
    tape.through(room({ echo: 0.35, wet: 0.25 }));
  },
});
