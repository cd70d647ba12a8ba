import { effect } from "../kit/sound.ts";
import { grains, wood } from "../kit/things.ts";

export default effect({
  place: 48,
  hear: "A baby rattle is shaken: beads run to one side and back.",
  seconds: 20 / 24,
  loops: true,
  level: -8,
  make(tape) {
    for (const half of [0, 1]) {
      const at = 0.02 + (half * 10) / 24;
      tape.add(grains(16, 0.1, [1900, 3400], half + 1), at, 1 - half * 0.25);
      tape.add(wood(720), at + 0.05, 0.22);
    }
  },
});
