/*
 * Two strokes, the second lower, sit half a second apart in a one second loop, so the beat stays
 * even across the join.
 */
import { effect } from "../kit/sound.ts";
import { tick, wood } from "../kit/things.ts";

export default effect({
  place: 13,
  hear: "The kitchen clock: tick, tock.",
  seconds: 1,
  loops: true,
  level: -11,
  make(tape) {
    for (const [at, pitch] of [
      [0.03, 2100],
      [0.53, 1650],
    ]) {
      tape.add(tick(pitch), at, 1);
      tape.add(wood(pitch / 3.4), at + 0.002, 0.35);
      tape.add(tick(pitch * 1.2), at + 0.035, 0.25);
    }
  },
});
