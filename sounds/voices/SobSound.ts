import { pemmi } from "../kit/people.ts";
import { room } from "../kit/room.ts";
import { voice } from "../kit/sound.ts";
import { say } from "../kit/voice.ts";

/** Her shoulders heave every nineteen frames. */
const heave = 19 / 24;

export default voice({
  place: 56,
  hear: "The baby girl sobs quietly: a sinking moan, three little gasps for air, another moan, a shaky breath. One wants to hug her.",
  seconds: 5 * heave,
  loops: true,
  level: -4,
  make(tape) {
    const moan = "h.08*.5 uh.16 u.34 m.14*.5 h.08*.3";
    const gasps = "h.07*.6 uh.06*.5 -.08 h.07*.6 uh.06*.45 -.08 h.08*.5 uh.05*.35 -.1";
    tape.add(
      say(pemmi, moan, {
        pitch: [
          [0, 350],
          [0.16, 420],
          [0.7, 270],
        ],
        tremble: 0.022,
        seed: 1,
      }),
      0.02,
    );
    tape.add(
      say(pemmi, gasps, {
        pitch: [
          [0, 380],
          [0.2, 400],
          [0.6, 430],
        ],
        seed: 2,
      }),
      heave + 0.05,
      0.7,
    );
    tape.add(
      say(pemmi, moan, {
        pitch: [
          [0, 330],
          [0.14, 385],
          [0.7, 250],
        ],
        tremble: 0.028,
        seed: 3,
      }),
      2 * heave + 0.02,
      0.85,
    );
    tape.add(
      say(pemmi, "h.09*.4 m.16*.6 -.1 h.14*.35", {
        pitch: [
          [0, 290],
          [0.3, 260],
        ],
        seed: 4,
      }),
      3 * heave + 0.05,
      0.6,
    );
    tape.add(say(pemmi, "h.1*.5 -.03 h.2*.7", { pitch: [[0, 300]], seed: 5 }), 4 * heave + 0.2, 0.6);
    tape.through(room({ echo: 0.4, wet: 0.12 }));
  },
});
