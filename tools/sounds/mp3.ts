import { createMp3Encoder } from "wasm-media-encoders";
import type { Kind, Sound } from "../../sounds/kit/sound.ts";
import { RATE, type Samples } from "../../sounds/kit/tape.ts";

/** Noise needs more than music to stay smooth. */
const BITRATE = { music: 80, voice: 112, effect: 112 } as const;
const FRAME = 1152;
/** Samples of silence that the encoder puts first. */
const DELAY = 576;
/** A loop's file goes on past both ends of the loop, so that a decoder that drops or adds a little does no harm. */
const BEFORE = 0.08;
const AFTER = 0.1;

type Bitrate = (typeof BITRATE)[Kind];

const encoder = await createMp3Encoder();

function encode(samples: Samples, bitrate: Bitrate): Buffer {
  encoder.configure({ channels: 1, sampleRate: RATE, bitrate, outputSampleRate: RATE });
  // The encoder hands out its own memory, which the next call overwrites.
  const body = Buffer.from(encoder.encode([samples]));
  return Buffer.concat([body, encoder.finalize()]);
}

/** A silent first frame that tells a decoder how many samples to drop at both ends. */
function lengths(audio: Buffer, samples: number, bitrate: Bitrate): Buffer {
  const size = Math.floor((144 * bitrate * 1000) / RATE);
  const frames = Math.round(audio.length / ((144 * bitrate * 1000) / RATE));
  const padding = frames * FRAME - DELAY - samples;
  const frame = Buffer.alloc(size);
  audio.copy(frame, 0, 0, 4);
  frame[2] &= ~2;
  frame.write("Info", 21, "latin1");
  frame.writeUInt32BE(3, 25);
  frame.writeUInt32BE(frames, 29);
  frame.writeUInt32BE(audio.length + size, 33);
  frame.write("LAME3.100", 37, "latin1");
  frame[46] = 1;
  frame[57] = bitrate;
  frame.writeUIntBE((DELAY << 12) | padding, 58, 3);
  return frame;
}

/** The times of the loop, as a text that players of music pass over. */
function loopTag(start: number, end: number): Buffer {
  const text = Buffer.from(`\0loop\0${start} ${end}`, "latin1");
  const head = Buffer.from("ID3\x03\0\0\0\0\0\0TXXX\0\0\0\0\0\0", "latin1");
  head[9] = text.length + 10;
  head[17] = text.length;
  return Buffer.concat([head, text]);
}

function once(samples: Samples, bitrate: Bitrate): Buffer {
  const audio = encode(samples, bitrate);
  return Buffer.concat([lengths(audio, samples.length, bitrate), audio]);
}

function looped(samples: Samples, bitrate: Bitrate): Buffer {
  const [before, after] = [BEFORE * RATE, AFTER * RATE];
  const { length } = samples;
  const longer = Float32Array.from({ length: before + length + after }, (_, i) => {
    return samples[(((i - before) % length) + length) % length];
  });
  const end = Number((BEFORE + length / RATE).toFixed(7));
  return Buffer.concat([loopTag(BEFORE, end), once(longer, bitrate)]);
}

export const mp3 = ({ kind, loops }: Sound, samples: Samples): Buffer =>
  (loops ? looped : once)(samples, BITRATE[kind]);
