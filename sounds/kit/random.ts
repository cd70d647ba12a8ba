/** Chance that falls the same way every time: a sound is the same file on every machine. */
export class Random {
  constructor(private state = 1) {}

  /** 0 to 1. */
  next(): number {
    this.state = (this.state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.state ^ (this.state >>> 15), 1 | this.state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  }

  between(low: number, high: number): number {
    return low + (high - low) * this.next();
  }

  /** Mostly near 0, seldom beyond 1 or -1. */
  wobble(): number {
    return (this.next() + this.next() + this.next() + this.next() - 2) * 0.9;
  }
}
