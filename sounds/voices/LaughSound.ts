import { laugh } from "../kit/laugh.ts";
import { pemmi } from "../kit/people.ts";
import { room } from "../kit/room.ts";
import { voice } from "../kit/sound.ts";
import { say } from "../kit/voice.ts";

/** Her body bounces every ten frames: two pulses of the laugh. */
const beat = 5 / 24;

export default voice({
  place: 34,
  hear: "The baby girl laughs from her belly, catches her breath and giggles once more.",
  seconds: 24 * beat,
  loops: true,
  level: -4,
  make(tape) {
    tape.add(laugh(pemmi, { vowel: "a", pulses: 7, beat, pitch: [520, 390] }), 0.02);
    // On the title she is cut short after 58 frames, between two pulses.
    tape.add(laugh(pemmi, { vowel: "i", pulses: 3, beat, pitch: [570, 500], seed: 2 }), 8 * beat, 0.75);
    tape.add(laugh(pemmi, { vowel: "a", pulses: 6, beat, pitch: [490, 370], seed: 3 }), 12 * beat, 0.95);
    tape.add(laugh(pemmi, { vowel: "e", pulses: 3, beat, pitch: [470, 400], seed: 4 }), 20 * beat, 0.6);
    for (const [at, gasp] of [
      [7.1, "h.16*.7"],
      [18.4, "h.24*.7"],
    ] as const) {
      tape.add(say(pemmi, gasp, { pitch: [[0, 400]] }), at * beat, 0.4);
    }
    tape.through(room({ echo: 0.4, wet: 0.12 }));
  },
});
