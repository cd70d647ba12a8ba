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

/** The three tones that make a vowel have these widths. */
const WIDTHS = [120, 160, 240];
/** Above them a mouth has tones that hardly move, as high as one can hear. Without them a voice sounds through a blanket. */
const HIGH = [4700, 6000, 7700, ...Array.from({ length: 12 }, (_, index) => 9250 + 1550 * index)];
const widthOf = (frequency: number) => 120 + 0.055 * frequency;
/** The nose hums at one pitch and swallows another. */
const NOSE = { hum: 330, swallows: 620 };

/** The hollow of mouth and nose that makes vowels of what the folds send through it. */
export class Mouth {
  private readonly low = WIDTHS.map(() => new Resonance());
  private readonly high: Resonance[];
  private readonly hum = new Resonance();
  private readonly lost = new Resonance();

  /** `length` is 1 for a child of five. */
  constructor(private readonly length: number) {
    this.high = HIGH.filter((frequency) => frequency / length < RATE / 2).map((frequency) => {
      const tone = new Resonance();
      tone.tune(frequency / length, widthOf(frequency));
      return tone;
    });
  }

  /** `nose` from 0 to 1 tells how much goes that way. */
  shape(tones: number[], nose: number): void {
    const { length } = this;
    for (const [i, tone] of this.low.entries()) tone.tune(tones[i] / length, WIDTHS[i] * (1 + nose));
    this.hum.tune(NOSE.hum / length, 110);
    this.lost.tune((NOSE.hum + (NOSE.swallows - NOSE.hum) * nose) / length, 110);
  }

  next(input: number): number {
    let sound = this.lost.swallow(this.hum.next(input));
    for (const tone of this.low) sound = tone.next(sound);
    for (const tone of this.high) sound = tone.next(sound);
    return sound;
  }
}
