import { clip, type Look, layer, shape } from "../../../kit/definition.ts";
import { shadow } from "../../../kit/effects.ts";
import { letteringOf } from "../../../words/lettering.ts";
import { drawnFor } from "../../../words/letters.ts";
import { circle } from "../../../words/outlines.ts";
import { softShadow } from "../../../words/props.ts";

/** A slice of cucumber and its shadow. */
export const cucumberslice = clip({
  layers: [layer("cucumberslicecopy", { turn: 2.2 }), softShadow(0, 12, [0.422, 0.968])],
});

const slices: readonly Look[] = [
  { x: -13, y: 9 },
  { x: 14, y: 9 },
  { x: -27, y: 0 },
  { x: 28, y: 0 },
  { x: 0, y: -3 },
];

export const wantedCucumber = clip({
  layers: [
    ...slices.map((look) => layer("cucumberslice", { ...look, scale: [0.4, 0.42], effects: [shadow("#000", -1, 1)] })),
    layer("DSDSSDS", { y: 4, scale: 0.74 }),
  ],
});

const balls: readonly (readonly [string, number, number])[] = [
  ["lolybcopy6copy", 26, 17],
  ["lolybcopycopy", 0, 15],
  ["lolybcopy3copy", -27, 17],
  ["lolybcopy4copy", -20, -8],
  ["lolybcopy5_", 34, -8],
  ["lolybcopy7copy", 6, -13],
];

export const wantedBalls = clip({ layers: balls.map(([ball, x, y]) => layer(ball, { x, y, scale: 0.66 })) });

/** The music player shall be silent. */
export const wantedSilence = clip({
  layers: [
    layer(
      shape(
        { d: circle(0, 0, 11), fill: "#FFFFFF", stroke: "#E5354B", width: 4 },
        { d: "M-7 -7L7 7", stroke: "#E5354B", width: 4 },
      ),
      { x: 34, y: 18 },
    ),
    layer("plyer", { scale: 0.86 }),
  ],
});

export const wantedHoney = clip({
  layers: [layer("capp", { y: -18, scale: 1.2 }), layer("honny", { y: 2, scale: 1.2 })],
});

/** "Mommy, my face pack!" She sees herself with it. */
export const thoughtOfFacePack = clip({
  layers: () => [
    layer("pemmimskcopy6", { x: -26, scale: 0.95, skew: [0, 180] }),
    layer(letteringOf(["Mommy,", "my face", "pack!"]).shape, {
      x: 28,
      y: 0,
      scale: 14 / drawnFor,
      upright: true,
    }),
  ],
});

/** Rub her hair. */
export const rubbedHair = clip({
  layers: [layer("handmove_1", { x: -20, y: -12, scale: 1.15 }), layer("pemmimskcopy2", { skew: [0, 180] })],
});

/** Rub her dry. */
export const driedPemmi = clip({
  layers: [layer("xfdgdg", { x: -8, y: 16 }), layer("pemmimskcopy2", { skew: [0, 180] })],
});

const wet = { skew: [0, 180] } as const;

/** Throw the fish up and catch it. */
export const wantedCatch = clip({
  layers: [
    layer("fishtoycopy2sdf", { x: 36, y: -12, scale: 1.9, turn: -24 }),
    layer(
      shape({
        d: "M24 28C28 23 29 18 29 12M37 31C40 25 41 19 40 13M50 26C52 21 52 16 51 11",
        stroke: "#7FC4E4",
        width: 3,
      }),
    ),
    layer("pemmimskcopy2", { x: -24, ...wet }),
  ],
});

/** Throw milk at the cat. */
export const wantedMilkThrow = clip({
  layers: [
    layer("thrownGulp", { x: 8, y: -20, scale: 0.44, turn: 10 }),
    layer("standafraid", { x: 46, y: 14, scale: 0.38, still: 0 }),
    layer("pemmimskcopy2", { x: -34, ...wet }),
  ],
});

/** Rub her tummy with the loofah: it foams. */
export const wantedRub = clip({
  layers: [
    layer("FDFDFDFSBMMM_p", { x: 16, y: 22, scale: 0.5 }),
    layer("Mc_BubbleAnim1245", { x: -2, y: 28, scale: 0.34 }),
    layer("pemmimskcopy2", wet),
  ],
});

/** Let her stand on the floor. */
export const wantedFloor = clip({
  layers: [
    layer("BabynormalWD", { y: -12, scale: 0.16, still: 0 }),
    layer(shape({ d: circle(0, 27, 32, 6), fill: "#F3D9C2", stroke: "#E3BD9E", width: 1.5 })),
  ],
});
