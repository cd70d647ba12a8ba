const STEPS: Record<string, number> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 };
const ACCIDENTALS: Record<string, number> = { "": 0, "#": 1, b: -1 };

/** The keys' numbers: 60 is middle C, "c4". */
export function key(name: string): number {
  const parts = /^([a-g])([#b]?)(\d)$/.exec(name);
  if (!parts) throw new Error(`No such note: "${name}"`);
  return STEPS[parts[1]] + ACCIDENTALS[parts[2]] + 12 * (Number(parts[3]) + 1);
}

export const hertz = (key: number) => 440 * 2 ** ((key - 69) / 12);

/** Something heard in a bar: it starts at a step and lasts some steps, both perhaps broken. */
interface Event {
  bar: number;
  step: number;
  steps: number;
  word: string;
}

/**
 * Reads "c5 _ e5 . | g5 a5,g5 e5 _": bars of equal steps. "_" holds what sounds, "." is a rest, a comma divides a
 * step.
 */
export function events(text: string, stepsInBar: number): Event[] {
  const found: Event[] = [];
  let sounding: Event | undefined;
  for (const [bar, content] of text.split("|").entries()) {
    const steps = content.trim().split(/\s+/);
    if (steps.length !== stepsInBar) throw new Error(`Bar "${content.trim()}" has ${steps.length} steps`);
    for (const [step, words] of steps.entries()) {
      const parts = words.split(",");
      for (const [part, word] of parts.entries()) {
        if (word === "_") {
          if (sounding) sounding.steps += 1 / parts.length;
          continue;
        }
        sounding = word === "." ? undefined : { bar, step: step + part / parts.length, steps: 1 / parts.length, word };
        if (sounding) found.push(sounding);
      }
    }
  }
  return found;
}

const QUALITIES: Record<string, number[]> = {
  "": [0, 4, 7],
  m: [0, 3, 7],
  "6": [0, 4, 7, 9],
  "7": [0, 4, 7, 10],
  m7: [0, 3, 7, 10],
  maj7: [0, 4, 7, 11],
  add9: [0, 2, 4, 7],
  sus4: [0, 5, 7],
  "7sus4": [0, 5, 7, 10],
  dim: [0, 3, 6],
};

interface Chord {
  bass: number;
  /** What the bass goes to between: the fifth, or the root where the bass is another tone. */
  companion: number;
  /** Keys from low to high. */
  voices: number[];
}

function read(name: string): { root: number; bass: number; tones: number[] } {
  const parts = /^([A-G][#b]?)([^/]*)(?:\/([A-G][#b]?))?$/.exec(name);
  const tones = parts && QUALITIES[parts[2]];
  if (!parts || !tones) throw new Error(`No such chord: "${name}"`);
  const root = key(`${parts[1].toLowerCase()}0`) % 12;
  return { root, bass: parts[3] ? key(`${parts[3].toLowerCase()}0`) % 12 : root, tones };
}

/** All ways to stack the chord's tones closely with the lowest at or up to an octave above `low`. */
function stacks(root: number, tones: number[], low: number): number[][] {
  return tones.map((_, inversion) => {
    const turned = [...tones.slice(inversion), ...tones.slice(0, inversion).map((tone) => tone + 12)];
    const lift = low + ((((root + turned[0] - low) % 12) + 12) % 12) - turned[0];
    return turned.map((tone) => tone + lift);
  });
}

/** How far the hands move from one chord to the next. */
function way(from: number[], to: number[]): number {
  const near = (key: number, keys: number[]) => Math.min(...keys.map((other) => Math.abs(other - key)));
  return to.reduce((sum, key) => sum + near(key, from), 0) + from.reduce((sum, key) => sum + near(key, to), 0);
}

/** Lays out chords such as "C | Am7 F/A | G": each takes the position nearest to the one before it. */
export function voiced(names: string[], low: number): Chord[] {
  let before: number[] | undefined;
  return names.map((name) => {
    const { root, bass, tones } = read(name);
    const choices = stacks(root, tones, low);
    const from = before ?? [low, low + 4, low + 8];
    const voices = choices.reduce((best, next) => (way(from, next) < way(from, best) ? next : best));
    before = voices;
    const deep = (tone: number) => 40 + ((tone + 8) % 12);
    return { bass: deep(bass), companion: deep(bass === root ? root + tones[2] : root), voices };
  });
}
