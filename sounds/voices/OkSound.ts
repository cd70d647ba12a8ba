import { pemmi } from "../kit/people.ts";
import { room } from "../kit/room.ts";
import { voice } from "../kit/sound.ts";
import { say } from "../kit/voice.ts";

export default voice({
  place: 44,
  hear: 'The baby girl says "okay!", the second half higher.',
  seconds: 0.95,
  make(tape) {
    tape.add(
      say(pemmi, "uh.06 o.12 -.08 k.04*2 h.05*.8 e.18 ee.2", {
        pitch: [
          [0, 300],
          [0.2, 310],
          [0.42, 430],
          [0.72, 330],
        ],
      }),
    );
    tape.through(room({ echo: 0.35, wet: 0.1 }));
  },
});
