import { clip, type Look, layer, mask } from "../../kit/definition.ts";
import { page } from "../../page/record.ts";
import { seatedHeroine } from "../../rigs/heroine.ts";
import { hintBubble, requests } from "../../words/bubbles.ts";
import { miniature } from "../../words/miniature.ts";

const mirrored = { skew: [0, 180] } as const;

/** What Pemmi wants in the massage room. */
export const Mc_hintbubblecopy3 = requests(
  ["h_blank"],
  ["h_petals", "Symbol131"],
  ["h_juice", "Mongojuice_p"],
  ["h_askmom", "Symbol132"],
  ["h_askbed", "Bitmap41", { pivot: [125, 196], scale: 0.19 }],
);

const lighter: Look = { x: 451, scale: 1.7 };
const oil: Look = { y: -163, scale: 1.05 };
const door: Look = { scale: [0.834, 0.296] };

/** What her mother wants. */
export const Mc_hintbubblecopy = requests(
  ["blank"],
  ["h_lighter", "literr", lighter],
  ["h_freshner", "Freshener", { scale: 0.9 }],
  ["h_removecloth", "Bitmap96", { pivot: [91, 121], scale: 0.306 }],
  ["h_removebow", "pemmimskcopy5", mirrored],
  ["h_askbed", "pemmimskcopy8"],
  ["h_pullleg", "pemmimskcopy8"],
  ["h_getuppemmi", "pemmimskcopy8"],
  ["h_turnpemmi", "pemmimskcopy8"],
  ["h_face", "pemmimskcopy8"],
  ["h_oil", "oilBottle", oil],
  ["h_oil1", "oilBottle", oil],
  ["h_stomachoil", "oilBottle", oil],
  ["h_chestoil", "oilBottle", oil],
  ["h_handoil", "oilBottle", oil],
  ["h_backoil", "oilBottle", oil],
  ["h_headoil", "oilBottle", oil],
  ["h_door", "Symbol145", door],
  ["h_door1", "Symbol145", door],
  ["h_kobbi", "Symbol130", { scale: 1.2 }],
  ["h_movestomachhand"],
  ["h_movechesthand"],
  ["h_mom", "mommskcopy2", mirrored],
  ["h_askpemmi", "mommskcopy3"],
  ["h_askhead", "mommskcopy2", mirrored],
);

export const hintbubblepemmicopy = hintBubble("Mc_hintbubblecopy3", () => page.actHint());
export const hintbubble1copy = hintBubble("Mc_hintbubblecopy", () => page.SetHand());

const pemmi = seatedHeroine.with({
  eyes: { shows: "Pemmi1Eyefrontblink", still: 0 },
  mouth: { shows: "Babymouth01", still: 1 },
  face: { still: "dry" },
  torso: { still: "dry" },
});
const withBow = pemmi.with({ face: { shows: "Babyface1", still: 6 }, torso: "c_body" });

/** Pemmi in her bathing suit, down to her waist. */
export const pemmimskcopy8 = clip({
  layers: miniature(pemmi, { x: 0, y: 12, scale: 0.26 }, { mask: mask("M-40 -45H40V42H-40Z") }),
});

/** The same with the bow in her hair. */
export const pemmimskcopy5 = clip({
  layers: miniature(withBow, { x: 0, y: 12, scale: 0.26 }, { mask: mask("M-40 -45H40V42H-40Z") }),
});

const portrait = (d: string) =>
  clip({ layers: [layer("Bitmap35", { x: -24, y: -42, scale: 0.264, mask: mask(d) })] });

/** The sitting mother, and only her head and shoulders. */
export const mommskcopy3 = portrait("M-40 -45H40V45H-40Z");
export const mommskcopy2 = portrait("M-40 -45H40V45H-40Z");
