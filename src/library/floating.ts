import { clip, type Look, layer, to } from "../kit/definition.ts";
import type { Point } from "../words/look.ts";

/** Moves from rest to its turning point and back, then rests for one frame more. */
function bobbing(shows: string, [there, back]: Point, rest: Point, turn: Point, pivot?: Look["pivot"]) {
  const [x, y] = rest;
  const first = pivot ? { x, y, pivot } : { x, y };
  return clip({
    frames: there + back + 1,
    layers: () => [layer(shows, first, to(there, { x: turn[0], y: turn[1] }), to(there + back, { x, y }))],
  });
}

// The big rose in its bowl, afloat and lifted
export const Symbol45 = bobbing("Symbol46", [7, 7], [0, 0], [0, 0.8]);
export const Symbol43 = bobbing("Symbol44", [4, 5], [0, 0], [0, 2]);

// Rose petals
export const Rosepetal1 = bobbing("vhmvhjj", [9, 8], [0, 0], [4.4, -4.4]);
export const Rosepetal2 = bobbing("jvhjjhj", [8, 8], [0, 0], [1.9, -7.1]);

// Duck, boat, car, turtle and fish
export const ohhh = bobbing("tsfob", [12, 12], [0, -0.6], [0, 0.4]);
export const fdda = bobbing("dfgdfgdfg", [10, 10], [0, -0.9], [0, -0.1]);
export const car = bobbing("casedgdd", [11, 11], [0, -0.7], [0, 0.5]);
export const dsdsxcxxc = bobbing("ocjdjfgh", [12, 12], [0, -1], [0.1, 9.5]);
export const fishtoycopy = bobbing("fffff", [10, 10], [0, 0], [-0.6, -1.4]);

// Fizzy bath balls and their fizz
export const lolyb = bobbing("Symbol18", [9, 10], [1, 0.4], [1, 3.4]);
export const lolybcopy3 = bobbing("Symbol16", [9, 10], [-0.4, 0.8], [-0.4, 2.1], [18.2, 17.7]);
export const lolybcopy4 = bobbing("Symbol17", [9, 10], [0.4, 0.8], [0.4, 3.2], [26.4, 26.3]);
export const lolybcopy5 = bobbing("Symbol14", [9, 10], [0.2, 0.8], [0.2, 3.2], [28.8, 28.7]);
export const lolybcopy6 = bobbing("Symbol15", [9, 10], [0.9, 0.9], [0.9, 2.7], [17.2, 16.6]);
export const lolybcopy7 = bobbing("Symbol19", [9, 10], [-0.3, -0.9], [-0.3, 0.9]);
export const lolybcopy = bobbing("fani", [10, 10], [0, 0], [0.2, 2.4]);
