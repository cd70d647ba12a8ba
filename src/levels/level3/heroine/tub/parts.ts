import { clip, layer, mask, to } from "../../../../kit/definition.ts";
import { frontEyes } from "../../../../rigs/heroine/front-eyes.ts";
import { drawings } from "../../../../words/drawings.ts";
import { stateClip } from "../../../../words/states.ts";

const bath = (picture: string) => [layer(picture, { x: -66.2, y: -37.8, scale: 0.4 })];

/** What she sits in hides her lap: chocolate, then milk. */
export const DSDSSAA = stateClip({
  states: [{ shows: bath("_296") }, { label: "choco", shows: bath("_296") }, { label: "milk", shows: bath("_285") }],
});

/** She glances up at her mother beside her. */
export const EyefrontblinkRsidemomcopy = frontEyes({
  brows: ["Symbol156", -3.3, -22],
  dips: [{ y: -20.2 }, { y: -18.6 }],
  irises: { left: [-12.8, -3.7], right: [17.3, -4] },
  maskFrom: 0,
});

/** Her torso, always with drops on it. */
export const c_bodycopy3S = clip({ layers: [layer("c_bodycopy2", { still: "wet" })] });

/** Both her forearms, hanging in the bath. */
export const Symbol60 = clip({
  layers: [
    layer("c_fingercopyddd", { x: 56.4, y: 2.4, pivot: [6.3, -14.2], still: 0 }),
    layer("handcopy", { x: 62.8, y: -38.9, skew: [0, 180], pivot: [-0.1, -26.7], still: 0 }),
    layer("c_fingercopyddd", { x: -55.9, y: 7.6, skew: [-14.1, 165.9], pivot: [6.3, -14.2], still: 0 }),
    layer("handcopy", { x: -62.8, y: -38.9, pivot: [-0.1, -26.7], still: 0 }),
  ],
});

/** A spoon with a bite of mousse on it. */
export const spoon_02copy = clip({
  layers: [layer("_300", { x: -23, y: -13, scale: [0.835, 0.831] }), layer("spoon_02", { scale: [2, 2.043] })],
});

const inGlass = "M-17 -33L-13.5 30C-12 34 12 34 13.5 30L17 -33Z";

/** Her glass of strawberry juice: the juice sinks from frame to frame, and a film of it stays on the glass. */
export const strawberyjuice_copy = clip({
  frames: 33,
  layers: [
    layer("fff"),
    layer("jucest", { y: -9.3, mask: mask(inGlass) }, to(32, { y: 23.9, scale: 0.87 })),
    layer("_304", { x: -16, y: -19, scale: 0.43, mask: mask(inGlass) }, to(32, { y: -11 })),
    layer("gb"),
  ],
});

/** Chocolate splashes up beside her hands and falls back. */
export const mc_watersplash = drawings(5, {
  0: ["Symbol160", { y: -1.2 }],
  1: ["Symbol159", { y: -5.6 }],
  2: ["Symbol158", { y: -15.2 }],
  3: ["Symbol157", { y: 0.6 }],
});

/** Milk splashes up before her. */
export const mc_watersplashcopyfghgf = drawings(4, {
  0: ["Symbol69", { y: -6.1 }],
  1: ["Symbol73", { y: -10.6 }],
  2: ["Symbol88", { y: -14.5 }],
});

/** The hand shower, with water running from it. */
export const handsh = clip({
  layers: [layer("doorbellringing"), layer("waterflow_side", { y: 8, scale: [2.3, 1.7] })],
});
