import { rush } from "../kit/noise.ts";
import { effect } from "../kit/sound.ts";
import { around } from "../kit/things.ts";
import { bubbles } from "../kit/water.ts";

export default effect({
  place: 53,
  hear: "A warm shower patters on shoulders.",
  seconds: 2,
  loops: true,
  level: -9,
  make(tape) {
    around(tape, (seconds) => rush({ seconds, level: () => 1, pitch: 3300, ring: 0.45, seed: 1 }));
    around(tape, (seconds) => rush({ seconds, level: () => 1, pitch: 900, ring: 0.6, seed: 2 }), 0.5);
    tape.add(bubbles({ to: 2, count: 170, pitch: [700, 3200] }), 0, 0.3);
  },
});
