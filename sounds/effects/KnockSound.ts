import { room } from "../kit/room.ts";
import { effect } from "../kit/sound.ts";
import { wood } from "../kit/things.ts";

export default effect({
  place: 33,
  hear: "Four friendly knocks at the door, a pause, four more.",
  seconds: 90 / 24,
  loops: true,
  level: -4,
  make(tape) {
    for (const round of [0, 1]) {
      for (let knock = 0; knock < 4; knock++) {
        // The marks on the door change every 4 frames, and all begins again after 45.
        const at = 0.02 + (round * 45 + knock * 4) / 24;
        tape.add(wood(165 + round * 6 + (knock % 2) * 9), at, [0.8, 1, 0.85, 0.95][knock]);
      }
    }
    tape.through(room({ echo: 0.5, wet: 0.25, soft: 1800 }));
  },
});
