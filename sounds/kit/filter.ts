/*
 * Filters a sound sample by sample as low, high or band pass, at a fixed or moving frequency. The
 * two running sums carry over between calls, so each stream needs its own `Filter`, fed in order;
 * `filtered` makes a new one per call.
 */
import type { Curve } from "./curve.ts";
import { RATE, type Samples } from "./tape.ts";

type Kind = "low" | "high" | "band";

/** A filter that can be swept while it sounds: `width` is 0.7 for a flat edge, more for a ringing one. */
export class Filter {
  private first = 0;
  private second = 0;
  /**
   * NaN equals no number, so the first `next` computes `g` and `a1`.
   */
  private tuned = Number.NaN;
  private g = 0;
  private a1 = 0;

  constructor(
    private readonly kind: Kind,
    private readonly ring = 0.7,
  ) {}

  next(input: number, frequency: number): number {
    const k = 1 / this.ring;
    if (frequency !== this.tuned) {
      this.tuned = frequency;
      // The tangent shoots up towards half of RATE, hence the cap.
      this.g = Math.tan((Math.PI * Math.min(frequency, RATE * 0.45)) / RATE);
      this.a1 = 1 / (1 + this.g * (this.g + k));
    }
    const high = input - this.second;
    const band = this.a1 * (this.first + this.g * high);
    const low = this.second + this.g * band;
    this.first = 2 * band - this.first;
    this.second = 2 * low - this.second;
    if (this.kind === "low") return low;
    // Times `k`, the band's peak stays at 1 whatever the ring.
    return this.kind === "band" ? band * k : input - k * band - low;
  }
}

export function filtered(sound: Samples, kind: Kind, frequency: number | Curve, ring?: number): Samples {
  const filter = new Filter(kind, ring);
  const at = typeof frequency === "number" ? () => frequency : frequency;
  return sound.map((sample, i) => filter.next(sample, at(i / RATE)));
}
