import { effect } from "../kit/sound.ts";
import { bubble } from "../kit/water.ts";

export default effect({
  place: 43,
  hear: "A drop of oil falls: a low, round bloop.",
  seconds: 0.5,
  loops: true,
  level: -5,
  make(tape) {
    tape.add(bubble(390, 2.4), 0.03);
    tape.add(bubble(690, 2), 0.12, 0.35);
  },
});
