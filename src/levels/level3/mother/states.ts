import { gone, type Layer, layer } from "../../../kit/definition.ts";
import { zone } from "../../../words/props.ts";
import { stateClip } from "../../../words/states.ts";

/** The mother in the bathroom. Walking in and out she takes a shadow of her own along. */
const motherAtBath = (...before: Layer[]) =>
  stateClip({
    look: { x: -2.4, y: 0 },
    states: [
      { label: "normal", shows: "Mom_normalcopy" },
      { label: "happy", shows: "Mom_happy" },
      { label: "laugh", shows: "Mom_laugh" },
      { label: "tense", shows: "Mom_tense" },
      { label: "removepack", shows: "Mom_D2" },
      { label: "knowtalk", shows: "Mom_D1" },
      { label: "bathtalk", shows: "Mom_D3" },
      { label: "droppetals", shows: "Mom_rosedrop" },
      { label: "drophoney", shows: "Mom_honnydrop" },
      { label: "dropfizzi", shows: "Mom_fizzidrop" },
      { label: "dancetalk", shows: "Mom_Dance" },
      { label: "helptalk", shows: "Mom_D3copy" },
      { label: "raindance", shows: "Mom_shaworani" },
      { label: "comein", shows: "momincopy", look: { x: 6.4, y: 70.5 } },
      { label: "goout", shows: "momincopy2", look: { x: 6.4, y: 70.5 } },
      { label: "blank" },
      { label: "rinse", shows: "Mom_rinse" },
    ],
    front: [zone("mhit", { x: 6.8, y: 69, scale: [0.92, 1.287] }), ...before].map((child) => ({
      ...child,
      keys: [...child.keys, gone(15)],
    })),
    behind: [layer("shadow000", { x: 2.4, y: 239.6, scale: [0.579, 0.735] }, gone(13))],
  });

/** By the door and the bath chair. */
export const Mc_mombathcopy = motherAtBath();

/** Beside the tubs. */
export const Mc_mombath = motherAtBath(layer("Symbol148", { x: 35, y: 246 }, gone(14)));
