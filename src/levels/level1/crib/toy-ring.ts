import { type ClipDefinition, clip, type Look, layer, shape, to } from "../../../kit/definition.ts";

/** The cord of a toy, from one height to another. */
const cord = (from: number, until: number, width = 2.5) =>
  layer(shape({ d: `M0 ${from}V${until}`, stroke: "#F4A931", width }));

/** A ball on its cord. */
export const hangingtoy_ball2 = clip({ layers: [layer("hangingtoy_ball1"), cord(-12, 12, 4.6)] });

/** An elephant under two balls, drawn larger than it hangs from the ring. */
export const hangingtoy_01a = clip({
  layers: [
    layer("_141", { x: 15.3, y: 32, scale: 0.3, pivot: [25, 25] }),
    layer("hangingtoy_ball2", { x: 15.3, y: 18 }),
    { ...cord(2.7, 46, 4.6), keys: [{ frame: 0, look: { x: 15.3 } }] },
    layer("eleepntn", { x: 15.3, y: 43 }),
  ],
});

/** An elephant on a long cord. */
export const DJKds1copy2 = clip({
  layers: [layer("Symbol84", { scale: [0.8, 0.6] }), layer("eleepntn", { y: 22, scale: 0.55 })],
});

/** An elephant under one ball. */
export const DJKds1copy = clip({
  layers: [layer("hangingtoy_ball3", { y: 12, scale: 0.55 }), cord(0, 24), layer("eleepntn", { y: 22, scale: 0.55 })],
});

/** A toy goes round under the ring: front, side, back, side, front. It is smaller at the back, and swings out. */
function circling(toy: string, swing: number): ClipDefinition {
  const stands = (frame: number): Look => {
    const angle = (frame / 18) * 2 * Math.PI;
    const [right, near] = [Math.sin(angle), Math.cos(angle)];
    return { x: 56 * right, y: 6 * near, scale: 0.93 + 0.07 * near, turn: -swing * right };
  };
  const later = Array.from({ length: 9 }, (_, step) => to(2 * step + 2, stands(2 * step + 2)));
  return clip({ frames: 19, layers: [layer(toy, stands(0), ...later)] });
}

export const Mc_SSS1 = circling("DJKds1", 12);
export const Mc_SSS1copy2 = circling("DJKds1copy2", 14);
export const Mc_SSS1copy = circling("DJKds1copy", 10);

/** An elephant on a cord. */
export const eelp = clip({ layers: [cord(0, 24), layer("eleepntn", { y: 22, scale: 0.6 })] });

/** The toy in the middle swings from its top. */
export const hangingtoy_01acopy = clip({
  frames: 19,
  layers: [layer("eelp", { turn: -9 }, to(9, { turn: 9 }), to(18, { turn: -9 }))],
});

/** The toy ring of the crib while it plays: the toys go round, and one swings in their middle. */
export const Playingring1 = clip({
  frames: 20,
  layers: [
    layer("Mc_SSS1", { follows: 18 }),
    layer("ddd", { still: 0 }),
    layer("hangingtoy_n"),
    layer("Mc_SSS1copy2", { follows: 14 }),
    layer("Mc_SSS1copy", { follows: 4 }),
    layer("hangingtoy_01acopy", { y: -4, follows: 0 }),
    layer("Mc_SSS1", { follows: 9 }),
    layer("desii", { still: 0 }),
  ],
});
