import { kobbi } from "../kit/people.ts";
import { room } from "../kit/room.ts";
import { voice } from "../kit/sound.ts";
import { say } from "../kit/voice.ts";

export default voice({
  place: 38,
  hear: 'The little brother has much to tell on the toy telephone: "ba ba ba boo? Da da, m-ba!"',
  seconds: 3.5,
  loops: true,
  level: -2,
  make(tape) {
    const first = "b.05 ah.13 b.06 ah.13 b.06 ah.14 b.06 oo.3 h.05*.2";
    const second = "d.05 ah.14 d.06 ah.2 h.05*.2 -.12 m.1 b.05 ah.28 h.05*.2";
    tape.add(
      say(kobbi, first, {
        pitch: [
          [0, 370],
          [0.5, 390],
          [0.65, 370],
          [0.9, 490],
        ],
      }),
      0.05,
    );
    tape.add(
      say(kobbi, second, {
        pitch: [
          [0, 430],
          [0.4, 370],
          [0.6, 380],
          [0.8, 450],
          [1.1, 340],
        ],
        seed: 2,
      }),
      1.5,
    );
    tape.through(room({ echo: 0.4, wet: 0.12 }));
  },
});
