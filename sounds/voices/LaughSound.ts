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
  level: -3,
  make(tape) {
    tape.add(laugh(pemmi, { vowels: "e a a ah a uh uh", beat, pitch: [500, 350] }), 0.02);
    tape.add(laugh(pemmi, { vowels: "i e i e", beat, pitch: [560, 450], seed: 2 }), 10 * beat, 0.7);
    tape.add(laugh(pemmi, { vowels: "a a ah uh uh", beat, pitch: [450, 325], seed: 3 }), 16 * beat, 0.85);
    for (const [at, gasp] of [
      [8.6, "h.2*.7"],
      [14.7, "h.15*.6"],
      [22.2, "h.26*.6"],
    ] as const) {
      tape.add(say(pemmi, gasp, { pitch: [[0, 400]] }), at * beat, 0.6);
    }
    tape.through(room({ echo: 0.4, wet: 0.12 }));
  },
});
