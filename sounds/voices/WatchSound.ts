import { pemmi } from "../kit/people.ts";
import { voice } from "../kit/sound.ts";
import { say } from "../kit/voice.ts";

export default voice({
  place: 62,
  hear: 'The baby girl wonders what comes next: a small "hm?" that goes up.',
  seconds: 0.5,
  level: -6,
  make(tape) {
    tape.add(
      say(pemmi, "h.05*.3 uh.08*.8 m.24*1.6 h.04*.2", {
        pitch: [
          [0, 310],
          [0.12, 300],
          [0.4, 420],
        ],
      }),
    );
  },
});
