import { pemmi } from "../kit/people.ts";
import { room } from "../kit/room.ts";
import { voice } from "../kit/sound.ts";
import { say } from "../kit/voice.ts";

export default voice({
  place: 64,
  hear: 'The baby girl says "yes!" and means it.',
  seconds: 0.75,
  make(tape) {
    tape.add(
      say(pemmi, "y.1 e.22 s.22*1.5", {
        pitch: [
          [0, 330],
          [0.16, 420],
          [0.34, 320],
        ],
      }),
    );
    tape.through(room({ echo: 0.35, wet: 0.1 }));
  },
});
