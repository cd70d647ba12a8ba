import { at, clip, copyOf, layer } from "../../../../kit/definition.ts";
import { drawings } from "../../../../words/drawings.ts";

/** She talks, a little cross. */
export const Babymouth01copy = (() => {
  const closed = { shows: "_125", x: -21.9, y: -12, scale: 0.341 };
  const half = { shows: "_123", x: -23.1, y: -12.7, scale: [0.341, 0.345] } as const;
  const round = { shows: "_130", x: -19.9, y: -12.6, scale: [0.312, 0.389] } as const;
  return clip({
    frames: 30,
    layers: [
      layer("_125", closed, at(4, half), at(8, round), at(12, half), at(16, closed), at(21, round), at(25, closed)),
    ],
  });
})();

/** Her hand on her lap, and with one finger up. */
export const c_fingercopy = drawings(23, {
  0: ["_24", { x: 16.1, y: -12.4, scale: [0.402, 0.409], skew: [16, -164] }],
  2: ["_160", { x: -4.1, y: -13.5, scale: 0.338 }],
});

/** Her legs as she sits. */
export const babylegsitting = copyOf("Symbol181");
