import { at, clip, gone, layer, mask, shape, to } from "../../../../kit/definition.ts";
import { frontEyes } from "../../../../rigs/heroine/front-eyes.ts";
import { drawings } from "../../../../words/drawings.ts";
import { stop } from "../../../../words/scripts.ts";
import { stateClip } from "../../../../words/states.ts";

const bath = (picture: string) => [layer(picture, { x: -66.2, y: -37.8, scale: 0.4 })];

const chocolate = "#8a4a26";
const shine = "#d79c6c";

/** Chocolate on her nose, on a cheek and on her brow. */
const dabs = [
  shape(
    { d: "M4 47C4 42 11 40 15 43C20 42 23 47 20 51C20 57 14 57 12 54C7 55 3 52 4 47Z", fill: chocolate },
    { d: "M9 46C10 44 14 44 16 46", stroke: shine, width: 2 },
  ),
  shape(
    {
      d: "M-76 57C-75 49 -64 48 -58 52C-50 50 -43 55 -45 62C-47 69 -55 69 -58 67C-59 73 -67 74 -67 67C-73 67 -77 63 -76 57Z",
      fill: chocolate,
    },
    { d: "M-69 57C-67 54 -61 54 -58 56", stroke: shine, width: 2.4 },
  ),
  shape(
    {
      d: "M46 -24C49 -30 60 -29 63 -23C69 -20 68 -12 62 -12C60 -7 53 -8 52 -13C46 -13 43 -19 46 -24Z",
      fill: chocolate,
    },
    { d: "M51 -21C53 -24 58 -23 60 -20", stroke: shine, width: 2.2 },
  ),
];

/** As she slaps the chocolate some of it lands on her face, dab by dab, and stays there. */
export const chocolatesplashed = clip({
  frames: 25,
  layers: [7, 9, 19].map((frame, dab) => layer(dabs[dab], at(frame, { scale: 1 }))),
  scripts: { 24: stop },
});

/** Her face in the tubs: with chocolate on it until she has been under the shower, then wet. */
export const bathingface = clip({
  frames: 2,
  labels: { wet: 1 },
  layers: [
    layer("chocolatesplashed", { still: 24 }, gone(1)),
    layer("Babyface1copy9", { still: 0 }, at(1, { still: "wet" })),
  ],
  scripts: { 0: stop },
});

/** The same while she splashes about. */
export const splashedface = clip({ layers: [layer("chocolatesplashed"), layer("Babyface1copy9", { still: 0 })] });

/** And under the shower: the chocolate runs down and is gone. */
export const rinsedface = clip({
  frames: 60,
  layers: [
    layer("chocolatesplashed", { still: 24 }, at(14, {}), to(46, { y: 14, alpha: 0 }), gone(47)),
    layer("Babyface1copy9", { still: 0 }, at(36, { still: "wet" })),
  ],
  scripts: { 59: stop },
});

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
