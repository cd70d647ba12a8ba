import { clip, layer } from "../../kit/definition.ts";
import { page } from "../../page/record.ts";
import { hintBubble, requests } from "../../words/bubbles.ts";

const mirrored = { skew: [0, 180] } as const;
const small = { scale: 0.9 };
/** As it stands in the room it would not fit into the bubble. */
const piano = { scale: 0.68 };

/** What Pemmi wants in the living room. */
export const Mc_hintbubblecopy2 = requests(
  ["blank"],
  ["h_food", "Symbol171"],
  ["h_piano", "Mtoy", piano],
  ["h_piano1", "Mtoy", piano],
  ["", "toy", small],
  ["h_gloves", "handmsk", small],
  ["h_telphone", "Symbol139"],
  ["h_swing", "Symbol140", { scale: 1.061 }],
  ["h_askmom", "Symbol136"],
  ["h_askbed", "Symbol137"],
  ["h_kobbi", "Symbol138", { scale: 0.941 }],
);

/** What her mother wants. */
export const Mc_hintbubble = requests(
  ["blank"],
  ["h_remote", "Symbol172"],
  ["h_mobile", "MoSilent", { scale: 2.16, ...mirrored }],
  ["h_mobile1", "MoSilent", { scale: 2.16, ...mirrored }],
  ["h_kobbi", "Symbol85"],
  ["h_kobbi1", "Symbol173"],
  ["", "Symbol86"],
  ["h_milk", "Milk_bottle", { scale: 0.17 }],
  ["h_napkin", "Symbol174"],
  ["h_rattle", "toy", { ...small, ...mirrored }],
  ["h_askpemmi", "Symbol87", small],
);

export const hintbubblepemmi = hintBubble("Mc_hintbubblecopy2", () => page.actHint());
export const hintbubble1 = hintBubble("Mc_hintbubble", () => page.SetHand());

const eyes = { x: 1.7, y: 6.4, scale: 0.336, turn: 79, still: 0 };

/** Kobbi's face, for a bubble. */
export const Symbol173 = clip({
  layers: [
    layer("bro_side_baby_eye_blink", eyes),
    layer("bro_side_baby_eye_blinkcopy", eyes),
    layer("Bitmap31", { x: -43, y: -35, scale: 0.261 }),
  ],
});
