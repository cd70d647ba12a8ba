import { at, clip, gone, layer, to } from "../../../kit/definition.ts";
import { prop, tapArea } from "../../../words/props.ts";

const lit = [
  layer("fhjyy", { x: -13.3, y: -8.2, scale: 0.089 }),
  layer("Untitled2", { x: -20.5, y: -15.3, scale: 0.186 }),
];

/** The phone's lit screen, under both of its names. */
export const lilcd = clip({ layers: lit });
export const lilcdcopysfe = clip({ layers: lit });

/** The screen of the ringing phone blinks. */
export const lcd = clip({
  frames: 22,
  layers: [layer("lilcdcopygse", {}, at(3, { shows: "lilcdcopysfe" }), at(13, { shows: "lilcd" }))],
});

/** Two rings of sound, one after the other. */
export const sond_1 = clip({
  frames: 38,
  layers: [
    layer(
      "ss_1",
      { scale: 0.59 },
      to(12, { scale: [2.54, 2.06] }),
      to(21, { scale: [4.04, 3.11], alpha: 0 }),
      gone(22),
    ),
    layer(
      "ss_1",
      at(17, { scale: 0.59, alpha: 0.398 }),
      to(29, { scale: [2.54, 2.06], alpha: 1 }),
      to(37, { scale: [4.48, 3.45] }),
    ),
  ],
});

const phone = (screen: string) => [
  layer(screen),
  layer("bfhdt", { x: -19.4, y: -11.6, scale: 0.345 }),
  layer("hjtyty", { x: -28, y: -21, scale: 0.31 }),
];

/** The phone rings. */
export const MO1copy = clip({
  layers: [layer("sond_1", { x: -17.4, y: -18.1, scale: [0.622, 0.444], skew: [-50.8, -24.1] }), ...phone("lcd")],
});

const ground = layer("shadow0001", { y: 14, scale: [0.38, 0.55] });

/** It trembles each time it rings. */
export const tremblingPhone = clip({
  frames: 22,
  layers: [
    layer(
      "MO1copy",
      {},
      ...[4, 8, 12].flatMap((frame) => [to(frame, { turn: -7, y: -2 }), to(frame + 2, { turn: 7 })]),
      to(16, { turn: 0, y: 0 }),
    ),
  ],
});

const ringing = [layer("tremblingPhone"), ground];

/** A phone that lies there, rings, or is taken. */
export const MO = prop({
  frames: [
    { shows: [...phone("lilcdcopygse"), ground], taps: false },
    // Pemmi's own lies further back and is small.
    { shows: [tapArea(-42, -50, 42, 38), ...ringing] },
    {},
  ],
});

/** It rings on while the player carries it. */
export const MOcopygwee = clip({ layers: ringing });
