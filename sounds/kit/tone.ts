import type { Curve } from "./curve.ts";
import { RATE, render, type Samples } from "./tape.ts";

/** A plain tone that moves in pitch: hops, pops and squeaks. */
export function tone(seconds: number, pitch: Curve, level: Curve, overtones = [1, 0.15]): Samples {
  let phase = 0;
  return render(seconds, (time) => {
    phase += pitch(time) / RATE;
    return overtones.reduce((sum, part, k) => sum + part * Math.sin(2 * Math.PI * phase * (k + 1)), 0) * level(time);
  });
}
