/** Numbers from 0 up to, but not including, 1. They fall the same way whenever the seed is the same. */
export function dice(seed: number): () => number {
  let state = seed;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
}

let roll = dice(Date.now());

/** Lets a test have the same luck twice. */
export function seed(number: number): void {
  roll = dice(number);
}

/** The game's one source of chance. */
export const chance = (): number => roll();
