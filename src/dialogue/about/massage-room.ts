import { clip, layer, shape } from "../../kit/definition.ts";

// What is talked about in the massage room: each fits into a circle 52 across.

export const aboutRoses = clip({ layers: [layer("Symbol131", { scale: 0.52 })] });
export const aboutPemmi = clip({ layers: [layer("Symbol87", { y: -1, scale: 0.56 })] });
export const aboutFeet = clip({ layers: [layer("wantedFeet", { scale: 0.5 })] });
export const aboutCheeks = clip({ layers: [layer("wantedCheeks", { scale: 0.62 })] });

/** The moon, for who sleeps. */
export const aboutSleep = clip({
  layers: [
    layer(shape({ d: "M8 -14H20L8 0H20M-2 -22H5L-2 -14H5", stroke: "#6B7FD6", width: 3.6 })),
    layer(shape({ d: "M-7 -17A19 19 0 1 0 16 11A23 23 0 0 1 -7 -17Z", fill: "#FFD24A" })),
  ],
});
