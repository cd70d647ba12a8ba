import { curve, heldLevel } from "../kit/curve.ts";
import { effect } from "../kit/sound.ts";
import { wood } from "../kit/things.ts";
import { tone } from "../kit/tone.ts";

export default effect({
  place: 28,
  hear: "A light hop: up on a spring, down on soft feet.",
  seconds: 0.6,
  level: -5,
  make(tape) {
    const hop = curve([
      [0, 290],
      [0.17, 640],
      [0.3, 520],
    ]);
    tape.add(tone(0.3, hop, heldLevel(0.015, 0.2, 0.3), [1, 0.25, 0.08]));
    tape.add(wood(170), 0.42, 0.35);
  },
});
