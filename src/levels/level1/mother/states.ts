import { at, layer } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { stateClip } from "../../../words/states.ts";

/** On her lap Kobbi has a wet mouth while she wants the napkin, and a clean one when she wants the rattle. */
const asksAboutKobbi: Record<string, string> = { h_napkin: "vomit", h_rattle: "normal" };

/** Her hand on Pemmi's hair is to be seen before Pemmi. */
const caress = (label: string) => () => page.currentStep.momhand.gotoAndStop(label);

/** The mother on her seat in the living room. */
export const Mc_MomSitting1 = stateClip({
  states: [
    { label: "normal", shows: "Mom_sitingnormal" },
    { shows: "Mom_sitinghappy" },
    { label: "tense", shows: "Mom_sitingtense" },
    { label: "No", shows: "Mom_sitingNoR" },
    { label: "remote", shows: "Mom_sitingRemote" },
    { label: "saylater", shows: "Mom_sitinglip1" },
    { label: "phonetalk", shows: "Mom_sitingmotalk" },
    { label: "putmobile", shows: "Mom_sitingmokeep" },
    {
      label: "normalkobbi",
      shows: "Mom_sitingnormalkobbi",
      name: "normalkobbi",
      enter: (mother) => {
        page.currentStep.momhand.gotoAndStop(0);
        const look = asksAboutKobbi[page.currentStep.mhint.part("hint").currentLabel ?? ""];
        if (look) mother.part("normalkobbi").part("inbaby").gotoAndStop(look);
      },
    },
    { label: "lovekobbi", shows: "Mom_sitingloving" },
    { label: "milk", shows: "Mom_sitingnormalkobbimilkdrink" },
    { label: "vomit", shows: "Mom_sitingnormalkobbivomit" },
    { label: "happy", shows: "Mom_sitinghappykobbi" },
    { label: "mouthclean", shows: "Mom_sitingmouthcleaning" },
    { label: "needtalk", shows: "Mom_sitingD1" },
    { label: "playrattle", shows: "Mom_sitingtoyplaying" },
    { label: "getready", shows: "Mom_sitingmokeepD2" },
    { label: "whatsapp", shows: "Mom_sitingwhatsup", name: "videomom" },
    { label: "goforbath", shows: "Mom_sitinglip3" },
    { label: "sayno", shows: "Mom_sitinglip4" },
    { label: "think", shows: "Mom_sitingthink" },
    { label: "pamper", shows: "Mom_sitingPemmiloving", enter: caress("pamper") },
    { label: "pampertalk", shows: "Mom_sitinglip5", enter: caress("pampertalk") },
  ],
  look: { turn: -3 },
  front: [
    layer(
      "hit",
      { name: "mhit", x: -2.5, y: -50.9, scale: [0.77, 0.847] },
      at(8, { x: 3, y: -47.9, scale: [0.89, 0.93] }),
    ),
  ],
  behind: [
    layer("shadow000", { x: -5.4, y: 42.4, scale: [0.634, 1.238], skew: [-8.8, 0] }),
    layer("shadow000", { x: -8.2, y: 155.2, scale: [0.712, 0.765] }),
  ],
});
