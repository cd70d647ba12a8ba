import { clip, layer } from "../../kit/definition.ts";

const tie = { x: -90, y: -42, most: 16 };

/** Her head with a bow in her hair. Her pigtails swing when she moves. */
export const Babyface1 = clip({
  frames: 8,
  layers: [
    layer("Bitmap16", { x: -124.1, y: -110.4, scale: 0.48 }),
    layer("pigtail", { hangs: tie }),
    layer("pigtail", { hangs: { ...tie, x: -tie.x }, skew: [0, 180] }),
  ],
});

/** Her loose hair swings behind her face. */
export const looseHair = layer("looseLocks", { hangs: { x: 0, y: -25, most: 5 } });

/** Her face, as the bath and the bed show it, and with her hair combed. */
export const loose = [layer("Bitmap1copy7", { x: -97.6, y: -91.2, scale: [0.713, 0.704] }), looseHair] as const;
export const combed = [layer("Bitmap1copy8", { x: -97.6, y: -91.2, scale: [0.713, 0.704] }), looseHair] as const;

export const Babyface1copy = clip({ layers: loose });
