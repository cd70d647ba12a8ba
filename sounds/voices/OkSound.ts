import { pemmi } from "../kit/people.ts";
import { room } from "../kit/room.ts";
import { voice } from "../kit/sound.ts";
import { say } from "../kit/voice.ts";

export default voice({
  place: 44,
  hear: 'The baby girl says "okay!", the second half higher.',
  seconds: 0.85,
  make(tape) {
    tape.add(
      say(pemmi, "o.13 oo.05 -.05 k.03 h.03*.5 e.14 ee.2", {
        pitch: [
          [0, 320],
          [0.15, 310],
          [0.3, 420],
          [0.6, 350],
        ],
      }),
    );
    tape.through(room({ echo: 0.35, wet: 0.1 }));
  },
});
