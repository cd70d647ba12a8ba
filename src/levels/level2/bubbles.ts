import { clip, copyOf, type Look, layer } from "../../kit/definition.ts";
import { page } from "../../page/record.ts";
import { bust, pictured, portrait } from "../../rigs/heroine/portraits.ts";
import { hintBubble, requests } from "../../words/bubbles.ts";

/** What is tall stands clear of the dents in the cloud's edges. */
const tall = { x: 464, y: -165 } as const;

/** What Pemmi wants in the massage room. */
export const Mc_hintbubblecopy3 = requests(
  ["h_blank"],
  ["h_petals", "Symbol131"],
  ["h_juice", "Mongojuice_p", { ...tall, scale: 0.82 }],
  ["h_askmom", "Symbol132"],
  ["h_askbed", "wantedBed", { y: -169, scale: 0.93 }],
);

/** Bottles lie aslant, as the lighter does: so they fill the cloud. */
const aslant = { x: 455, y: -163, turn: 38 } as const;

const door: Look = { ...tall, scale: 0.78 };

/** What her mother wants. */
export const Mc_hintbubblecopy = requests(
  ["blank"],
  ["h_lighter", "wantedLighter"],
  ["h_freshner", "Freshener", { ...aslant, scale: 0.9 }],
  ["h_removecloth", "wantedDress"],
  ["h_removebow", "wantedBow"],
  ["h_askbed", "pemmimskcopy8"],
  ["h_pullleg", "wantedFeet"],
  ["h_getuppemmi", "wantedTummy"],
  ["h_turnpemmi", "wantedSeat"],
  ["h_face", "wantedCheeks"],
  ["h_oil", "oilForPalms"],
  ["h_oil1", "oilForFeet"],
  ["h_stomachoil", "oilForTummy"],
  ["h_chestoil", "oilForChest"],
  ["h_handoil", "oilForHands"],
  ["h_backoil", "oilForBack"],
  ["h_headoil", "oilForHair"],
  ["h_door", "wantedDoor", door],
  ["h_door1", "wantedDoor", door],
  ["h_kobbi", "Symbol130", { scale: 1.2 }],
  ["h_movestomachhand"],
  ["h_movechesthand"],
  ["h_mom", "motherToDoor"],
  ["h_askpemmi", "motherToPemmi"],
  ["h_askhead", "wantedHair"],
);

export const hintbubblepemmicopy = hintBubble("Mc_hintbubblecopy3", () => page.actHint());
export const hintbubble1copy = hintBubble("Mc_hintbubblecopy", () => page.SetHand());

/** Pemmi in her bathing suit. */
export const pemmimskcopy8 = portrait(pictured);
/** Her mother, down to her lap. */
export const mommskcopy3 = clip({ layers: [layer("Bitmap35", { x: -54, y: -41, scale: 0.56, mask: bust })] });
export const mommskcopy2 = copyOf("mommskcopy3");
