import { at, clip, gone, layer, to } from "../kit/definition.ts";
import { answersAsOne, letsTapsThrough } from "../words/props.ts";
import { stop, together } from "../words/scripts.ts";

/** An area that is tapped, dropped on or rubbed: its picture is all but clear. */
export const hit = clip({
  layers: [layer("Bitmap78", { x: -66.5, y: -117, unseen: true })],
  scripts: { 0: answersAsOne },
});

/** The hand in place of the mouse pointer. */
export const bighandprog = clip({
  layers: [layer("_171", { x: -15.2, y: -12.9, scale: [0.369, 0.362] })],
  scripts: together({ 0: stop }, { 0: answersAsOne }),
});

const touch = { x: -4.5, y: -5 };

/** The guide hand taps: its finger comes down, and two rings spread from there. */
export const handCursor = clip({
  frames: 20,
  layers: [
    layer("mc_hand", { scale: 0.63, turn: -97.2 }, to(7, { turn: -101.7, x: -0.4 }), to(13, { turn: -97.2, x: 0 })),
    layer(
      "mc_finger",
      { x: 13, y: -13.1, scale: 0.63, turn: -97.2 },
      to(7, { turn: -117.4, x: 12, y: -12.1 }),
      to(13, { turn: -97.2, x: 13, y: -13.1 }),
    ),
    layer(
      "mc_wave_2_handcursor",
      at(9, { ...touch, scale: 0.323 }),
      to(16, { scale: 0.58, alpha: 0, shows: "mc_wave_handcursor" }),
    ),
    layer("mc_wave_handcursor", at(7, { ...touch, scale: 0.504 }), to(14, { scale: 0.91, alpha: 0 })),
  ],
  scripts: { 0: letsTapsThrough },
});

export const High_lightf = clip({
  layers: [
    layer("_235", { x: -11.6, y: -5.4, scale: [0.449, 0.461] }),
    layer("_236", { x: -13.1, y: -7, scale: 0.717 }),
  ],
});

/** A glow that pulses where something is to be dropped. */
export const Hintdf = clip({
  frames: 20,
  layers: [
    layer("High_lightf", { alpha: 0.801 }, to(9, { scale: 1.16, alpha: 1 }), to(19, { scale: 1, alpha: 0.801 })),
  ],
});

const ring = { scale: 0.59, alpha: 0.398 };
const wide = { scale: [2.54, 2.06], alpha: 1 } as const;

/** Something sounds: two rings grow and fade in turn. */
export const sond = clip({
  frames: 38,
  layers: [
    layer("ss", at(17, ring), to(29, wide), to(37, { scale: [4.48, 3.45], alpha: 0 })),
    layer("ss", ring, to(12, wide), to(21, { scale: [4.04, 3.11], alpha: 0 }), gone(22)),
  ],
});
