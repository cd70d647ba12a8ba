import { gone, layer } from "../../../kit/definition.ts";
import { stateClip } from "../../../words/states.ts";

/** The mother beside her table: she talks, phones, and does Pemmi's hair. */
export const Mc_mom4 = stateClip({
  states: [
    { label: "normal", shows: "Mom_normalcopy" },
    { label: "lookpemmi", shows: "Mom_normallookpemmi" },
    { label: "happy", shows: "Mom_happystep4" },
    { label: "tense", shows: "Mom_tense" },
    { label: "readytalk", shows: "Mom_D5" },
    { label: "phonetalk", shows: "Mom_MOtalk" },
    { label: "N dryer", shows: "Mom_normaldryer" },
    { label: "removecap", shows: "Mom_capremove" },
    { label: "dryhair", shows: "Mom_hairdry" },
    { label: "combhair", shows: "Mom_comb" },
    { label: "waittalk", shows: "Mom_iwillback" },
    { label: "putband", shows: "Mom_roseband" },
    { label: "beautifultalk", shows: "Mom_beautiful" },
    { label: "comein", shows: "momincopyst4", look: { x: 6.4, y: 70.5 } },
    { label: "blank" },
  ],
  look: { x: -2.4 },
  front: [layer("hit", { name: "mhit", x: 7.8, y: 19.4, scale: [0.648, 0.99] }, gone(14))],
  behind: [layer("shadow000", { x: 2.4, y: 239.6, scale: [0.579, 0.735] }, gone(13))],
});
