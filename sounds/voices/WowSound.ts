import { pemmi } from "../kit/people.ts";
import { room } from "../kit/room.ts";
import { voice } from "../kit/sound.ts";
import { say } from "../kit/voice.ts";

export default voice({
  place: 63,
  hear: 'The baby girl says "wow!" with round eyes: up and slowly down again.',
  seconds: 0.95,
  make(tape) {
    tape.add(
      say(pemmi, "w.13 ah.26 oo.16 w.14*.6", {
        pitch: [
          [0, 300],
          [0.24, 500],
          [0.62, 290],
        ],
      }),
    );
    tape.through(room({ echo: 0.35, wet: 0.1 }));
  },
});
