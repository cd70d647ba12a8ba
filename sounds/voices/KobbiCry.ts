import { kobbi } from "../kit/people.ts";
import { room } from "../kit/room.ts";
import { voice } from "../kit/sound.ts";
import { say } from "../kit/voice.ts";

export default voice({
  place: 36,
  hear: "The little brother cries as small babies do: a wail that rises and sinks, a hasty breath, a weaker wail.",
  seconds: 4,
  loops: true,
  level: -5,
  make(tape) {
    const breath = "h.12*.45";
    const wail = "uh.08*.6 w.06 a.4 ah.35*.9 uh.14*.5 h.08*.3";
    const weaker = "uh.1*.6 a.3*.9 uh.3*.8 u.12*.4 h.08*.3";
    tape.add(
      say(kobbi, wail, {
        pitch: [
          [0, 400],
          [0.35, 515],
          [0.75, 480],
          [1.1, 370],
        ],
        tremble: 0.022,
        seed: 1,
      }),
      0.05,
    );
    tape.add(say(kobbi, breath, { pitch: [[0, 400]], seed: 2 }), 1.35, 0.8);
    tape.add(
      say(kobbi, weaker, {
        pitch: [
          [0, 390],
          [0.25, 470],
          [0.9, 340],
        ],
        tremble: 0.028,
        seed: 3,
      }),
      1.6,
      0.8,
    );
    tape.add(
      say(kobbi, "e.14*.6 h.06*.3 e.14*.5 h.06*.3 uh.16*.4", {
        pitch: [
          [0, 420],
          [0.6, 360],
        ],
        seed: 4,
      }),
      2.85,
      0.7,
    );
    tape.through(room({ echo: 0.5, wet: 0.16, soft: 2500 }));
  },
});
