import { kobbi, mother, pemmi } from "../kit/people.ts";
import { room } from "../kit/room.ts";
import { voice } from "../kit/sound.ts";
import { say } from "../kit/voice.ts";

export default voice({
  place: 32,
  hear: 'The baby girl cheers "hurray!"; her mother cheers with her, and the brother squeals a little late.',
  seconds: 1.5,
  make(tape) {
    const hurray = "h.08 oo.1 r.1 e.26 ee.3*.8";
    tape.add(
      say(pemmi, hurray, {
        pitch: [
          [0, 330],
          [0.2, 360],
          [0.42, 575],
          [0.6, 540],
          [0.85, 410],
        ],
      }),
    );
    tape.add(
      say(mother, hurray, {
        pitch: [
          [0, 220],
          [0.2, 240],
          [0.42, 365],
          [0.85, 265],
        ],
        seed: 2,
      }),
      0.04,
      0.45,
    );
    tape.add(
      say(kobbi, "h.05 e.16 ee.3", {
        pitch: [
          [0, 430],
          [0.2, 560],
          [0.5, 470],
        ],
        seed: 3,
      }),
      0.5,
      0.35,
    );
    tape.through(room({ echo: 0.5, wet: 0.16 }));
  },
});
