import { at, clip, layer, shape } from "../../../../kit/definition.ts";
import { centred } from "../../../../library/held.ts";
import { drawings } from "../../../../words/drawings.ts";

/** Pemmi's mouth while she is turned aside. */
export const leaps34 = drawings(14, {
  0: centred("_23", 0.343).layers,
  1: centred("_39", 0.341).layers,
  2: centred("_37", 0.342).layers,
  3: centred("_40", 0.3).layers,
  4: centred("_44", [0.308, 0.3]).layers,
  7: centred("_43", 0.299).layers,
  8: centred("_45", 0.344).layers,
});

/** Her hands: on her lap, a fist, raised and open, round the rope. */
export const bpaw = drawings(16, {
  0: centred("_24", 0.34).layers,
  1: centred("_38", [0.345, 0.342]).layers,
  6: centred("_46", 0.346).layers,
  12: centred("_27", [0.344, 0.342]).layers,
});

/** Her forearm. */
const forearm = centred("_25", [0.342, 0.343]).layers;
export const bhand1 = drawings(4, { 0: forearm, 1: forearm, 3: forearm });

/** Her upper arm. */
export const barm = drawings(5, { 4: centred("_26", [0.344, 0.342]).layers });

/** She talks, turned aside. */
export const lipsingcopy = (() => {
  const closed = { still: 3, scale: 1, skew: [0, 0] } as const;
  const flat = { still: 7, scale: [1, 0.86], skew: [-3, 0] } as const;
  const half = { still: 4, scale: 1, skew: [0, 0] } as const;
  return clip({
    frames: 40,
    layers: [
      layer(
        "leaps34",
        closed,
        at(4, flat),
        at(7, half),
        at(11, { still: 7, scale: [1.08, 1], skew: [0, 0] }),
        at(14, closed),
        at(21, half),
        at(24, { still: 8 }),
        at(27, flat),
        at(31, closed),
      ),
    ],
  });
})();

/** The swing without her: both ropes, the far one with its flowers, the seat and its back. */
export const Swi1 = clip({
  layers: [layer("_13", { x: 55, y: -340 }), layer("Swi2"), layer("_11", { x: -190, y: -350, scale: 1.999 })],
});

/** The swing's shadow on the floor. */
export const cshado = clip({
  layers: [layer(shape({ d: "M-104 304A104 20 0 1 0 104 304A104 20 0 1 0 -104 304Z", fill: "rgba(0,0,0,0.302)" }))],
});
