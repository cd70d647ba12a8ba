import { clip, type LayerOptions, type Look, layer } from "../kit/definition.ts";

/** Another clip, fitted for a place where it is needed again. */
const fitted = (shows: string, look: Look & LayerOptions) => clip({ layers: () => [layer(shows, look)] });

// Things as the player carries them
export const milkbottle02copy = fitted("Milk_bottle", { x: -0.8, y: -1.8, scale: 0.114 });
export const Roomfreshener_p = fitted("Freshener", { x: 3.2, y: 1.2 });
export const Massageoil_p = fitted("massagebottul", { x: 2.4, y: 1.9 });
export const lighter_p = fitted("literr", { x: -0.4, y: 0.5, turn: 32.7 });
export const mo_p = fitted("MOcopygwee", {
  name: "mobile",
  x: -0.9,
  y: -1.6,
  scale: [1.011, 0.807],
  skew: [-5.6, -10.2],
});

// Things as a bubble shows them
export const Symbol41 = fitted("Symbol89", { y: 10, scale: 2 });
export const Symbol66 = fitted("pemmimskwithdress", { x: 1.3, y: 14.8, skew: [0, 180], pivot: [-0.1, -0.1] });
export const Mc_hintbubblest4copy = fitted("hintshapecopy", {
  x: 457.2,
  y: -151.2,
  scale: 0.729,
  skew: [0, 180],
  pivot: [-0.4, 0.4],
});

// Parts that many figures wear
export const momleg = fitted("Symbol49", { x: 0.5, y: -0.3 });
export const babysittingleg = fitted("Symbol57", { x: 1.2, y: -4.6 });
export const swimdress03 = fitted("nappycopyHairwash", { still: 0, x: 0.2, y: -0.1, scale: [0.992, 1] });
export const sobingdrop = fitted("eyedropshspe01", { x: 0.1, y: 0.7 });

// Plates, a ring toy, foam, and the fizzy ball that Pemmi lifts
export const DSDSSDS = fitted("emptyplates", { x: 0, y: 0, scale: 1.359 });
export const DJKds1 = fitted("hangingtoy_01a", { x: 0.8, y: 0.2, scale: 0.541, pivot: [15.3, 2.7] });
export const Mc_BubbleAnim1245copy2sdf = fitted("Symbol58", { x: 5.6, y: 2 });
export const lolybcopy5copy = fitted("Symbol14", { x: 0.2, y: 0.8, pivot: [28.8, 28.7] });

/** The guide hand's tapping, turned to point from the lower right. */
export const handCursor_1 = clip({
  frames: 20,
  layers: [
    layer("handCursor", {
      name: "handCursor4",
      x: -29,
      y: 51.5,
      scale: [0.945, 0.951],
      skew: [-60.9, 119.4],
      pivot: [0.1, 0.1],
    }),
  ],
});
