import { RATE } from "./tape.ts";

/** One tone of the mouth. */
class Resonance {
  private last = 0;
  private before = 0;
  private a = 0;
  private b = 0;
  private c = 0;

  tune(frequency: number, width: number): void {
    const radius = Math.exp((-Math.PI * width) / RATE);
    this.c = -radius * radius;
    this.b = 2 * radius * Math.cos((2 * Math.PI * frequency) / RATE);
    this.a = 1 - this.b - this.c;
  }

  next(input: number): number {
    const output = this.a * input + this.b * this.last + this.c * this.before;
    this.before = this.last;
    this.last = output;
    return output;
  }

  /** The opposite: takes a tone out. */
  swallow(input: number): number {
    const output = (input - this.b * this.last - this.c * this.before) / this.a;
    this.before = this.last;
    this.last = input;
    return output;
  }
}

/** Tones that hardly move, above the three that make a vowel. */
const HIGH = [4700, 6000, 7700];
const WIDTHS = [120, 160, 240, 380, 550, 800];
/** The nose hums at one pitch and swallows another. */
const NOSE = { hum: 330, swallows: 620 };

/** The hollow of mouth and nose that makes vowels of what the folds send through it. */
export class Mouth {
  private readonly tones = WIDTHS.map(() => new Resonance());
  private readonly hum = new Resonance();
  private readonly lost = new Resonance();

  /** `length` is 1 for a child of five; `nose` from 0 to 1 tells how much goes that way. */
  shape(low: number[], nose: number, length: number): void {
    for (const [i, frequency] of [...low, ...HIGH].entries()) {
      this.tones[i].tune(frequency / length, WIDTHS[i] * (1 + nose));
    }
    this.hum.tune(NOSE.hum / length, 110);
    this.lost.tune((NOSE.hum + (NOSE.swallows - NOSE.hum) * nose) / length, 110);
  }

  next(input: number): number {
    const nasal = this.lost.swallow(this.hum.next(input));
    return this.tones.reduce((sound, tone) => tone.next(sound), nasal);
  }
}
