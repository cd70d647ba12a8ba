import { clip, layer, shape } from "../kit/definition.ts";

const line = () =>
  clip({
    layers: [
      layer(
        shape({
          d: "M-138.2 -72.6C-134 -20 -118 44 -62 66C-20 82 24 74 60 60C112 40 134 -14 138.2 -73.8",
          stroke: "#2B4F9B",
          width: 2.5,
        }),
      ),
    ],
  });

/** The skipping rope hanging from Pemmi's hands to the floor, for each of the poses that let it sway. */
export const Tween2 = line();
export const Tween3 = line();
export const Tween4 = line();
export const Tween5 = line();
