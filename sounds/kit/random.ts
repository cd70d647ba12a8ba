import { dice } from "../../src/kit/chance.ts";

/** Chance that falls the same way every time: a sound is the same file on every machine. */
export class Random {
  /** 0 to 1. */
  readonly next: () => number;

  constructor(seed = 1) {
    this.next = dice(seed);
  }

  between(low: number, high: number): number {
    return low + (high - low) * this.next();
  }

  /** Mostly near 0, seldom beyond 1 or -1. */
  wobble(): number {
    return (this.next() + this.next() + this.next() + this.next() - 2) * 0.9;
  }
}
