import { at, clip, gone, layer } from "../../kit/definition.ts";
import { dragTwin } from "../../words/props.ts";
import { stop } from "../../words/scripts.ts";
import { puppetsAt } from "./puppets.ts";

// What the pointer carries in the living room. The milk, the telephone and the figures are used in other levels too.
export const FFood_p = dragTwin(layer("Bitmap77", { x: -15.5, y: -34, scale: 0.216 }), layer("fishfoodopen"));
// What lies at the foot of the stage is held by its lower end: all of it can be seen.
export const Mask_p = dragTwin(...puppetsAt({ x: 0, y: -12 }));
export const Rattle_p = dragTwin(layer("toy", { y: -16 }));
export const Piano_p = dragTwin(layer("Mtoy", { y: -22 }));
export const napgvg = dragTwin(layer("Nap", { scale: 1.44 }));
export const Cribremotecopy = dragTwin(layer("_3", { x: -27.2, y: -13.1, scale: 0.453 }));

/** The mother's phone, ringing and silent. */
export const Mc_mo_p = clip({
  frames: 2,
  layers: [layer("Moring", {}, gone(1)), layer("MoSilent", at(1, {})), layer("bighandcursorcopy_1", { still: 4 })],
  scripts: { 0: stop },
});
