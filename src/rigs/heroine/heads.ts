import { clip, layer } from "../../kit/definition.ts";

/** Where her pigtails are tied. */
const [left, right] = [
  { x: -90, y: -42 },
  { x: 90, y: -42 },
];
const most = 16;

/** Her head with a bow in her hair. Her pigtails swing when she moves. */
export const Babyface1 = clip({
  frames: 8,
  layers: [
    layer("Bitmap16", { x: -124.1, y: -110.4, scale: 0.48 }),
    layer("pigtail", { hangs: { from: right, most } }),
    layer("pigtail", { hangs: { from: left, most }, skew: [0, 180] }),
  ],
});

/** Her loose hair swings behind her face. */
export const looseHair = layer("looseLocks", { hangs: { from: { x: 0, y: -25 }, most: 5 } });

/** Her face, as the bath and the bed show it, and with her hair combed. */
export const loose = [layer("Bitmap1copy7", { x: -97.6, y: -91.2, scale: [0.713, 0.704] }), looseHair] as const;
export const combed = [layer("Bitmap1copy8", { x: -97.6, y: -91.2, scale: [0.713, 0.704] }), looseHair] as const;

export const Babyface1copy = clip({ layers: loose });

/** The same hair seen from the side, on the swing. */
export const bhair03 = clip({
  layers: [
    layer("pigtail", { x: -6, y: -81.5, scale: 0.966, hangs: { from: { x: 83, y: -121 }, most } }),
    layer("hairFromSide"),
    layer("pigtail", {
      x: 16,
      y: -77.9,
      scale: [0.889, 0.947],
      skew: [0, 180],
      hangs: { from: { x: -66, y: -117 }, most },
    }),
  ],
});
