import { pemmi } from "../kit/people.ts";
import { room } from "../kit/room.ts";
import { voice } from "../kit/sound.ts";
import { say } from "../kit/voice.ts";

export default voice({
  place: 42,
  hear: 'The baby girl says "no" and shakes her head.',
  seconds: 0.8,
  make(tape) {
    tape.add(
      say(pemmi, "n.1*.8 e.03 uh.12 o.1 oo.14*.8", {
        pitch: [
          [0, 360],
          [0.17, 425],
          [0.5, 275],
        ],
      }),
    );
    tape.through(room({ echo: 0.35, wet: 0.1 }));
  },
});
