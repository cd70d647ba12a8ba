import { things, type Wishes } from "./wish.ts";

export const level1: Wishes = {
  hint: {
    h_food: { tap: "food", bring: { clip: "fishbowl" } },
    h_askmom: { tap: "pemmi1", bring: "mom" },
    h_swing: { tap: "pemmi2", bring: { clip: "swingstand" } },
    h_askbed: { tap: "pemmi3", bring: "mom" },
    h_kobbi: { tap: "mom.normalkobbi.inbaby", bring: "pemmi2" },
    ...things("pemmi2", { h_piano: "piano", h_piano1: "piano", h_gloves: "gloves", h_telphone: "telphone" }),
  },
  mhint: {
    ...things("mom", {
      h_remote: "remote",
      h_mobile: "mobile",
      h_mobile1: "mobile",
      h_kobbi: "crib",
      h_kobbi1: "pemmi2",
      h_milk: "milk",
      h_napkin: "napkin",
      h_rattle: "rattle",
    }),
    h_askpemmi: { tap: "mom" },
  },
};
