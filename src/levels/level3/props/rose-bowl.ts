import { at, clip, gone, type Look, layer, to } from "../../../kit/definition.ts";
import { prop, softShadow, tapArea } from "../../../words/props.ts";

/** A bowl of roses for the bath. */
export const rosebowll = clip({ layers: [layer("rf"), layer("roses"), layer("wtrrr"), layer("rb")] });

const ground = softShadow(0, 20, [0.5, 0.32]);

/** The bowl of roses on the cabinet: full, taken, empty. */
export const roseee = prop({
  front: [tapArea(-40, -56, 28, 24)],
  frames: [{ shows: [layer("rosebowll"), ground] }, {}, { shows: [layer("rf"), layer("rb"), ground] }],
});

/** Where petals fall beside one another: x, y, turn. */
const falling: readonly (readonly [number, number, number])[] = [
  [0, 4, 10],
  [-5, 11, 70],
  [6, 15, -40],
  [-2, 22, 120],
  [8, 28, 20],
  [-8, 31, -70],
  [1, 37, 50],
  [9, 44, 100],
  [-7, 47, 0],
  [3, 54, -30],
  [-10, 60, 80],
  [10, 63, 140],
  [0, 69, 30],
  [-8, 76, -60],
  [8, 80, 60],
  [-1, 87, 110],
  [-11, 93, 20],
  [10, 96, -20],
];

/** Petals pour down from the origin in a stream that flickers. */
export const rosescopy = clip({
  frames: 6,
  layers: falling.map(([x, y, turn], petal) =>
    layer(
      petal % 2 ? "jvhjjhj" : "vhmvhjj",
      { x, y, turn, scale: 0.24 },
      at(3, { x: -0.8 * x, y: y + 4, turn: turn + 50 }),
    ),
  ),
});

/** The water among them. Its upper end lies on the origin. */
export const wtrrrcopy = clip({
  frames: 8,
  layers: [
    layer("Tween9", { y: 34, turn: 90, scale: [1, 1.4] }, to(4, { scale: [1.18, 1.4] }), to(7, { scale: [1, 1.4] })),
  ],
});

/** How far whoever pours tips a bowl, to its left. */
export const tipped = 62;
const rim = { x: -33, y: -10, turn: tipped };
/** A stream grows out of the rim, runs and dries up. */
const stream = (shows: string, before: Look, then: Look, last: number, wide: number) =>
  layer(
    shows,
    at(9, { ...rim, ...before, scale: [0.3 * wide, 0.05] }),
    to(13, { scale: wide, ...then }),
    at(27, { follows: last }),
    to(31, { scale: [0.2 * wide, wide] }),
    gone(32),
  );

/** The bowl as it is emptied over the tub: roses and water run out over its left side. */
export const rosebowllcopy = clip({
  frames: 33,
  layers: [
    stream("rosescopy", { follows: 0 }, {}, 3, 1),
    stream("wtrrrcopy", {}, { follows: 0 }, 7, 1.1),
    layer("rf"),
    layer("roses", {}, to(9, { x: -3 }), to(27, { x: -14, y: 3, scale: [0.5, 0.3], turn: -12 }), gone(28)),
    layer("wtrrr", {}, to(9, { x: -2 }), to(27, { x: -12, scale: [0.5, 0.4] }), gone(28)),
    layer("rb"),
  ],
});
