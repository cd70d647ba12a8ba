import { at, clip, layer } from "../../kit/definition.ts";
import { dragTwin } from "../../words/props.ts";
import { stop } from "../../words/scripts.ts";
import { bowHalves, fullGlass } from "./props.ts";

// What the pointer carries in the massage room. Lighter, freshener and oil are used in other levels too.
export const swimdress_p = dragTwin(layer("swimdress01"));
export const hairbow_p = dragTwin(...bowHalves);
export const Mongojuice_p = clip({ layers: fullGlass });

const eyes = { x: 16.6, y: -59, scale: 0.597, turn: 2.9 };

/** The mother as she is carried: with Kobbi in her arms, and alone. Her eyes go on blinking. */
export const Mom_kobbi_p = clip({
  frames: 2,
  layers: [
    layer("mom_eye_01lookdowncopy", { ...eyes, slot: "rightEye" }, at(1, { shows: "mom_eye_01" })),
    layer("mom_eye_01lookdowncopy2", { ...eyes, slot: "leftEye" }, at(1, { shows: "mom_eye_01copy" })),
    layer("Symbol53", {}, at(1, { shows: "Symbol54" })),
  ],
  scripts: { 0: stop },
});
