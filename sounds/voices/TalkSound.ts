import { friend } from "../kit/people.ts";
import { room } from "../kit/room.ts";
import { voice } from "../kit/sound.ts";
import { say } from "../kit/voice.ts";

export default voice({
  place: 59,
  hear: "Someone tells a little story in a language that doesn't exist, with a question in the middle.",
  seconds: 4,
  loops: true,
  level: -2,
  make(tape) {
    const story = "m.06 i.08 l.05 ah.15 n.05 oo.09 d.045 e.13 l.045 uh.17 h.05*.2";
    const question = "b.05 o.14 n.05 i.07 w.07 ah.13 y.06 ee.23 h.05*.2";
    const answer = "l.05 oo.1 m.05 e.1 d.045 ah.17 b.05 uh.07 n.05 o.26 h.06*.2";
    tape.add(
      say(friend, story, {
        pitch: [
          [0, 270],
          [0.24, 365],
          [0.4, 285],
          [0.56, 320],
          [0.88, 235],
        ],
      }),
      0.04,
    );
    tape.add(
      say(friend, question, {
        pitch: [
          [0, 275],
          [0.14, 310],
          [0.32, 255],
          [0.46, 290],
          [0.6, 275],
          [0.82, 430],
        ],
        seed: 2,
      }),
      1.22,
    );
    tape.add(
      say(friend, answer, {
        pitch: [
          [0, 330],
          [0.12, 350],
          [0.3, 290],
          [0.45, 335],
          [0.65, 265],
          [0.95, 215],
        ],
        seed: 3,
      }),
      2.45,
    );
    tape.through(room({ echo: 0.35, wet: 0.1 }));
  },
});
