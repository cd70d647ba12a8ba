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
    const story = "m.06 i.1 l.05 ah.13 n.06 oo.12 d.05 e.11 l.05 uh.15";
    const question = "b.05 o.12 n.06 i.1 w.07 ah.12 y.06 ee.2";
    const answer = "l.05 oo.12 m.06 e.1 d.05 ah.14 n.07 o.26";
    tape.add(
      say(friend, story, {
        pitch: [
          [0, 285],
          [0.3, 340],
          [0.6, 290],
          [0.95, 262],
        ],
      }),
      0.05,
    );
    tape.add(
      say(friend, question, {
        pitch: [
          [0, 280],
          [0.25, 300],
          [0.5, 290],
          [0.8, 395],
        ],
        seed: 2,
      }),
      1.3,
    );
    tape.add(
      say(friend, answer, {
        pitch: [
          [0, 330],
          [0.3, 345],
          [0.6, 290],
          [0.9, 240],
        ],
        seed: 3,
      }),
      2.5,
    );
    tape.through(room({ echo: 0.35, wet: 0.1 }));
  },
});
