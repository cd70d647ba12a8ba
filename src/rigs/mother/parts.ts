/*
 * Draws the mother's mouths and hands as clips whose frame numbers choose the drawing, plus one
 * running clip for speech. Poses hold a frame by number, so the numbers must stay: the tense
 * seated pose holds `mouthmcopy` at 4, and her eyes laugh with it only at 2.
 */
import { at, clip, type Look, layer } from "../../kit/definition.ts";
import { drawings } from "../../words/drawings.ts";

/** Her mouth: calm, in between, laughing, tense. */
export const mouthmcopy = drawings(7, {
  0: ["_56", { x: -21.2, y: -8.2, scale: [0.342, 0.339] }],
  1: ["_113", { x: -21.5, y: -9.8, scale: [0.342, 0.34] }],
  2: ["_66", { x: -22.7, y: -11.7, scale: 0.343 }],
  4: ["_68", { x: -14.7, y: -9.4, scale: 0.346 }],
});

/**
 * Size and turn are matched to `speaking`: 0.186 × 0.956 gives about 0.178, as 0.342 × 0.52 does
 * for the standing mother's resting mouth, and 4.7 + 0.2 gives its turn of 4.9. `lipsing` starts
 * and ends on this look, so its loop joins without a jump.
 */
const calm: Look = { shows: "_56", x: -11.9, y: -7.2, scale: 0.186, turn: 4.7 };
const open: Look = { shows: "_66", x: -12.6, y: -9, scale: [0.188, 0.187], turn: 4.7 };
const tense: Look = { shows: "_68", x: -8.5, y: -7.6, scale: 0.19, turn: 5.2 };

/** She talks. */
export const lipsing = clip({
  frames: 48,
  layers: [
    layer(
      "_56",
      calm,
      at(7, open),
      at(10, tense),
      at(13, calm),
      at(17, open),
      at(20, calm),
      at(25, tense),
      at(28, open),
      at(32, calm),
      at(36, open),
      at(42, calm),
    ),
  ],
});

/**
 * Shared by both clips that show `_61` at frame 3, so the hand lies alike in either.
 */
const resting = { x: -7.5, y: -19.2, scale: 0.343 };
/** As the player carries it: without its shadow on the table. */
const remote = layer("Cribremotecopy", { x: 2.9, y: 2, scale: [1.175, 1.203], skew: [155.6, 137.8] });
/**
 * The hand is in pieces so that `lighter` can lie behind thumb and fingers but before the palm.
 * Frame 13 reuses the same pieces without it, so the hand stays put.
 */
const thumb = layer("_175", { x: 7.3, y: -11.9, scale: 0.295 });
const fingers = layer("_173", { x: -12.2, y: -13.8, scale: 0.343 });
const lighter = layer("literr", { x: 9.7, y: -10.3, scale: [1.753, 1.607], skew: [133, 102.8] });
const palm = layer("_174", { x: -9.5, y: -13.8, scale: [0.439, 0.445] });

/** Her hand, empty and with the things that she holds. */
export const mh2 = drawings(15, {
  0: ["_57", { x: -9.5, y: -24.7, scale: [0.364, 0.37] }],
  3: ["_61", resting],
  5: ["_109", { x: -7.1, y: -24.3, scale: 0.443 }],
  6: ["_70", { x: -4.3, y: -17.6, scale: 0.342 }],
  7: ["_229", { x: -7.2, y: -19.2, scale: [0.44, 0.443] }],
  8: [remote, layer("_70", { x: -4, y: -17.3, scale: 0.341 })],
  9: [
    layer("_72", { x: 0.2, y: 8.7, scale: [0.332, 0.342] }),
    remote,
    layer("_71", { x: -4.2, y: -17.3, scale: 0.342 }),
  ],
  10: ["_111", { x: -4.2, y: -17, scale: 0.37 }],
  12: [thumb, fingers, lighter, palm],
  13: [thumb, fingers, palm],
  14: ["_181", { x: -10.2, y: -24, scale: [0.344, 0.341] }],
});

/**
 * `sittingMother` holds her far hand at frame 3.
 */
export const mh2copydfgdfg = drawings(4, { 3: ["_61", resting] });

/**
 * The skews differ by 178.5 degrees, nearly 180, so the picture is mirrored as well as turned.
 */
const hanging: readonly [string, Look] = ["_61", { x: -16.1, y: 17.1, scale: [0.341, 0.3], skew: [-164, 14.5] }];

/** Her other hand, standing. */
export const hand_1 = drawings(10, {
  0: hanging,
  3: hanging,
  6: ["_231", { x: -1, y: -14.5, scale: [0.437, 0.449] }],
  8: [
    layer("_293", { x: 6.2, y: -8, scale: [0.336, 0.343] }),
    layer("_292", { x: -1.7, y: -13.9, scale: [0.339, 0.342] }),
  ],
  9: ["_69", { x: 10.6, y: 34.5, scale: 0.341, turn: -164.8 }],
});
