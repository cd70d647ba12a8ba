import { pemmi } from "../kit/people.ts";
import { room } from "../kit/room.ts";
import { voice } from "../kit/sound.ts";
import { say } from "../kit/voice.ts";

export default voice({
  place: 65,
  hear: 'The baby girl says "thank you" as she was taught.',
  seconds: 0.95,
  make(tape) {
    tape.add(
      say(pemmi, "th.09 a.16 ng.1 -.03 k.03 y.07 oo.26", {
        pitch: [
          [0, 360],
          [0.2, 370],
          [0.42, 440],
          [0.72, 315],
        ],
      }),
    );
    tape.through(room({ echo: 0.35, wet: 0.1 }));
  },
});
