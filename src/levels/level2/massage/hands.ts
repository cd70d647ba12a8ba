import { clip, type Look, layer } from "../../../kit/definition.ts";
import { drawings } from "../../../words/drawings.ts";

const hand: Look = { x: -30, y: -35, scale: 0.55 };

/** The grown-up hand that rubs: flat, closed round a limb, open for the oil, round the bottle. Its wrist is at the bottom. */
export const bighandcursorcopy2_1 = drawings(7, {
  0: ["_240", hand],
  1: ["_239", hand],
  4: ["_237", hand],
  5: ["_238", hand],
});

/** The one that holds still. */
export const bighandcursorcopy2 = drawings(7, { 6: ["_239", hand] });

/** A flat right hand and a flat left one. */
export const rightHand = { still: 0, skew: [0, 0] } as const;
export const leftHand = { still: 0, skew: [0, 180] } as const;

/** Both hands as the player carries them to Pemmi. */
export const Mousehand = clip({
  layers: [
    layer("bighandcursorcopy2_1", { ...leftHand, x: -27, skew: [17.4, 197.4] }),
    layer("bighandcursorcopy2_1", { ...rightHand, x: 27, skew: [-17.4, -17.4] }),
  ],
});
