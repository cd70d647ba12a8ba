import { clip, layer } from "../kit/definition.ts";
import { answersAsOne, tapArea } from "../words/props.ts";
import { topBar } from "./topbar.ts";

/** An unseen area over the middle of the credits, for a link to the game's makers. */
export const MC_OrvikURL = clip({
  layers: [tapArea(-69, -130, 69, 130)],
  scripts: { 0: answersAsOne },
});

export const CreditScreen = clip({
  layers: [
    ...topBar,
    layer("Symbol25", { name: "BtnBack", x: 753.2, y: 395.1, skew: [0, 180] }),
    layer("MC_OrvikURL", { name: "orvikURL", x: 401.7, y: 240.5, scale: [2.171, 0.712], pivot: [0.1, 0.1] }),
    layer("credit_screen800X480", { x: -8, y: -4.8, scale: 1.02 }),
  ],
});
