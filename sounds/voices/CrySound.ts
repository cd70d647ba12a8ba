import { pemmi } from "../kit/people.ts";
import { room } from "../kit/room.ts";
import { voice } from "../kit/sound.ts";
import { say } from "../kit/voice.ts";

export default voice({
  place: 15,
  hear: "The baby girl cries out loud for a moment and lets it fade into a whimper.",
  seconds: 2.4,
  level: -3,
  make(tape) {
    tape.add(
      say(pemmi, "w.12 a.35 ah.4 uh.15 h.1*.4", {
        pitch: [
          [0, 360],
          [0.3, 500],
          [0.7, 470],
          [1.1, 330],
        ],
        tremble: 0.022,
      }),
    );
    tape.add(
      say(pemmi, "h.1*.4 uh.2 u.3 m.2*.5", {
        pitch: [
          [0, 360],
          [0.2, 400],
          [0.8, 270],
        ],
        tremble: 0.028,
        seed: 2,
      }),
      1.4,
      0.6,
    );
    tape.through(room({ echo: 0.4, wet: 0.12 }));
  },
});
