import type { Curve } from "./curve.ts";
import { Filter } from "./filter.ts";
import { Random } from "./random.ts";
import { render, type Samples } from "./tape.ts";

interface Breeze {
  seconds: number;
  /** How loud at each time. */
  level: Curve;
  /** The middle of the band that is heard, in hertz. */
  pitch: number | Curve;
  /** More rings more: 0.5 is a wide rush, 5 a whistle. */
  ring?: number;
  seed?: number;
}

/** A rush of air, water or cloth: noise around a pitch. */
export function rush({ seconds, level, pitch, ring = 0.6, seed = 1 }: Breeze): Samples {
  const random = new Random(seed);
  const [first, second] = [new Filter("band", ring), new Filter("band", ring)];
  const at = typeof pitch === "number" ? () => pitch : pitch;
  return render(seconds, (time) => {
    const middle = at(time);
    return second.next(first.next(random.next() * 2 - 1, middle), middle) * level(time);
  });
}
