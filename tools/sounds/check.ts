import { filtered } from "../../sounds/kit/filter.ts";
import type { Sound } from "../../sounds/kit/sound.ts";
import { RATE } from "../../sounds/kit/tape.ts";
import type { Listed } from "../../sounds/registry.ts";
import { music } from "../../src/kit/webaudio.ts";
import { type Decoded, decodeSounds, heard } from "./decode.ts";
import { measuredLoudness, wantedLoudness } from "./level.ts";
import { readSound } from "./make.ts";

const MEGABYTE = 1024 * 1024;
/** A phone keeps every decoded sound in memory for the whole game. */
const MOST = { files: 4 * MEGABYTE, decoded: 42 * MEGABYTE };
/** A phone's loudspeaker gives little below this pitch. No sound may lose more decibels than that there. */
const SMALL = { pitch: 700, loss: 5 };

interface Finding {
  id: string;
  seconds: number;
  loudness: number;
  peak: number;
  /** Decibels that a phone's loudspeaker swallows. */
  lost: number;
  /** How far a loop's joint is off, in decibels under the sound around it. */
  joint?: number;
  bytes: number;
  decodedBytes: number;
  faults: string[];
}

const power = (samples: Float32Array) => samples.reduce((sum, sample) => sum + sample * sample, 0) / samples.length;

/**
 * The file goes on past the loop's end. If the loop joins well, what is heard there is what is heard after the loop's
 * start: a click, a gap or a jump shows as a difference, in one of the short moments around the joint. Rounding by the
 * MP3 shows too, but stays well below the sound itself.
 */
export function jointError({ samples, rate, loop }: Decoded): number {
  if (!loop) return Number.NEGATIVE_INFINITY;
  const [start, end] = [loop.start, loop.end].map((time) => Math.round(time * rate));
  const least = power(samples.subarray(start, end)) / 20 + 1e-9;
  const moment = Math.round(0.004 * rate);
  let worst = 0;
  for (let at = -8 * moment; at < 8 * moment; at += moment) {
    const after = samples.subarray(end + at, end + at + moment);
    const again = samples.subarray(start + at, start + at + moment);
    const difference = after.map((sample, i) => sample - again[i]);
    const around = samples.subarray(start + at - moment, start + at + 2 * moment);
    worst = Math.max(worst, power(difference) / Math.max(power(after), power(around), least));
  }
  return 10 * Math.log10(worst + 1e-9);
}

function lostOnPhone(sound: Sound, samples: Float32Array<ArrayBuffer>, rate: number): number {
  const left = filtered(samples, "high", (SMALL.pitch * RATE) / rate);
  return measuredLoudness(sound, samples, rate) - measuredLoudness(sound, left, rate);
}

/** The longest silence inside a sound, in seconds; a loop's runs over its joint. */
function longestSilence(samples: Float32Array, rate: number, loops: boolean): number {
  const quiet = Math.sqrt(power(samples)) / 100;
  let longest = 0;
  let since = 0;
  for (let round = 0; round < (loops ? 2 : 1); round++) {
    for (const sample of samples) {
      since = Math.abs(sample) < quiet ? since + 1 : 0;
      if (since > longest) longest = since;
    }
  }
  return longest / rate;
}

function faultsOf(sound: Listed, decoded: Decoded, finding: Omit<Finding, "faults">): string[] {
  const { seconds, loudness, peak, lost, joint } = finding;
  const faults: string[] = [];
  const silence = longestSilence(heard(decoded), decoded.rate, sound.loops ?? false);
  if (Math.abs(seconds - sound.seconds) > 0.001) faults.push(`lasts ${seconds} seconds, not ${sound.seconds}`);
  if (Boolean(decoded.loop) !== Boolean(sound.loops)) faults.push("its file doesn't say where it loops");
  if (!(Math.abs(loudness - wantedLoudness(sound)) < 1.5)) faults.push(`is at ${loudness.toFixed(1)} LUFS`);
  if (peak > 0.95) faults.push(`clips at ${peak.toFixed(2)}`);
  if (lost > SMALL.loss) faults.push(`loses ${lost.toFixed(0)} dB on a phone`);
  if (joint !== undefined && joint > -3) faults.push(`its loop joins badly: ${joint.toFixed(0)} dB`);
  if (silence > (sound.kind === "music" ? 0.2 : 1.5)) faults.push(`is silent for ${silence.toFixed(2)} seconds`);
  return faults;
}

function find(sound: Listed, decoded: Decoded): Finding {
  const samples = heard(decoded);
  const finding = {
    id: sound.id,
    seconds: samples.length / decoded.rate,
    loudness: measuredLoudness(sound, samples, decoded.rate),
    peak: decoded.samples.reduce((most, sample) => Math.max(most, Math.abs(sample)), 0),
    lost: lostOnPhone(sound, samples, decoded.rate),
    joint: decoded.loop && jointError(decoded),
    bytes: readSound(sound.id).length,
    decodedBytes:
      decoded.samples.byteLength * (samples.length / decoded.rate > music.seconds ? music.rate / decoded.rate : 1),
  };
  return { ...finding, faults: faultsOf(sound, decoded, finding) };
}

/** Decodes the sounds in the browser and measures what the player gets. */
export async function checkSounds(sounds: Listed[]): Promise<Finding[]> {
  const decoded = await decodeSounds(sounds.map(({ id }) => id));
  const findings = sounds.map((sound, index) => find(sound, decoded[index]));
  const sum = (key: "bytes" | "decodedBytes") => findings.reduce((total, finding) => total + finding[key], 0);
  const last = findings.at(-1);
  if (sum("bytes") > MOST.files) last?.faults.push("all files together are too large");
  if (sum("decodedBytes") > MOST.decoded) last?.faults.push("all sounds together take too much memory");
  return findings;
}

export function report(findings: Finding[]): string {
  const lines = findings.map(({ id, seconds, loudness, peak, lost, joint, faults }) =>
    [
      id.padEnd(16),
      `${seconds.toFixed(2)} s`.padStart(8),
      `${loudness.toFixed(1)} LUFS`.padStart(11),
      `peak ${peak.toFixed(2)}`,
      `phone -${lost.toFixed(0)} dB`,
      joint === undefined ? "" : `loop ${joint.toFixed(0)} dB`,
      faults.length ? `FAULT: ${faults.join("; ")}` : "",
    ].join("  "),
  );
  const megabytes = (key: "bytes" | "decodedBytes") =>
    (findings.reduce((total, finding) => total + finding[key], 0) / MEGABYTE).toFixed(1);
  return [
    ...lines,
    `${findings.length} sounds, ${megabytes("bytes")} MB, decoded ${megabytes("decodedBytes")} MB`,
  ].join("\n");
}
