/*
 * Two runs of beads, ten frames apart in a twenty frame loop, give the shake and its weaker
 * return.
 */
import { filtered } from "../kit/filter.ts";
import { effect } from "../kit/sound.ts";
import { grains, wood } from "../kit/things.ts";

export default effect({
  place: 48,
  hear: "A baby rattle is shaken: beads run to one side of a hollow ball and back.",
  seconds: 20 / 24,
  loops: true,
  level: -8,
  make(tape) {
    for (const half of [0, 1]) {
      // The hand turns back at frames 5 and 15.
      const at = (4 + half * 10) / 24;
      // The beads are made once and added twice, plain and through a band filter, so both layers
      // rattle in step.
      const beads = grains(30, 0.13, [1500, 3600], half + 1);
      tape.add(beads, at, 0.5 - half * 0.12);
      tape.add(filtered(beads, "band", half ? 1250 : 1400, 5), at, 1.6 - half * 0.4);
      tape.add(wood(640 + half * 60), at + 0.07, 0.16);
    }
  },
});
