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
      say(pemmi, "w.14 a.1 ah.2 o.1 oo.2*.7 h.08*.2", {
        pitch: [
          [0, 300],
          [0.26, 485],
          [0.7, 270],
        ],
      }),
    );
    tape.through(room({ echo: 0.35, wet: 0.1 }));
  },
});
