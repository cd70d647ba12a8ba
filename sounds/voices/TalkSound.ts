import type { Points } from "../kit/curve.ts";
import { pemmi } from "../kit/people.ts";
import { room } from "../kit/room.ts";
import { voice } from "../kit/sound.ts";
import { say } from "../kit/voice.ts";

interface Sentence {
  at: number;
  text: string;
  pitch: Points;
}

/** Her bubbles stand for as long as their pictures last. Most of them end in one of the pauses between these. */
const sentences: Sentence[] = [
  {
    at: 0.04,
    text: "m.05 i.08 l.05 ah.14 n.05 oo.09 d.045 e.12 l.045 uh.17 h.04*.2",
    pitch: [
      [0, 340],
      [0.23, 455],
      [0.38, 355],
      [0.54, 400],
      [0.85, 295],
    ],
  },
  {
    at: 1.36,
    text: "l.05 oo.1 m.05 e.1 d.045 ah.16 b.05 uh.07 n.05 o.24 h.045*.2",
    pitch: [
      [0, 410],
      [0.12, 440],
      [0.29, 360],
      [0.43, 420],
      [0.62, 330],
      [0.92, 270],
    ],
  },
  {
    at: 2.68,
    text: "b.05 o.13 n.05 i.07 w.07 ah.12 y.055 ee.22 h.05*.2",
    pitch: [
      [0, 345],
      [0.13, 390],
      [0.31, 320],
      [0.44, 360],
      [0.57, 345],
      [0.79, 540],
    ],
  },
];

export default voice({
  place: 59,
  hear: "The baby girl tells a little story in a language that doesn't exist, and asks something at its end.",
  seconds: 97 / 24,
  loops: true,
  level: -2,
  make(tape) {
    for (const [index, { at, text, pitch }] of sentences.entries()) {
      tape.add(say(pemmi, text, { pitch, seed: index + 1 }), at);
    }
    tape.through(room({ echo: 0.35, wet: 0.1 }));
  },
});
