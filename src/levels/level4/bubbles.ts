import { page } from "../../page/record.ts";
import { hintBubble, requests } from "../../words/bubbles.ts";

/** What Pemmi wants in the playroom. */
export const Mc_hintbubblest4 = requests(
  ["blank"],
  ["h_rope", "Symbol13"],
  ["h_bunny", "Symbol30"],
  ["h_doll", "Symbol36"],
  ["h_dolldress", "Symbol37"],
  ["h_cap", "Symbol38"],
  ["h_placedoll", "Symbol39"],
  ["h_dress", "Symbol40"],
  ["h_necklase", "Symbol41"],
  ["h_phone", "Symbol42"],
  ["h_earring", "Symbol63"],
  ["h_askcrownbunny", "Symbol64"],
  ["h_putbunny", "Symbol65"],
  ["h_askcrown", "Symbol66"],
  ["h_drawer", "Symbol67"],
  ["h_socks", "Symbol68"],
  ["h_shoes", "Symbol69copyerw"],
);

const phone = { scale: 1.15 };

/** What her mother wants. */
export const Mc_hintbubblemst4 = requests(
  ["blank"],
  ["h_bunny", "Symbol30", { skew: [0, 180] }],
  ["h_askpemmi", "pemmimskwithtowel"],
  ["h_dryer", "wantedDryer"],
  ["h_comb", "wantedComb"],
  ["h_mobile", "MO1copy3grr", phone],
  ["h_band", "roseband", { scale: 1.45 }],
  ["h_turnpemmi", "MO1copy3grr", phone],
  ["h_crown", "crowncopy", { scale: 2 }],
);

export const hintbubblepemmist4 = hintBubble("Mc_hintbubblest4", () => page.actHint());
export const hintbubble1st4 = hintBubble("Mc_hintbubblemst4", () => page.SetHand());
