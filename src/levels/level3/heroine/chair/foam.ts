import { at, clip, type Layer, type Look, layer, scalesOf, to } from "../../../../kit/definition.ts";
import { page } from "../../../../page/record.ts";
import { stop } from "../../../../words/scripts.ts";

const even = 0.57;

/** A cloud of foam swells and sinks. There are three on each other: through fewer one sees her hair. */
export const Mc_BubbleAnim1245 = clip({
  frames: 11,
  layers: [
    layer("Symbol58", {}, to(5, { scale: [1.1, 1.08] }, even), to(10, { scale: 1 }, even)),
    layer("Symbol58", { skew: [12, 192] }, to(5, { scale: [1.08, 1.1] }, even), to(10, { scale: 1 }, even)),
    layer("Symbol58", { turn: 180 }, to(5, { scale: 1.06 }, even), to(10, { scale: 1 }, even)),
  ],
});

/** A bubble does the same, with smaller ones round it. */
export const sg121245 = clip({
  frames: 9,
  layers: [
    layer("Mc_Bubble1245", { x: -9, y: 6, scale: 0.5 }),
    layer("Mc_Bubble1245", { x: 10, y: 4, scale: 0.42 }),
    layer("Mc_Bubble1245", { x: 6, y: -8, scale: 0.56 }),
    layer("Mc_Bubble1245", {}, to(4, { scale: 1.05 }), to(8, { scale: 1 })),
  ],
});

/** Bubbles down an arm, from the shoulder over the elbow to the wrist: x, y, size. */
const column = [
  [15, -36, 1.13],
  [3, -27, 1.2],
  [-6, -15, 1.26],
  [-8, -2, 1.2],
  [-4, 10, 1.26],
  [0, 21, 1.16],
  [3, 31, 1.13],
] as const;
export const Mc_BubbleAnim1245copy = clip({
  layers: column.map(([x, y, scale]) => layer("sg121245", { x, y, scale, turn: 1.5 })),
});

/** Where foam lies on her tummy, seen from the middle of her lap. */
const onTummy: readonly Look[] = [
  { x: -20, y: -12, scale: 0.5 },
  { x: 22, y: -8, scale: 0.46 },
  { x: -2, y: -24, scale: 0.54 },
  { x: 4, y: 12, scale: 0.56 },
];

const tummy = (alpha: number): Layer[] => onTummy.map((look) => layer("Mc_BubbleAnim1245", { ...look, alpha }));

/** Foam on her tummy. */
export const Mc_bodyfomecopy2 = clip({ layers: tummy(0.602) });

/** Foam comes up on her tummy while she rubs it. */
export const bodyfomeappear = clip({
  frames: 38,
  layers: onTummy.map((look, index) =>
    layer("Mc_BubbleAnim1245", { ...look, alpha: 0 }, to(36, { alpha: 0.602, y: (look.y ?? 0) + (index % 4) })),
  ),
  scripts: { 0: stop, 37: stop },
});

/** Foam on her arms and legs, as the viewer sees them. */
const limbs = {
  af1: ["Mc_BubbleAnim1245copy", { x: -58.6, y: 2.2 }, 68],
  af2: ["Mc_BubbleAnim1245copy", { x: 57.7, y: 2.2, skew: [0, 180] }, 68],
  lf1: ["Mc_BubbleAnim1245", { x: -45.6, y: 80.8, scale: 0.66 }, 89],
  lf2: ["Mc_BubbleAnim1245", { x: 43.6, y: 86.6, scale: 0.66 }, 80],
} as const satisfies Record<string, readonly [string, Look, number]>;

const squashed = ({ scale }: Look) => ({
  scale: scalesOf(scale).map((size, along) => (along ? size * 0.4 : size)) as [number, number],
});

/** Foam on all of her. */
export const fullfoam = clip({
  layers: [...Object.values(limbs).map(([shows, look]) => layer(shows, { ...look, alpha: 0.602 })), ...tummy(0.578)],
});

/** The foam on her: at rest that of her tummy, while each arm and leg gets its own from the loofah. Played on, all of it slides off, and the tap can be closed. */
export const bodyfomedisappear = clip({
  frames: 30,
  layers: [
    ...Object.entries(limbs).map(([name, [shows, look, down]]) =>
      layer(
        shows,
        { ...look, name, alpha: 0 },
        at(1, { alpha: 0.59 }),
        to(29, { y: look.y + down, ...squashed(look), alpha: 0 }),
      ),
    ),
    ...onTummy.map(({ y = 0, ...look }, index) =>
      layer(
        "Mc_BubbleAnim1245",
        { ...look, y, alpha: 0.59 },
        to(29, { y: y + 110 + 10 * index, skew: [index % 2 ? 12 : -12, 0], alpha: 0 }),
      ),
    ),
  ],
  scripts: {
    0: stop,
    29: (clip) => {
      clip.stop();
      page.showHint("h_closetap");
    },
  },
});
