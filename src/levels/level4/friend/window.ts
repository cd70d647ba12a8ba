import { at, clip, gone, layer, mask } from "../../../kit/definition.ts";

/** The screen of the phone through which one sees her. */
const screen = mask(
  "M-143 -251H129A28 28 0 0 1 157 -223V161A28 28 0 0 1 129 189H-143A28 28 0 0 1 -171 161V-223A28 28 0 0 1 -143 -251Z",
);
const face = { x: -7, y: 66, scale: 1.572 };

/** Pemmi's friend calls: she listens, and on the second frame she talks. */
export const cdfr = clip({
  frames: 2,
  layers: [
    layer("zinnilistens", { ...face, mask: screen }, gone(1)),
    { ...layer("zinninormalcopy2rr", at(1, face)), mask: screen },
    layer("vbcvdfgfdg", { x: -7, y: -35, scale: 0.81 }),
  ],
});
