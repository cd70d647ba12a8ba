import { pemmi } from "../kit/people.ts";
import { voice } from "../kit/sound.ts";
import { say } from "../kit/voice.ts";

export default voice({
  place: 60,
  hear: 'The baby girl grows impatient: a little whine, "mm-mm", that sinks.',
  seconds: 0.85,
  level: -6,
  make(tape) {
    const whine = "m.12*1.4 uh.14*.8 m.12*1.4 u.2*.7 m.12 h.05*.2";
    tape.add(
      say(pemmi, whine, {
        pitch: [
          [0, 340],
          [0.16, 400],
          [0.3, 340],
          [0.46, 370],
          [0.75, 285],
        ],
      }),
    );
  },
});
