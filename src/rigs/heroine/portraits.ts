import { clip, type Layer, mask } from "../../kit/definition.ts";
import { miniature } from "../../words/miniature.ts";
import { seatedHeroine } from "./figures.ts";

/** Pemmi as bubbles show her: in her bathing suit, calm and still. */
export const pictured = seatedHeroine.with({
  eyes: { shows: "Pemmi1Eyefrontblink", still: 0 },
  mouth: { shows: "Babymouth01", still: 1 },
  face: { still: "dry" },
  torso: { still: "dry" },
});

/** Head and shoulders, the hands left out. */
export const bust = mask("M-50 -45H50V20C30 44 -30 44 -50 20Z");

/** Head and shoulders for a bubble, and what lies over them. */
export const portrait = (who: typeof pictured, ...front: readonly Layer[]) =>
  clip({ layers: () => [...front, ...miniature(who, { x: 0, y: 17, scale: 0.29 }, { mask: bust })] });
