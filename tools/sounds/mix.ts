import { mkdirSync, writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { loudestMoment, loudness } from "../../sounds/kit/loudness.ts";
import { mix } from "../../sounds/kit/tape.ts";
import { sounds } from "../../sounds/registry.ts";
import { afterTicks, openPlayroom } from "../play/open.ts";
import { type Decoded, decodeSounds, heard } from "./decode.ts";
import { wave } from "./wave.ts";

const TICK = 1 / 24;
/** Seconds in which the player fades what is stopped. */
const FADE = 0.08;
/** A whole level, in LUFS, and its loudest sample, in decibels. */
const WANTED = { loudness: -21, peak: -0.5 };

type Playroom = Awaited<ReturnType<typeof openPlayroom>>;

interface Recording {
  samples: Float32Array<ArrayBuffer>;
  loops: boolean;
}

/** One playing of a sound, in ticks. */
interface Playing {
  id: string;
  from: number;
  to: number;
  volume: number;
}

/** Lets a child play a level and notes what sounds when, from the first note of the level's music on. */
async function listen({ open, play }: Playroom, number: number, { rate, all }: Recordings): Promise<Playing[]> {
  const room = await open(number);
  const { sounds } = room;
  for (const [id, { samples }] of all) sounds.register(id, (1000 * samples.length) / rate);
  const found = new Map<object, Playing>();
  afterTicks(room, (tick) => {
    for (const sounding of sounds.playing) {
      const { id, volume } = sounding;
      const { from } = found.get(sounding) ?? { from: tick };
      found.set(sounding, { id, volume, from, to: tick + 1 });
    }
  });
  play(room);
  const playings = [...found.values()];
  const start = playings.find(({ id }) => id === `IngameSound${number}`)?.from ?? 0;
  return playings
    .filter(({ from }) => from >= start)
    .map((one) => ({ ...one, from: one.from - start, to: one.to - start }));
}

/** What one playing adds to the mix: the sound once, or round and round until somebody stops it. */
function played({ from, to, volume }: Playing, { samples, loops }: Recording, rate: number) {
  const stop = (to - from) * TICK * rate;
  const fade = FADE * rate;
  const length = Math.ceil(loops ? stop + fade : Math.min(samples.length, stop + fade));
  return new Float32Array(length).map((_, i) => {
    const fading = i > stop ? Math.exp((-5 * (i - stop)) / fade) : 1;
    return samples[i % samples.length] * volume * fading;
  });
}

interface Recordings {
  rate: number;
  all: ReadonlyMap<string, Recording>;
}

/** All sounds as the browser hears them. */
async function record(): Promise<Recordings> {
  const decoded = await decodeSounds(sounds.map(({ id }) => id));
  const recording = (one: Decoded) => ({ samples: heard(one).slice(), loops: Boolean(one.loop) });
  return { rate: decoded[0].rate, all: new Map(sounds.map(({ id }, index) => [id, recording(decoded[index])])) };
}

/** When each sound was played, for how long, and how loud it is there. */
function tellSounds(playings: Playing[], all: Recordings["all"], rate: number): void {
  for (const [id, { samples, loops }] of all) {
    const own = playings.filter((playing) => playing.id === id);
    if (!own.length) continue;
    const loud = loudestMoment(samples, rate, loops) + 20 * Math.log10(own[0].volume);
    const times = own.map(({ from, to }) => `${(from * TICK).toFixed(1)}+${((to - from) * TICK).toFixed(2)}`);
    console.log(`${id.padEnd(14)} ${loud.toFixed(1)} LUFS  at ${times.join(" ")}`);
  }
}

/** How loud a level is as a whole. Answers what is wrong with it. */
function judge(playings: Playing[], whole: Float32Array, rate: number): string[] {
  const ticks = Math.round(whole.length / rate / TICK);
  const others = playings.filter(({ id }) => !id.startsWith("Ingame"));
  const alone = Array.from({ length: ticks }, (_, tick) => !others.some(({ from, to }) => from <= tick && tick < to));
  const seconds = (count: number) => `${Math.round(count * TICK)} seconds`;
  const loud = loudness(whole, rate);
  const peak = 20 * Math.log10(whole.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0));
  console.log(`${seconds(ticks)}, music alone in ${seconds(alone.filter(Boolean).length)} of them`);
  console.log(`${loud.toFixed(1)} LUFS, peak ${peak.toFixed(1)} dB`);
  const faults: string[] = [];
  if (Math.abs(loud - WANTED.loudness) > 3) faults.push(`is at ${loud.toFixed(1)} LUFS, not near ${WANTED.loudness}`);
  if (peak > WANTED.peak) faults.push(`almost clips: ${peak.toFixed(1)} dB`);
  return faults;
}

/** Plays levels as a child does, writes what it hears into a file each, and tells what is in it and what is wrong. */
export async function mixLevels(numbers: readonly number[]): Promise<string[]> {
  const recordings = await record();
  const playroom = await openPlayroom();
  const faults: string[] = [];
  for (const number of numbers) faults.push(...(await mixLevel(playroom, number, recordings)));
  await playroom.close();
  return faults;
}

async function mixLevel(playroom: Playroom, number: number, recordings: Recordings): Promise<string[]> {
  const playings = await listen(playroom, number, recordings);
  const { rate, all } = recordings;
  const place = (tick: number) => Math.round(tick * TICK * rate);
  const whole = new Float32Array(place(Math.max(...playings.map(({ to }) => to))));
  for (const playing of playings) mix(whole, played(playing, all.get(playing.id)!, rate), place(playing.from));
  tellSounds(playings, all, rate);

  const file = new URL(`../../build/sounds/level${number}.wav`, import.meta.url);
  mkdirSync(new URL(".", file), { recursive: true });
  writeFileSync(file, wave(whole, rate));
  console.log(fileURLToPath(file));
  return judge(playings, whole, rate).map((fault) => `Level ${number} ${fault}`);
}
