import { at, type ClipDefinition, clip, type Look, layer } from "../../../kit/definition.ts";

type Place = (x: number, y: number) => Look;

const size = 0.6;
const far: Place = (x, y) => ({ x, y, scale: size });
/** The eye nearer to the viewer is the other one, mirrored and a little larger. */
const near: Place = (x, y) => ({ x: -1.13 * x, y: 1.03 * y, scale: [1.13 * size, 1.03 * size], skew: [0, 180] });

/** The lid from frame to frame, and how far it and the brow have sunk. */
const blink = [
  [4, "_206", 0, 1],
  [6, "_206", 1.5, 2],
  [7, "_207", 0, 3],
  [9, "_206", 0, 1.5],
  [10, "_205", 0, 0],
] as const;

function eye(place: Place, iris: Look): ClipDefinition {
  return clip({
    frames: 36,
    layers: () => [
      layer("_204", place(-59, -40), ...blink.map(([frame, , , brow]) => at(frame, place(-59, -40 + brow)))),
      layer(
        "_205",
        place(-57, -21),
        ...blink.map(([frame, shows, lid]) => at(frame, { shows, ...place(-57, -21 + lid) })),
      ),
      layer("_208", place(-48, 11)),
      layer("_203", iris),
      layer("_202", place(-53, -12)),
    ],
  });
}

/** His eyes blink. Both clips of the pair stand on one point between them. */
export const _34dadeyebffgfcopy = eye(far, far(-48, -10.5));
export const _34dadeyebffgf = eye(near, { x: 26.1, y: -10.8, scale: 0.618 });
