import { type Curve, curve, heldLevel, type Points } from "./curve.ts";
import { Filter } from "./filter.ts";
import { PHONES, type Phone } from "./phones.ts";
import { Random } from "./random.ts";
import { RATE, render, type Samples } from "./tape.ts";

/** Someone who speaks, laughs and cries. */
export interface Person {
  /** Length of the mouth against that of a child of five: babies' are shorter, mothers' longer. */
  mouth: number;
  /** Breath that sounds with the voice: soft voices have more. */
  air: number;
  /** Above this pitch the voice grows dull: low for a gentle one. */
  soft: number;
  /** How far the pitch trembles by itself. */
  unsteady: number;
}

interface Spoken {
  phone: Phone;
  from: number;
  to: number;
  force: number;
}

/** Reads "h.06 ah.2 n.1*0.5": sounds with their seconds and, if they differ, their force. */
function spoken(text: string): Spoken[] {
  let at = 0;
  return text.split(/\s+/).map((word) => {
    const parts = /^([a-z]+|-)(\.\d+|\d\.\d+)(?:\*([\d.]+))?$/.exec(word);
    const phone = parts && PHONES[parts[1]];
    if (!parts || !phone) throw new Error(`Nobody can say "${word}"`);
    const from = at;
    at += Number(parts[2]);
    return { phone, from, to: at, force: Number(parts[3] ?? 1) };
  });
}

/** A value that each sound of speech sets and that glides from one to the next within `glide` seconds. */
function gliding(said: Spoken[], value: (said: Spoken) => number, glide: (phone: Phone) => number): Curve {
  const points: Points = [[0, value(said[0])]];
  for (const [index, now] of said.slice(1).entries()) {
    const before = said[index];
    const seconds = Math.max(glide(now.phone), glide(before.phone));
    const early = Math.min(seconds / 2, (before.to - before.from) / 2);
    const late = Math.min(seconds / 2, (now.to - now.from) / 2);
    points.push([now.from - early, value(before)], [now.from + late, value(now)]);
  }
  return curve(points);
}

/**
 * The folds: all overtones up to 10 kHz at once, then dulled. A sum in closed form, since a drawn wave would add
 * tones that no voice has.
 */
class Folds {
  private phase = 0;
  private first = 0;
  private second = 0;
  private readonly deep = 1 - Math.exp((-2 * Math.PI * 150) / RATE);
  private readonly dull: number;

  constructor(soft: number) {
    this.dull = 1 - Math.exp((-2 * Math.PI * soft) / RATE);
  }

  next(pitch: number): number {
    this.phase = (this.phase + pitch / RATE) % 1;
    const overtones = Math.floor(10000 / pitch);
    const half = Math.PI * this.phase;
    const bottom = Math.sin(half);
    const sum = Math.abs(bottom) < 1e-6 ? overtones : Math.sin((2 * overtones + 1) * half) / (2 * bottom) - 0.5;
    this.first += this.deep * (sum - this.first);
    this.second += this.dull * (this.first - this.second);
    return this.second;
  }
}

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
}

const slow = ({ sudden, nose }: Phone) => (sudden ? 0.045 : nose ? 0.05 : 0.09);
const quick = ({ sudden }: Phone) => (sudden ? 0.012 : 0.035);

/** Draws loud and soft together: a tone of the mouth that meets an overtone would stick out of the word. */
function evened(samples: Samples): Samples {
  let loud = 0;
  return samples.map((sample) => {
    const size = Math.abs(sample);
    loud += (size - loud) / (RATE * (size > loud ? 0.004 : 0.03));
    return sample / (loud + 0.3) ** 0.45;
  });
}

export interface Melody {
  /** The voice's pitch over time. */
  pitch: Points;
  level?: Points;
  seed?: number;
}

/** How the mouth, the nose and the breath go from sound to sound. */
function movements(said: Spoken[]) {
  const tones = [0, 1, 2].map((tone) => gliding(said, ({ phone }) => phone.tones[tone], slow));
  const nose = gliding(
    said,
    ({ phone }) => (phone.nose ? 1 : 0),
    () => 0.04,
  );
  const voiced = gliding(said, ({ phone, force }) => (phone.voice ?? 0) * force, quick);
  const breath = gliding(said, ({ phone, force }) => (phone.breath ?? 0) * force, quick);
  const hiss = gliding(
    said,
    ({ phone, force }) => (phone.hiss?.level ?? 0) * force,
    () => 0.02,
  );
  const hissPitch = gliding(
    said,
    ({ phone }) => phone.hiss?.pitch ?? 5000,
    () => 0.01,
  );
  return { tones, nose, voiced, breath, hiss, hissPitch };
}

/** Says sounds of speech to a melody. */
export function say(person: Person, text: string, { pitch, level = [[0, 1]], seed = 1 }: Melody): Samples {
  const said = spoken(text);
  const { tones, nose, voiced, breath, hiss, hissPitch } = movements(said);
  const random = new Random(seed);
  const folds = new Folds(person.soft);
  const mouth = Array.from({ length: 5 }, () => new Resonance());
  const teeth = new Filter("band", 1);
  const melody = curve(pitch);
  const loud = curve(level);
  const seconds = said.at(-1)!.to + 0.05;
  const breathe = heldLevel(0.015, 0.09, seconds);
  let drift = 0;
  let beat = 0;
  const voice = render(seconds, (time, index) => {
    if (index % 32 === 0) {
      const dull = nose(time);
      for (const [i, resonance] of mouth.entries()) {
        const frequency = i < 3 ? tones[i](time) : [4700, 6100][i - 3];
        const width = [90, 120, 190, 300, 450][i] * (1 + 1.5 * dull);
        resonance.tune(frequency / person.mouth, width);
      }
      drift += 0.02 * (random.wobble() - drift);
      beat = random.wobble();
    }
    const now = melody(time) * (1 + person.unsteady * (4 * drift + 0.15 * beat));
    const noise = random.next() * 2 - 1;
    const sounding = voiced(time);
    const source = folds.next(now) * sounding * 6 + noise * (breath(time) * 0.8 + sounding * person.air);
    const open = mouth.reduce((sound, resonance) => resonance.next(sound), source);
    return (open + teeth.next(noise, hissPitch(time)) * hiss(time) * 3.6) * loud(time) * breathe(time);
  });
  return evened(voice);
}
