import { laugh } from "../kit/laugh.ts";
import { kobbi } from "../kit/people.ts";
import { room } from "../kit/room.ts";
import { voice } from "../kit/sound.ts";
import { say } from "../kit/voice.ts";

export default voice({
  place: 37,
  hear: 'The little brother coos in his mother\'s arms: "a-goo", a tiny giggle, and "ah" once more.',
  seconds: 3.6,
  loops: true,
  level: -2,
  make(tape) {
    tape.add(
      say(kobbi, "ah.2 g.06 oo.34 h.06*.2", {
        pitch: [
          [0, 360],
          [0.2, 400],
          [0.4, 470],
          [0.62, 400],
        ],
      }),
      0.05,
    );
    tape.add(laugh(kobbi, { vowel: "e", pulses: 3, beat: 0.19, pitch: [480, 440], seed: 2 }), 0.98, 0.8);
    tape.add(
      say(kobbi, "m.1 ah.3 u.16*.7 h.06*.2", {
        pitch: [
          [0, 370],
          [0.25, 450],
          [0.6, 350],
        ],
        seed: 3,
      }),
      2.05,
      0.85,
    );
    tape.through(room({ echo: 0.4, wet: 0.12 }));
  },
});
