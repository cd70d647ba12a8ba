import { clip, layer } from "../../kit/definition.ts";

// What is talked about as Pemmi dresses up: each fits into a circle 52 across.

export const aboutDress = clip({ layers: [layer("Symbol40", { scale: 0.52 })] });
export const aboutDoll = clip({ layers: [layer("Symbol36", { scale: 0.58 })] });
export const aboutEarrings = clip({ layers: [layer("Symbol63", { scale: 0.6 })] });
export const aboutBunny = clip({ layers: [layer("Symbol30", { scale: 0.56 })] });
export const aboutCrown = clip({ layers: [layer("crowncopy", { scale: 1.15 })] });
export const aboutDance = clip({ layers: [layer("Mc_music", { scale: 0.32 })] });
