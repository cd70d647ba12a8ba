import { at, type ClipDefinition, clip, type Look, layer } from "../../../kit/definition.ts";
import { figure } from "../../../words/figure.ts";
import { mirrored, movedAsOne } from "../../../words/look.ts";

const size = [0.8, 0.88] as const;
const brow: Look = { x: -55.5, y: -47.6, scale: size };
const lid: Look = { x: -65, y: -28.3, scale: size };
const white: Look = { x: -55.5, y: -22.3, scale: size };

/** How far the brow sinks with the half-closed and the closed lid. */
const [half, closed] = [2.2, 6];

/** One eye, which blinks once in each loop. */
function eye(side: (look: Look) => Look, iris: number): ClipDefinition {
  const sunk = (by: number) => side({ ...brow, y: -47.6 + by });
  return clip({
    frames: 46,
    layers: () => [
      layer("_392", side(brow), at(4, sunk(half)), at(7, sunk(closed)), at(10, sunk(half)), at(13, sunk(0))),
      layer(
        "_389",
        side(lid),
        at(4, { shows: "_390" }),
        at(7, { shows: "_391" }),
        at(10, { shows: "_390" }),
        at(13, { shows: "_389" }),
      ),
      layer("_388", { x: iris, y: -17.1, scale: size }),
      layer("_387", side(white)),
    ],
  });
}

/** Her eyes, at the viewer's left and right. Both stand on one point between them. */
export const zinnigirleyes = eye((look) => look, -47.4);
export const zinnigirleyescopy = eye(({ x = 0, ...look }) => mirrored({ ...look, x: -x }), 16.2);

const mouths = [
  [4, "_394"],
  [7, "_395"],
  [10, "_393"],
  [14, "_394"],
  [19, "_393"],
  [22, "_394"],
  [25, "_393"],
  [31, "_394"],
  [34, "_396"],
  [37, "_397"],
  [40, "_393"],
  [43, "_396"],
  [47, "_393"],
] as const;

/** Her lips as she talks; on the first frame they rest. */
export const girllipscopy2pp = clip({
  frames: 59,
  layers: [layer("_393", { x: -19, y: -9, scale: 0.6 }, ...mouths.map(([frame, shows]) => at(frame, { shows })))],
});

const eyes = { x: 0, y: -6, scale: [0.739, 0.672] } as const;
const friend = figure({
  lips: ["girllipscopy2pp", { x: 0, y: 22 }],
  leftEye: ["zinnigirleyes", eyes],
  rightEye: ["zinnigirleyescopy", eyes],
  face: ["_398", { x: -80, y: -90 }],
});
const all = friend.places("lips", "leftEye", "rightEye", "face");
const waist = [0, 84] as const;

/** She listens, and tilts her head now to one side, now to the other. */
export const zinnilistens = friend.pose({
  frames: 73,
  parts: { lips: { still: 0 } },
  sway: [
    { there: 12, until: 24, back: 36, parts: movedAsOne(all, waist, { turn: -3.5, up: 2 }) },
    { from: 36, there: 48, until: 60, back: 72, parts: movedAsOne(all, waist, { turn: 3.5, up: 2 }) },
  ],
});

/** She talks, and nods to the side. */
export const zinninormalcopy2rr = friend.pose({
  frames: 23,
  sway: { there: 11, back: 22, parts: movedAsOne(all, waist, { turn: 2.4, up: 1.5 }) },
});
