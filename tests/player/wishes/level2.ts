import { things, type Wishes } from "./wish.ts";

const pemmi = { tap: "pemmi3" } as const;

export const level2: Wishes = {
  hint: {
    h_petals: { tap: "pemmi1", bring: { clip: "Rosebowl" } },
    h_askmom: { tap: "pemmi2", bring: "droppemmi1" },
    h_askbed: { tap: "pemmi1", bring: "bed" },
    h_juice: { tap: "juice", bring: "pemmi3" },
  },
  mhint: {
    ...things("mom1", {
      h_lighter: "lighter",
      h_freshner: "freshner",
      h_oil: "oil",
      h_kobbi: { clip: "dadnormalkobbi" },
    }),
    h_removecloth: { tap: "pemmi1", bring: "basket" },
    h_removebow: { tap: "pemmi1", bring: "hitboww" },
    h_door: { tap: "door" },
    h_pullleg: pemmi,
    // Then the oil glistens on somebody's hands, and Pemmi's legs glow.
    h_oil1: { tap: "oil", bring: { clip: "lleg" } },
    h_stomachoil: { tap: "oil", bring: "hitoil_m" },
    h_chestoil: { tap: "oil", bring: [{ clip: "Hintdf" }, "hitchest"] },
    h_handoil: { tap: "oil", bring: { clip: "lefthandglow" } },
    h_getuppemmi: pemmi,
    h_backoil: { tap: "oil", bring: "hitback" },
    h_turnpemmi: pemmi,
    h_door1: { tap: "door" },
    h_mom: { tap: "mom1", bring: "door" },
    h_askpemmi: { tap: "mom2", bring: "bed" },
    h_headoil: { tap: "oil", bring: "mom3" },
    h_askhead: { tap: "mom3" },
    h_face: pemmi,
  },
};
