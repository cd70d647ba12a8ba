import { clip, layer, to } from "../../../kit/definition.ts";
import { answersWithItsArea, takesTaps, tapArea } from "../../../words/props.ts";
import { stateClip } from "../../../words/states.ts";

const left = { x: -31, y: 1 };
const right = layer("fgdfgdfg", { x: 31, y: 1 });
const body = layer("_257", { x: -48.8, y: -41.8, scale: 0.4 });
const board = { x: -16, y: -18.6, scale: 0.4 };

/** The music player, silent. */
export const plyer = clip({
  layers: [layer("xdfdf", left), right, layer("Bitmap128", board), body, layer("Symbol9", { alpha: 0 })],
});

/** The music player plays: one speaker beats, it glows and sends out rings of sound. */
export const plyercopy = clip({
  frames: 15,
  layers: [
    layer("sond", { x: 0.4, y: -46, scale: [1.166, 0.651] }),
    layer("xdfdf", left, to(7, { scale: 1.46 }), to(14, { scale: 1 })),
    right,
    layer("Bitmap129", board),
    body,
    layer("Symbol9", { alpha: 0 }, to(7, { alpha: 1, scale: 1.13 }), to(14, { alpha: 0, scale: 1 })),
  ],
});

/** A tap switches it on and off. Its glow lies over the bottles on the shelf. */
export const musicplyer = stateClip({
  scripts: { 0: answersWithItsArea },
  front: [tapArea(-58, -44, 54, 44)],
  states: [
    { shows: [layer("Bitmap56", { x: -41.7, y: 16.3, scale: 0.45 }), layer("plyer")], enter: takesTaps },
    { shows: "plyercopy", enter: takesTaps },
  ],
});
