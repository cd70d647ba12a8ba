import { rush } from "../kit/noise.ts";
import { effect } from "../kit/sound.ts";
import { around } from "../kit/things.ts";
import { bubbles } from "../kit/water.ts";

export default effect({
  place: 22,
  hear: "Honey runs slowly into water: low, round and thick.",
  seconds: 1,
  loops: true,
  level: -5,
  make(tape) {
    tape.add(bubbles({ to: 1, count: 15, pitch: [230, 620], rise: 1.6 }), 0, 0.9);
    tape.add(bubbles({ to: 1, count: 26, pitch: [700, 1500], seed: 2 }), 0, 0.3);
    around(tape, (seconds) => rush({ seconds, level: () => 1, pitch: 520, ring: 0.9, seed: 3 }), 0.12);
  },
});
