import { things, type Wishes } from "./wish.ts";

const pemmi = { tap: "pemmi3" } as const;
/** The bottle, and what shines or glows on Pemmi then. */
const oilFor = (...bring: readonly ("hitleft" | "hitright" | "hitleft_hand" | "hitright_hand" | "hitback")[]) => ({
  tap: "oil" as const,
  bring,
});

export const level2: Wishes = {
  hint: {
    h_petals: { tap: "pemmi1.pemmihit", bring: "droppemmi2" },
    h_askmom: { tap: "pemmi2", bring: "droppemmi1" },
    h_askbed: { tap: "pemmi1.pemmihit", bring: "droppemmi3" },
    h_juice: { tap: "juice", bring: "pemmi3" },
  },
  mhint: {
    ...things("mom1.mhit", { h_lighter: "lighter", h_freshner: "freshner", h_oil: "oil", h_kobbi: "hitdadbrother" }),
    h_removecloth: { tap: "pemmi1.pemmihit", bring: "basket" },
    h_removebow: { tap: "pemmi1.pemmihit", bring: "hitboww" },
    h_door: { tap: "door" },
    h_pullleg: pemmi,
    h_oil1: oilFor("hitleft", "hitright"),
    h_stomachoil: { tap: "oil", bring: "hitoil_m" },
    h_chestoil: { tap: "oil", bring: ["hitoil_l", "hitoil_r"] },
    h_handoil: oilFor("hitleft_hand", "hitright_hand"),
    h_getuppemmi: pemmi,
    h_backoil: oilFor("hitback"),
    h_turnpemmi: pemmi,
    h_door1: { tap: "door" },
    h_mom: { tap: "mom1.mhit", bring: "dropmom2" },
    h_askpemmi: { tap: "mom2", bring: "dropmom3" },
    h_headoil: { tap: "oil", bring: "mom3.mhit" },
    h_askhead: { tap: "mom3" },
    h_face: { tap: "hitface" },
  },
};
