import { type Curve, curve, heldLevel, type Points, struckLevel } from "./curve.ts";
import { Filter } from "./filter.ts";
import { Folds } from "./folds.ts";
import { Mouth } from "./mouth.ts";
import { rush } from "./noise.ts";
import { PHONES, type Phone } from "./phones.ts";
import { Random } from "./random.ts";
import { mix, RATE, render, type Samples } from "./tape.ts";

/** Someone who speaks, laughs and cries. */
export interface Person {
  /** Length of the mouth against that of a child of five: babies' are shorter, mothers' longer. */
  mouth: number;
  /** Breath that sounds with the voice: soft voices have more. */
  air: number;
  /** Above this pitch the voice grows dull: low for a gentle one. */
  soft: number;
  /** How unlike each other the swings of the folds are: 0.01 is a clear voice. */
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

const slow = ({ sudden, nose }: Phone) => (sudden ? 0.045 : nose ? 0.035 : 0.09);
const quick = ({ sudden }: Phone) => (sudden ? 0.012 : 0.035);

/** Draws loud and soft together: a tone of the mouth that meets an overtone would stick out of the word. */
function evened(samples: Samples): Samples {
  const part = 1 / (RATE * 0.012);
  const loud = samples.map((sample) => sample * sample);
  let power = 0;
  for (let i = 0; i < loud.length; i++) loud[i] = power += part * (loud[i] - power);
  for (let i = loud.length - 1; i >= 0; i--) loud[i] = power += part * (loud[i] - power);
  return samples.map((sample, i) => sample / (Math.sqrt(loud[i]) + 0.12) ** 0.45);
}

interface Melody {
  /** The voice's pitch over time. */
  pitch: Points;
  level?: Points;
  /** How far the pitch shakes, as in crying: 0.02 is much. */
  tremble?: number;
  seed?: number;
}

/** How the mouth, the nose and the breath go from sound to sound. */
function movements(said: Spoken[]) {
  const tones = [0, 1, 2].map((tone) => gliding(said, ({ phone }) => phone.tones[tone], slow));
  const nose = gliding(
    said,
    ({ phone }) => (phone.nose ? 1 : 0),
    () => 0.02,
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

/** The little bang with which lips or tongue let go. */
function bursts(said: Spoken[], samples: Samples): void {
  for (const [index, { phone, to, force }] of said.entries()) {
    if (!phone.burst) continue;
    const { level, pitch } = phone.burst;
    const bang = rush({ seconds: 0.03, level: struckLevel(0.001, 0.028), pitch, ring: 0.8, seed: index + 1 });
    mix(samples, bang, Math.round((to - 0.006) * RATE), level * force);
  }
}

/** Says sounds of speech to a melody. */
export function say(person: Person, text: string, { pitch, level = [[0, 1]], tremble = 0, seed = 1 }: Melody): Samples {
  const said = spoken(text);
  const { tones, nose, voiced, breath, hiss, hissPitch } = movements(said);
  const random = new Random(seed);
  const folds = new Folds(new Random(seed + 100), person.unsteady);
  const mouth = new Mouth(person.mouth);
  const teeth = new Filter("band", 1);
  const melody = curve(pitch);
  const loud = curve(level);
  const seconds = said.at(-1)!.to + 0.05;
  const breathe = heldLevel(0.015, 0.09, seconds);
  let drift = 0;
  let shaking = 0;
  let still = 0;
  const samples = render(seconds, (time, index) => {
    if (index % 32 === 0) {
      mouth.shape(
        tones.map((tone) => tone(time)),
        nose(time),
      );
      drift += 0.02 * (random.wobble() - drift);
      shaking += ((5.6 + 12 * drift) * 2 * Math.PI * 32) / RATE;
    }
    const sounding = voiced(time);
    // Who speaks up presses the folds together: brighter and with less breath.
    const effort = Math.min(1.3, sounding) * breathe(time);
    const now = melody(time) * (1 + 14 * person.unsteady * drift + tremble * Math.sin(shaking));
    const tone = folds.next(now, person.soft * (0.35 + 0.65 * effort), 0.82 - 0.22 * effort) * sounding;
    const noise = random.next() * 2 - 1;
    still += 0.12 * (noise - still);
    const air = breath(time) * 0.1 + sounding * person.air * (0.2 + 0.8 * folds.open) * (1.6 - 0.6 * effort);
    const hissing = teeth.next(noise, hissPitch(time)) * hiss(time);
    const breeze = (noise - still) * air;
    // Some of the breath is only made at the lips.
    return (mouth.next(tone + breeze) + breeze * 0.1 + hissing * 0.9) * loud(time) * breathe(time);
  });
  bursts(said, samples);
  return evened(samples);
}
