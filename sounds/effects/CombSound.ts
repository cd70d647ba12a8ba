/*
 * Half a second of noise is chopped into teeth, with loose grains scattered over it; the last
 * quarter of a second or so of the loop stays empty.
 */
import { curve } from "../kit/curve.ts";
import { rush } from "../kit/noise.ts";
import { effect } from "../kit/sound.ts";
import { grains } from "../kit/things.ts";

export default effect({
  place: 14,
  hear: "A comb goes gently through hair: many fine teeth in one stroke, then it is lifted.",
  seconds: 18 / 24,
  loops: true,
  level: -8,
  make(tape) {
    // This is the slow outline. The function below multiplies it by pulses that quicken from 38 to
    // 68 a second, and its 0.25 keeps some hiss between them.
    const stroke = curve([
      [0, 0],
      [0.1, 0.8],
      [0.3, 1],
      [0.5, 0],
    ]);
    // The hair slips from tooth to tooth.
    const teeth = (time: number) => stroke(time) * (0.25 + Math.sin(Math.PI * (38 + 30 * time) * time) ** 4);
    tape.add(
      rush({
        seconds: 0.5,
        level: teeth,
        pitch: curve([
          [0, 2600],
          [0.5, 4200],
        ]),
        ring: 0.8,
      }),
      0.01,
      0.8,
    );
    tape.add(grains(46, 0.42, [3000, 5200]), 0.05, 0.35);
  },
});
