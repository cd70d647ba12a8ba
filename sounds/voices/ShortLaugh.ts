import { laugh } from "../kit/laugh.ts";
import { pemmi } from "../kit/people.ts";
import { room } from "../kit/room.ts";
import { voice } from "../kit/sound.ts";

export default voice({
  place: 52,
  hear: "A short giggle of the baby girl, taken by surprise.",
  seconds: 1.1,
  level: -1,
  make(tape) {
    tape.add(laugh(pemmi, { vowel: "i", pulses: 4, beat: 0.2, pitch: [540, 440], seed: 4 }));
    tape.through(room({ echo: 0.4, wet: 0.12 }));
  },
});
