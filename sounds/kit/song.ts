import { loudness } from "./loudness.ts";
import { events, hertz, key, voiced } from "./notation.ts";
import { Random } from "./random.ts";
import { RATE, Tape } from "./tape.ts";

export interface Note {
  at: number;
  seconds: number;
  /** In hertz. */
  pitch: number;
  /** 1 is a note played neither softly nor strongly. */
  force: number;
}

export type Player = (notes: Note[], tape: Tape) => void;

export interface Measure {
  /** Seconds. */
  beat: number;
  beats: number;
  /** Steps of the notation in a bar. */
  steps: number;
  /** Delays every second step by this part of a step. */
  swing?: number;
  /** Bars that are played as one breath. */
  phrase?: number;
}

/** Keeps the time of a piece and plays what is written down as people do: not quite even, leaning into phrases. */
export class Song {
  private readonly random = new Random(7);
  private readonly step: number;

  constructor(
    private readonly tape: Tape,
    private readonly measure: Measure,
  ) {
    this.step = (measure.beat * measure.beats) / measure.steps;
  }

  private time(bar: number, step: number): number {
    const { beat, beats, swing = 0 } = this.measure;
    const late = Math.floor(step) % 2 ? swing * (1 - (step % 1)) : swing * (step % 1);
    return bar * beat * beats + (step + late) * this.step;
  }

  private force(bar: number, step: number): number {
    const { phrase = 4, steps } = this.measure;
    const way = ((bar % phrase) + step / steps) / phrase;
    const accent = step === 0 ? 0.08 : step === steps / 2 ? 0.03 : 0;
    return 0.82 + 0.2 * Math.sin(Math.PI * Math.min(1, way * 1.15)) + accent + 0.04 * this.random.wobble();
  }

  private note(bar: number, step: number, steps: number, key: number): Note {
    const at = this.time(bar, step);
    const end = this.time(bar, step + steps);
    return {
      at: at + 0.004 * this.random.wobble(),
      seconds: end - at,
      pitch: hertz(key),
      force: this.force(bar, step),
    };
  }

  /** A melody; `from` is its first bar, `up` moves it by keys, and each note sounds for the part `held` of its length. */
  tune(text: string, { from = 0, up = 0, held = 1 } = {}): Note[] {
    return events(text, this.measure.steps).map(({ bar, step, steps, word }) => {
      const note = this.note(from + bar, step, steps, key(word) + up);
      return { ...note, seconds: note.seconds * held };
    });
  }

  /**
   * An accompaniment: chords such as "C | Am F/A", one or more a bar, played to a pattern of one bar or more. In the
   * pattern "b" is the bass, "o" the bass an octave up, "5" the bass's companion and "wxyz" are the chord's keys from
   * low to high, several at once if written together, `strum` seconds apart.
   */
  accompany(chords: string, pattern: string, { from = 0, low = 55, strum = 0 } = {}): Note[] {
    const bars = chords.split("|").map((bar) => bar.trim().split(/\s+/));
    const laid = voiced(bars.flat(), low);
    const before = bars.map((_, bar) => bars.slice(0, bar).flat().length);
    const patterns = pattern.split("|");
    return bars.flatMap((names, bar) =>
      events(patterns[bar % patterns.length], this.measure.steps).flatMap(({ step, steps, word }) => {
        const chord = laid[before[bar] + Math.floor((step / this.measure.steps) * names.length)];
        const keys = [...word].map((letter) => {
          if (letter === "b") return chord.bass;
          if (letter === "o") return chord.bass + 12;
          if (letter === "5") return names.length > 1 ? chord.bass : chord.companion;
          const voice = "wxyz".indexOf(letter);
          return chord.voices[voice % chord.voices.length] + (voice >= chord.voices.length ? 12 : 0);
        });
        return keys.map((key, string) => {
          const note = this.note(from + bar, step, steps, key);
          return { ...note, at: note.at + string * strum };
        });
      }),
    );
  }

  /** A rhythm of "x" (played), "X" (stronger), "." and "_", repeated over some bars. */
  rhythm(pattern: string, bars: number, from = 0): Note[] {
    const patterns = pattern.split("|");
    return Array.from({ length: bars }, (_, bar) =>
      events(patterns[bar % patterns.length], this.measure.steps).map(({ step, steps, word }) => {
        const note = this.note(from + bar, step, steps, 60);
        return { ...note, force: note.force * (word === "X" ? 1 : 0.6) };
      }),
    ).flat();
  }

  /** Lets someone play so many decibels above or below the melody, however loud the instrument is by itself. */
  play(player: Player, notes: Note[], decibels = 0): this {
    const part = new Tape(this.tape.seconds, this.tape.loops);
    player(notes, part);
    const gain = 10 ** ((decibels - 20 - loudness(part.samples, RATE, part.loops)) / 20);
    this.tape.add(part.samples, 0, gain);
    return this;
  }
}
