import { struckLevel } from "../kit/curve.ts";
import { effect } from "../kit/sound.ts";
import { bubble, bubbles } from "../kit/water.ts";

export default effect({
  place: 21,
  hear: "A bath ball plops into the water and begins to fizz.",
  seconds: 1.2,
  level: -3,
  make(tape) {
    tape.add(bubble(270, 2.5), 0.03, 1.3);
    tape.add(bubble(480, 2), 0.09, 0.7);
    tape.add(bubbles({ from: 0.05, to: 0.3, count: 18, pitch: [700, 2600] }), 0, 0.5);
    tape.add(
      bubbles({
        from: 0.15,
        to: 0.95,
        count: 260,
        pitch: [3000, 8000],
        early: 1.3,
        level: struckLevel(0.1, 1.9),
        seed: 2,
      }),
      0,
      0.4,
    );
  },
});
