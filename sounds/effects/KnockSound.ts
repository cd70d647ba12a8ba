import { room } from "../kit/room.ts";
import { effect } from "../kit/sound.ts";
import { tick, wood } from "../kit/things.ts";

export default effect({
  place: 33,
  hear: "Four friendly knocks at the door, a pause, four more.",
  seconds: 90 / 24,
  loops: true,
  level: -5,
  make(tape) {
    for (const round of [0, 1]) {
      for (let knock = 0; knock < 4; knock++) {
        // The marks on the door change every 4 frames, and all begins again after 45.
        const at = 0.02 + (round * 45 + knock * 4) / 24;
        const force = [0.8, 1, 0.85, 0.95][knock];
        tape.add(wood(175 + round * 6 + (knock % 2) * 9), at, force * 0.6);
        // A phone's loudspeaker only lets the knuckles through.
        tape.add(wood(590 + (knock % 2) * 30), at, force);
        tape.add(tick(1700), at, force * 0.4);
      }
    }
    tape.through(room({ echo: 0.5, wet: 0.25, soft: 1800 }));
  },
});
