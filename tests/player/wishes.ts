import type { Place } from "../../src/controller/level/rules.ts";

/** What a picture in a bubble means to a child: what to take or tap, and where to bring it. */
export interface Wish {
  tap: Place;
  bring?: Place;
}

const things = (to: Place, wishes: Record<string, Place>) =>
  Object.fromEntries(Object.entries(wishes).map(([request, tap]) => [request, { tap, bring: to }]));

/** By level, bubble and request. */
export const wishes: Record<number, Record<"hint" | "mhint", Record<string, Wish>>> = {
  1: {
    hint: {
      h_food: { tap: "food", bring: "pemmi1.pemmihit" },
      h_askmom: { tap: "pemmi1.pemmihit", bring: "droppemmi2" },
      h_swing: { tap: "pemmi2.pemmihit", bring: "droppemmi3" },
      h_askbed: { tap: "pemmi3.pemmihit", bring: "droppemmi2" },
      h_kobbi: { tap: "picklapboy", bring: "pemmi2.pemmihit" },
      ...things("pemmi2.pemmihit", { h_piano: "piano", h_piano1: "piano", h_gloves: "gloves", h_telphone: "telphone" }),
    },
    mhint: {
      ...things("mom.mhit", {
        h_remote: "remote",
        h_mobile: "mobile",
        h_mobile1: "mobile",
        h_kobbi: "pickboy",
        h_kobbi1: "pickpemmiboy",
        h_milk: "milk",
        h_napkin: "napkin",
        h_rattle: "rattle",
      }),
      h_askpemmi: { tap: "mom.mhit" },
    },
  },
};
