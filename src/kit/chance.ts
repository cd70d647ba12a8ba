/** The one source of chance, so that a test can have the same luck twice. */
let state = (Date.now() ^ 0x5f3759df) >>> 0;

export function seed(number: number): void {
  state = number >>> 0;
}

/** From 0 up to, but not including, 1. */
export function chance(): number {
  state = (state + 0x6d2b79f5) >>> 0;
  let mixed = Math.imul(state ^ (state >>> 15), state | 1);
  mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
  return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
}
