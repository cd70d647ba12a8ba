/** What really sounds: the browser's audio, or nothing in a test. */
export interface Speaker<Recording> {
  /** Starts a recording; `ended` is called when it has played out by itself. */
  start(recording: Recording, options: { loop: boolean; ended: () => void }): Voice;
  master: number;
}

export interface Voice {
  volume: number;
  stop(): void;
}

/** One playing of a sound. It may be kept and stopped at any time, also when it is long over. */
export class Sounding {
  readonly id: string;
  readonly loop: boolean;
  private voice?: Voice;
  private loudness = 1;

  constructor(id: string, loop: boolean) {
    this.id = id;
    this.loop = loop;
  }

  get playing(): boolean {
    return this.voice !== undefined;
  }

  get volume(): number {
    return this.loudness;
  }

  set volume(volume: number) {
    this.loudness = volume;
    if (this.voice) this.voice.volume = volume;
  }

  speakWith(voice: Voice): void {
    this.voice = voice;
    voice.volume = this.loudness;
  }

  stop(): void {
    const { voice } = this;
    this.voice = undefined;
    voice?.stop();
  }
}

/** As many soundings of one sound may overlap. */
const channels = 8;

export class Sounds<Recording = unknown> {
  private readonly speaker: Speaker<Recording>;
  private readonly recordings = new Map<string, Recording>();
  private soundings: Sounding[] = [];

  constructor(speaker: Speaker<Recording>) {
    this.speaker = speaker;
  }

  register(id: string, recording: Recording): void {
    this.recordings.set(id, recording);
  }

  /** Plays a sound; one that was never loaded is silent. With all its channels busy the one that began first gives way. */
  play(id: string, loop = false): Sounding {
    const sounding = new Sounding(id, loop);
    const recording = this.recordings.get(id);
    if (!recording) return sounding;
    const busy = this.playing.filter((other) => other.id === id);
    if (busy.length >= channels) busy[0].stop();
    sounding.speakWith(this.speaker.start(recording, { loop, ended: () => sounding.stop() }));
    this.soundings = [...this.playing, sounding];
    return sounding;
  }

  /** What sounds now, the earliest first. */
  get playing(): readonly Sounding[] {
    this.soundings = this.soundings.filter((sounding) => sounding.playing);
    return this.soundings;
  }

  get volume(): number {
    return this.speaker.master;
  }

  set volume(volume: number) {
    this.speaker.master = volume;
  }
}
