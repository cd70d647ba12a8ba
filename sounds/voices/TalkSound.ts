import { pemmi } from "../kit/people.ts";
import { room } from "../kit/room.ts";
import { voice } from "../kit/sound.ts";
import { say } from "../kit/voice.ts";

export default voice({
  place: 59,
  hear: "The baby girl tells a little story in a language that doesn't exist, with a question in the middle.",
  seconds: 4,
  loops: true,
  level: -2,
  make(tape) {
    const story = "m.06 i.08 l.05 ah.15 n.05 oo.09 d.045 e.13 l.045 uh.17 h.05*.2";
    const question = "b.05 o.14 n.05 i.07 w.07 ah.13 y.06 ee.23 h.05*.2";
    const answer = "l.05 oo.1 m.05 e.1 d.045 ah.17 b.05 uh.07 n.05 o.26 h.06*.2";
    tape.add(
      say(pemmi, story, {
        pitch: [
          [0, 340],
          [0.24, 455],
          [0.4, 355],
          [0.56, 400],
          [0.88, 295],
        ],
      }),
      0.04,
    );
    tape.add(
      say(pemmi, question, {
        pitch: [
          [0, 345],
          [0.14, 390],
          [0.32, 320],
          [0.46, 360],
          [0.6, 345],
          [0.82, 540],
        ],
        seed: 2,
      }),
      1.37,
    );
    tape.add(
      say(pemmi, answer, {
        pitch: [
          [0, 410],
          [0.12, 440],
          [0.3, 360],
          [0.45, 420],
          [0.65, 330],
          [0.95, 270],
        ],
        seed: 3,
      }),
      2.63,
    );
    tape.through(room({ echo: 0.35, wet: 0.1 }));
  },
});
