import { at, gone, layer, to } from "../../../../kit/definition.ts";
import { through } from "../../../../words/sway.ts";
import { looseHaired } from "./figures.ts";

const hood = { x: 0, y: -81.5, scale: 0.966, still: 6 } as const;
const { eyes, mouth, face } = looseHaired.places("eyes", "mouth", "face");
const dips = Object.fromEntries(
  Object.entries({ eyes, mouth, face }).map(([slot, { y = 0 }]) => [slot, { y: y + 3.5 }]),
);

/** The hood of her towel is lifted off her head and falls behind her: there is her hair. */
export const Babycapremove = looseHaired.pose({
  frames: 25,
  parts: {
    face: { alpha: 0 },
    hood: [{ alpha: 0 }, at(13, { alpha: 1, y: -90.3, scale: [1.082, 1.019] }), to(20, { y: -81.5, scale: 0.97 })],
  },
  before: {
    face: [layer("Babyface1copy5", hood, to(6, { y: -91, scale: [0.966, 1.04] }), gone(7))],
    dress: [
      // Until her hair shows: the face that the hood leaves free.
      layer("_373", { x: -93.8, y: -171, scale: [1.386, 1.382] }, gone(7)),
      layer(
        "Babyface1copy5",
        at(7, { ...hood, y: -91, scale: [0.966, 1.04] }),
        to(12, { y: -20, scale: [0.73, 0.57] }),
        gone(13),
      ),
    ],
  },
  behind: [
    layer(
      "gr_towel_cap2",
      { x: 0, y: -96, scale: [0.906, 1] },
      to(6, { y: -106 }),
      to(12, { y: -30, scale: [0.64, 0.4] }),
      gone(13),
    ),
  ],
  sway: through(
    [6, { face: { alpha: 0, y: -79.9 } }],
    [7, { face: { alpha: 1, y: -79.9 } }],
    [13, dips],
    [24, { eyes, mouth, face }],
  ),
});
