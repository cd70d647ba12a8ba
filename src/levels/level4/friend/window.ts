import { at, clip, gone, layer, mask, shape } from "../../../kit/definition.ts";

/** The screen of the phone through which one sees her. */
const screen = mask(
  "M-143 -251H129A28 28 0 0 1 157 -223V161A28 28 0 0 1 129 189H-143A28 28 0 0 1 -171 161V-223A28 28 0 0 1 -143 -251Z",
);
const flags = ["#ff9fc0", "#ffd24a", "#7fd6c6", "#9cc8ff", "#c7a6f3", "#ff9fc0", "#ffd24a"];

/** Bunting at the wall behind her: she is on her way to the dancing lesson, too. */
export const friendsWall = clip({
  layers: [
    ...flags.map((fill, index) => {
      const x = -129 + index * 43;
      const y = -246 + 16 * (1 - (x / 150) ** 2);
      return layer(shape({ d: "M-13 0H13L0 22Z", fill }), { x, y, turn: -x / 12 });
    }),
    layer(shape({ d: "M-168 -251C-90 -224 90 -224 168 -251", stroke: "#ffffff", width: 4 })),
  ],
});

const face = { x: -7, y: 66, scale: 1.572 };

/** Pemmi's friend calls: she listens, and on the second frame she talks. */
export const cdfr = clip({
  frames: 2,
  layers: [
    layer("zinnilistens", { ...face, mask: screen }, gone(1)),
    { ...layer("zinninormalcopy2rr", at(1, face)), mask: screen },
    { ...layer("friendsWall", { x: -7 }), mask: screen },
    layer("vbcvdfgfdg", { x: -7, y: -35, scale: 0.81 }),
  ],
});
