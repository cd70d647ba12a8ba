import { at } from "../../../../kit/definition.ts";
import { seatedHeroine } from "../../../../rigs/heroine/figures.ts";
import { type InMoods, inMoods } from "../../../../rigs/heroine/moods.ts";
import { heaving } from "../../../../rigs/heroine/moves.ts";
import type { Figure, Part } from "../../../../words/figure.ts";

const onChair = seatedHeroine.first("rightHand", "rightForearm", "leftHand", "leftForearm");

/** On the bath chair, with drops on her from the shower. What she lifts is before her face. */
export const wetOnChair = onChair.with({ face: { still: "wet" }, torso: "c_bodycopy3S" });

/** Without any. */
export const dryOnChair = onChair.with({ face: "Babyface1copy", torso: "c_body" });

/** The middle of her lap, from which foam is placed. */
export const lap = { x: 0, y: 85 };

const oneBlink: Part = [{ shows: "Babycrysobing", follows: 0, once: true }, at(9, { still: 0 })];

/** A look of hers on the chair in three moods; if nothing is said, her eyes blink once with each sob. */
export const moodsOnChair = (figure: Figure<string>, look: InMoods) =>
  inMoods(figure, { tense: "Babyst4tense", sobbing: oneBlink, heaves: heaving, ...look });
