import { loopPoints } from "./loop-points.ts";
import type { Speaker, Voice } from "./sound.ts";

export interface Recording {
  buffer: AudioBuffer;
  /** Where it begins to play: a little before its loop. */
  start?: number;
  /** The stretch that repeats when it loops, in seconds. Played once, it is heard from its start to its end too. */
  loopStart?: number;
  loopEnd?: number;
}

const fadeSeconds = 0.08;

/** Seconds for which a loop is heard before its first round, and in which it fades in. */
const lead = { seconds: 0.02, fade: 0.01 };

/** Music plays round and round for longer than anything else. It has no tones that need more samples a second. */
export const music = { seconds: 15, rate: 24_000 };

/** The browser's own audio. It stays silent until the first touch; loops that were asked for before start then. */
export class WebAudio implements Speaker<Recording> {
  readonly context: AudioContext;
  private readonly output: GainNode;

  constructor(context = new AudioContext()) {
    this.context = context;
    this.output = context.createGain();
    this.output.connect(context.destination);
  }

  get master(): number {
    return this.output.gain.value;
  }

  set master(volume: number) {
    this.output.gain.value = volume;
  }

  /** Browsers let a page sound only from inside a touch or a key. */
  unlockOn(target: EventTarget): void {
    const unlock = () => {
      if (this.context.state !== "running") void this.context.resume();
    };
    for (const type of ["pointerdown", "pointerup", "touchend", "keydown"]) target.addEventListener(type, unlock);
  }

  /** Reads a sound's file, which is used up. Music takes half the memory where the browser can give it fewer samples. */
  async decode(file: ArrayBuffer): Promise<Recording> {
    const loop = loopPoints(file);
    const lean = loop && loop.end - loop.start > music.seconds && (await decodeLean(file.slice(0)));
    const buffer = lean || (await this.context.decodeAudioData(file));
    return loop ? { buffer, start: letIn(buffer, loop.start), loopStart: loop.start, loopEnd: loop.end } : { buffer };
  }

  start(recording: Recording, { loop, ended }: { loop: boolean; ended: () => void }): Voice {
    const gain = this.context.createGain();
    gain.connect(this.output);
    // While the audio sleeps its time stands still: a short sound would come late, with the first touch.
    const mute = !loop && this.context.state !== "running";
    const source = this.context.createBufferSource();
    source.buffer = recording.buffer;
    source.loop = loop;
    const { loopStart = 0, loopEnd, start = loopStart } = recording;
    if (loop && loopEnd) {
      source.loopStart = loopStart;
      source.loopEnd = loopEnd;
    }
    source.onended = () => {
      gain.disconnect();
      ended();
    };
    if (!mute) source.connect(gain);
    if (loop || !loopEnd) source.start(0, start);
    else source.start(0, start, loopEnd - start);
    const { context } = this;
    return {
      get volume() {
        return gain.gain.value;
      },
      set volume(volume: number) {
        gain.gain.value = volume;
      },
      stop() {
        // A wave that is cut off clicks, so it fades; in sleeping audio nobody hears the cut.
        const fade = context.state === "running" ? fadeSeconds : 0;
        const end = context.currentTime + fade;
        if (fade) gain.gain.setTargetAtTime(0, context.currentTime, fade / 5);
        source.stop(end);
      },
    };
  }
}

/** A loop is in full swing where it begins and would click: it is let in a moment earlier. Answers when. */
function letIn(buffer: AudioBuffer, loopStart: number): number {
  const start = Math.max(0, loopStart - lead.seconds);
  const first = Math.round(start * buffer.sampleRate);
  const fade = lead.fade * buffer.sampleRate;
  const samples = buffer.getChannelData(0);
  for (let i = 0; i < fade; i++) samples[first + i] *= i / fade;
  return start;
}

async function decodeLean(file: ArrayBuffer): Promise<AudioBuffer | undefined> {
  try {
    return await new OfflineAudioContext(1, 1, music.rate).decodeAudioData(file);
  } catch {
    // Some browsers only know the rates of music players.
  }
}
