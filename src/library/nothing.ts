import { clip } from "../kit/definition.ts";
import { answersAsOne } from "../words/props.ts";
import { stop, together } from "../words/scripts.ts";

/** Stands where a hand could be shown; shows nothing and takes no taps. */
export const bighandcursorcopy_1 = clip({
  frames: 5,
  scripts: together({ 0: stop }, { 0: answersAsOne }),
});

/** Keeps the place of a face that is turned away. */
export const babyface = clip({});
