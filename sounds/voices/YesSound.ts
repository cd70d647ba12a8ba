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
      say(pemmi, "y.08 e.2 s.2*.75 h.06*.2", {
        pitch: [
          [0, 355],
          [0.14, 465],
          [0.3, 335],
        ],
      }),
    );
    tape.through(room({ echo: 0.35, wet: 0.1 }));
  },
});
