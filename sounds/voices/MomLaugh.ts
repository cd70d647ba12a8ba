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
  level: -4,
  make(tape) {
    // Her daughter has begun; two first pulses at once would be a shout.
    tape.add(laugh(mother, { vowel: "a", pulses: 6, beat, pitch: [430, 320] }), 0.11);
    // On the title she is cut short after 58 frames, between the two.
    tape.add(laugh(mother, { vowel: "uh", pulses: 3, beat, pitch: [370, 300], seed: 2 }), 8 * beat, 0.75);
    tape.add(laugh(mother, { vowel: "uh", pulses: 3, beat, pitch: [340, 300], seed: 3 }), 13.5 * beat, 0.5);
    tape.through(room({ echo: 0.4, wet: 0.12 }));
  },
});
