import { things, type Wishes } from "./wish.ts";

export const level4: Wishes = {
  hint: {
    h_rope: { tap: "rope", bring: "pemmi1" },
    h_bunny: { tap: "bunny1", bring: "pemmi1" },
    ...things("pemmi2", {
      h_doll: "doll",
      h_dolldress: "dolldress",
      h_cap: "cap",
      h_dress: "dress",
      h_necklase: "necklase",
      h_phone: "phone",
      h_earring: "earring",
      h_askcrownbunny: "bunny2",
      h_socks: "drawer.socks",
      h_shoes: "shoes",
    }),
    h_placedoll: { tap: "pemmi2", bring: "doll" },
    h_putbunny: { tap: "pemmi2", bring: "bunnyhit" },
    h_askcrown: { tap: "pemmi2" },
    h_drawer: { tap: "drawer" },
  },
  mhint: {
    h_bunny: { tap: "bunny1" },
    h_askpemmi: { tap: "pemmi1", bring: "mom" },
    h_dryer: { tap: "dryer" },
    ...things("mom", { h_comb: "comb", h_mobile: "mobile", h_band: "band" }),
    h_crown: { tap: "bunny1" },
  },
};
