import { laugh } from "../kit/laugh.ts";
import { mother } from "../kit/people.ts";
import { room } from "../kit/room.ts";
import { voice } from "../kit/sound.ts";

/** She shakes every fourteen frames: three pulses of the laugh. */
const beat = 14 / 24 / 3;

export default voice({
  place: 40,
  hear: "The mother laughs softly and warmly, with her mouth half closed, and chuckles after it.",
  seconds: 18 * beat,
  loops: true,
  level: -3,
  make(tape) {
    tape.add(laugh(mother, { vowels: "uh ah a ah uh uh", beat, pitch: [300, 215] }), 0.02);
    tape.add(laugh(mother, { vowels: "uh uh e uh", beat, pitch: [262, 205], seed: 2 }), 9.5 * beat, 0.8);
    tape.through(room({ echo: 0.4, wet: 0.12 }));
  },
});
