/*
 * Four shakes a quarter of a second apart, each a burst of grains with a tick in it, repeat evenly
 * over the loop.
 */
import { effect } from "../kit/sound.ts";
import { grains, tick } from "../kit/things.ts";

export default effect({
  place: 26,
  hear: "Flakes are shaken out of a little tin, shake by shake.",
  seconds: 1,
  loops: true,
  level: -8,
  make(tape) {
    for (const [index, at] of [0.02, 0.27, 0.52, 0.77].entries()) {
      tape.add(grains(34, 0.13, [2600, 5600], index + 1), at);
      tape.add(tick(1100), at + 0.06, 0.35);
    }
  },
});
