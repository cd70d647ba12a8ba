/*
 * Draws the goldfish and its bowl as clips nested by name: fins and body make the fish, bubbles
 * are added at its mouth, and the result is placed in two bowls, one where it swims round and one
 * where it leaps. Layers listed earlier lie in front. The swimming fish narrows as it nears a side
 * and is mirrored by a skew of 180 at its thinnest, which hides the switch. The loops end in the
 * look they began with, so a changed first key needs the same change in the last.
 */
import { at, clip, gone, type Look, layer, shape, to } from "../../../../kit/definition.ts";

/**
 * The rest look is both the first key and the one at frame 19, so it must name whatever the flexed
 * look changes, or the fin would not come back. The flexed look may name less: fish12 gives only a
 * skew and keeps its scale of 0.85.
 */
type Flex = { x: number; y: number; scale?: readonly [number, number]; skew?: readonly [number, number] };

/** A fin spreads and folds again with every stroke. */
const fin = (shows: string, rest: Flex, flexed: Look) => layer(shows, rest, to(9, flexed), to(19, rest));

/** The goldfish's body: its tail sweeps and its fins paddle. */
export const fish = clip({
  frames: 20,
  layers: [
    fin("fish6", { x: 64, y: 24, scale: [1, 1], skew: [-18, -18] }, { scale: [0.8, 1], skew: [-31.5, -18] }),
    layer("fish1"),
    fin("fish7", { x: 104, y: 66, scale: [0.8, 0.8], skew: [-50, -50] }, { scale: [0.64, 0.8], skew: [-62, -50] }),
    fin("fish5", { x: 40, y: 84, scale: [0.7, -0.7], skew: [0, 0] }, { scale: [0.6, -0.7], skew: [9, 0] }),
    fin("fish3", { x: 66, y: -78, scale: [1, 1], skew: [22, 22] }, { scale: [0.93, 1], skew: [12, 22] }),
    fin("fish4", { x: -52, y: 14, scale: [1, 1], skew: [-32, -32] }, { scale: [0.82, 1], skew: [-41, -26] }),
    fin("fish2", { x: -52, y: -14, scale: [1, 1], skew: [32, 32] }, { scale: [0.82, 1], skew: [41, 26] }),
    fin("fish12", { x: -40, y: 0, scale: [0.85, 0.85], skew: [0, 0] }, { skew: [7.5, 0] }),
  ],
});

/**
 * Centred on 0, 0, so that scaling leaves a bubble in its place: at 0.646 the 64 wide circle
 * becomes about 41 wide. The short white arc is a gleam at its upper left.
 */
const bubbleDrawing = shape(
  { d: "M-32 0A32 32 0 1 0 32 0A32 32 0 1 0 -32 0Z", fill: "rgba(255,255,255,0.702)" },
  { d: "M-19 -8A20 20 0 0 1 -6 -20", stroke: "#ffffff", width: 7 },
);

/** One bubble rises and fades. */
export const fishv = clip({
  frames: 60,
  layers: [layer(bubbleDrawing, at(1, {}), to(14, { x: 1.9, y: -135.2 }), to(24, { y: -177.3, alpha: 0 }), gone(25))],
});

/** Four of them rise together. */
export const fish1q = clip({
  layers: [
    layer("fishv", { x: 0.6, y: -2.8, scale: 0.218 }),
    layer("fishv", { x: 2.7, y: -5.9, scale: 0.263 }),
    layer("fishv", { x: -2.1, y: -5.5, scale: 0.646 }),
    layer("fishv", { scale: 0.451 }),
  ],
});

/**
 * The point about which the fish narrows.
 */
const middle = [-2.4, 15.7] as const;
/**
 * Place and pivot are the same point, so at full scale the fish lies just where it is drawn. At
 * 0.91 a spot 50 to the right of the middle moves in to 45.5, and the bubbles' x goes from 208.5
 * to 188 to keep up with the mouth.
 */
const body = { x: middle[0], y: middle[1], pivot: middle };

/** The goldfish: it turns a little towards and away from us, with bubbles at its mouth. */
export const goldfilsh = clip({
  frames: 20,
  layers: [
    layer(
      "fish1q",
      { x: 208.5, y: 40 },
      to(8, { x: 185.9, scale: [0.9, 1] }),
      to(9, { x: 188, scale: [0.89, 1] }),
      to(19, { x: 208.5, scale: 1 }),
    ),
    layer("fish", body, to(9, { scale: [0.91, 1] }), to(18, { scale: 1 })),
  ],
});

/**
 * Listed first in both bowls, so the fish is seen through it.
 */
const glass = layer("bowl1");
/**
 * The two bowls put different pictures here, and one place for both keeps the background from
 * shifting between them.
 */
const behindFish = { x: -60, y: -50, scale: 0.4 };
/**
 * Listed last, behind all the rest. The pivot is in the picture's own coordinates and lands at 0,
 * 48.
 */
const shadow = layer("_9", { y: 48, alpha: 0.6, scale: [0.65, 0.5], pivot: [85, 23.5] });

/** The goldfish swims round in its bowl. */
export const fishbowl = clip({
  frames: 128,
  layers: [
    glass,
    layer(
      "goldfilsh",
      { slot: "fish", x: -18.2, y: 5.2, scale: 0.101 },
      to(49, { x: 15.4, y: 4.1 }, -0.5),
      to(58, { x: 29.1, scale: [0.07, 0.101] }, -1),
      at(59, { x: 30.4, scale: [0.06, 0.101], skew: [0, 180] }),
      to(64, { x: 21.9, scale: [0.1, 0.101] }, 1),
      to(112, { x: -16.1 }, -0.5),
      to(122, { x: -28.4, scale: [0.07, 0.101] }, -1),
      at(123, { x: -29.5, y: 5.2, skew: [0, 0] }),
      to(127, { x: -18.2, scale: [0.1, 0.101] }, 1),
    ),
    layer("Bitmap27", behindFish),
    shadow,
  ],
});

/** The same bowl: the goldfish leaps out of the water and back. */
export const fishbowljump = clip({
  frames: 31,
  layers: [
    glass,
    layer("mc_watersplashcopydsdr", at(18, { x: -0.4, y: -26.9, scale: 1.368, follows: 0 }), gone(28)),
    layer(
      "goldfilsh",
      { slot: "fish", x: -1, y: 5.2, scale: 0.101 },
      to(5, { x: -1.5, y: -27.5, turn: -39.5 }),
      to(10, { x: -2, y: -68.4, turn: -34.9 }),
      to(15, { turn: 38.5 }),
      to(22, { x: -1.4, y: -8.3, turn: 49 }),
      to(30, { x: -1, y: 5.2, turn: 0 }),
    ),
    layer("_158", behindFish),
    shadow,
  ],
});

/**
 * Puts the middle of the splash's foot on the layer's origin, so that pictures of unlike size
 * stand on one spot of the water: a width of 90 and a foot of 76 give the pivot 45, 76. Both
 * values belong to one picture and change with it.
 */
const splash = (width: number, foot: number, scale: number): Look => ({ scale, pivot: [width / 2, foot] });

/** Water splashes up and falls back. */
export const mc_watersplashcopydsdr = clip({
  frames: 5,
  layers: [
    layer(
      "Bitmap60",
      splash(90, 76, 0.428),
      at(1, { shows: "Bitmap61", ...splash(70, 74, 0.705) }),
      at(2, { shows: "Bitmap62", ...splash(98, 80, 0.689) }),
      at(3, { shows: "Bitmap63", ...splash(120, 85, 0.51) }),
      gone(4),
    ),
  ],
});
