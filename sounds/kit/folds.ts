import type { Random } from "./random.ts";
import { RATE } from "./tape.ts";

/** The edge at which the folds close needs finer steps than the sound's own, or it adds tones that no voice has. */
const FINER = 4;

/**
 * The vocal folds: they open slowly and close at once. No two of their swings are quite alike, and breath rushes
 * through while they are open. Without both a voice buzzes like a doorbell.
 */
export class Folds {
  private phase = 0;
  private length = 1;
  private strength = 1;
  private smooth = 0;
  /** How far open they are, from 0 to 1. */
  open = 0;

  constructor(
    private readonly random: Random,
    private readonly uneven: number,
  ) {}

  private swing(): void {
    this.phase %= 1;
    this.length = 1 + this.uneven * this.random.wobble();
    this.strength = 1 + 6 * this.uneven * this.random.wobble();
  }

  /** `dull` is the pitch above which they sound soft, `lax` the part of each swing in which they are open. */
  next(pitch: number, dull: number, lax: number): number {
    const step = pitch / (RATE * FINER * this.length);
    const softening = 1 - Math.exp((-2 * Math.PI * dull) / (RATE * FINER));
    let sum = 0;
    for (let i = 0; i < FINER; i++) {
      this.phase += step;
      if (this.phase >= 1) this.swing();
      const way = this.phase / lax;
      const push = way < 1 ? way * (2 - 3 * way) * this.strength : 0;
      this.smooth += softening * (push - this.smooth);
      sum += this.smooth;
      this.open = way < 1 ? way * way * (1 - way) * 6.75 : 0;
    }
    return sum / FINER;
  }
}
