import { mkdirSync, writeFileSync } from "node:fs";
import { fileURLToPath } from "node:url";
import { createCanvas, type SKRSContext2D } from "@napi-rs/canvas";
import type { Listed } from "../../sounds/registry.ts";
import { type Decoded, decodeSounds, heard } from "./decode.ts";
import { pitchOf, spectrum } from "./spectrum.ts";

const WIDTH = 560;
const HEIGHT = 330;
const WAVE = { top: 24, height: 60 };
const TONES = { top: 90, height: 232, low: 60, high: 16000 };
const JOINT = { width: 90, seconds: 0.02 };

const rowOf = (pitch: number) =>
  TONES.top + TONES.height * (1 - Math.log(pitch / TONES.low) / Math.log(TONES.high / TONES.low));

function drawWave(context: SKRSContext2D, samples: Float32Array, left: number, width: number): void {
  const middle = WAVE.top + WAVE.height / 2;
  context.fillStyle = "#1d5f8a";
  for (let x = 0; x < width; x++) {
    const part = samples.subarray((x / width) * samples.length, Math.max(1, ((x + 1) / width) * samples.length));
    const [low, high] = part.reduce(([low, high], sample) => [Math.min(low, sample), Math.max(high, sample)], [0, 0]);
    context.fillRect(left + x, middle - (high * WAVE.height) / 2, 1, Math.max(1, ((high - low) * WAVE.height) / 2));
  }
}

function drawTones(context: SKRSContext2D, samples: Float32Array, rate: number, width: number): void {
  const size = samples.length / rate > 8 ? 4096 : 1024;
  const padded = new Float32Array(samples.length + size);
  padded.set(samples, size / 2);
  for (let x = 0; x < width; x++) {
    const at = Math.floor((x / width) * samples.length);
    const tones = spectrum(padded.subarray(at, at + size));
    for (let y = 0; y < TONES.height; y++) {
      const pitch = TONES.low * (TONES.high / TONES.low) ** (1 - y / TONES.height);
      const level = Math.max(0, 1 + (20 * Math.log10(tones[Math.round((pitch / rate) * size)] + 1e-9) + 20) / 75);
      context.fillStyle = `hsl(${260 - 220 * level} 80% ${Math.min(95, level * 75)}%)`;
      context.fillRect(x, TONES.top + y, 1, 1);
    }
  }
}

function drawPitch(context: SKRSContext2D, samples: Float32Array, rate: number, width: number): void {
  context.fillStyle = "#ffffff";
  const window = Math.round(rate * 0.03);
  for (let x = 0; x < width; x += 2) {
    const at = Math.floor((x / width) * samples.length);
    const pitch = at + window < samples.length && pitchOf(samples.subarray(at, at + window), rate);
    if (pitch) context.fillRect(x - 1, rowOf(pitch) - 1, 3, 3);
  }
}

/** The last and first moments of a loop as they follow each other. */
function drawJoint(context: SKRSContext2D, { samples, rate, loop }: Decoded): void {
  if (!loop) return;
  const reach = JOINT.seconds * rate;
  const end = samples.subarray(loop.end * rate - reach, loop.end * rate);
  const start = samples.subarray(loop.start * rate, loop.start * rate + reach);
  const left = WIDTH - JOINT.width;
  drawWave(context, end, left, JOINT.width / 2);
  drawWave(context, start, left + JOINT.width / 2, JOINT.width / 2);
  context.fillStyle = "#d23";
  context.fillRect(left + JOINT.width / 2, WAVE.top, 0.5, WAVE.height);
}

function drawSound(context: SKRSContext2D, sound: Listed, decoded: Decoded): void {
  const samples = heard(decoded);
  context.fillStyle = "#fff";
  context.fillRect(0, 0, WIDTH - 6, HEIGHT - 6);
  context.fillStyle = "#000";
  context.font = "15px sans-serif";
  context.fillText(`${sound.id}  ${sound.seconds.toFixed(2)} s${sound.loops ? ", loops" : ""}`, 4, 17);
  drawWave(context, samples, 0, WIDTH - 10 - (sound.loops ? JOINT.width : 0));
  drawJoint(context, decoded);
  drawTones(context, samples, decoded.rate, WIDTH - 6);
  if (sound.kind !== "music") drawPitch(context, samples, decoded.rate, WIDTH - 6);
  context.fillStyle = "#ffffffa0";
  for (const pitch of [100, 200, 500, 1000, 2000, 5000, 10000]) {
    context.fillRect(0, rowOf(pitch), 6, 1);
    context.font = "9px sans-serif";
    context.fillText(String(pitch), 8, rowOf(pitch) + 3);
  }
}

/** One picture with all the sounds side by side: wave, loop joint, tones from low to high, and the pitch in white. */
export async function drawSounds(sounds: Listed[]): Promise<void> {
  const decoded = await decodeSounds(sounds.map(({ id }) => id));
  const columns = Math.min(3, sounds.length);
  const canvas = createCanvas(columns * WIDTH, Math.ceil(sounds.length / columns) * HEIGHT);
  const context = canvas.getContext("2d");
  for (const [index, sound] of sounds.entries()) {
    context.save();
    context.translate((index % columns) * WIDTH, Math.floor(index / columns) * HEIGHT);
    drawSound(context, sound, decoded[index]);
    context.restore();
  }
  const file = new URL(`../../build/sounds/${sounds.length > 1 ? "sounds" : sounds[0].id}.png`, import.meta.url);
  mkdirSync(new URL(".", file), { recursive: true });
  writeFileSync(file, canvas.toBuffer("image/png"));
  console.log(fileURLToPath(file));
}
