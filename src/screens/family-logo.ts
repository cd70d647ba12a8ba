import {
  at,
  clip,
  type Gradient,
  gone,
  type Layer,
  type Look,
  layer,
  mask,
  type Outline,
  shape,
} from "../kit/definition.ts";
import { blur, shadow } from "../kit/effects.ts";
import { onlyOn } from "../words/drawings.ts";
import { mirrored } from "../words/look.ts";
import { circle } from "../words/outlines.ts";

/**
 * A badge with Pemmi's portrait, as a button: the emblem of the games about her. It is drawn in lines alone, so that
 * it can stand where her pictures are not loaded.
 */

const fade = (from: string, to: string, line: Gradient["line"] = [0, -60, 0, 60]): Gradient => ({
  line,
  stops: [
    [0, from],
    [1, to],
  ],
});
const drawn = (...outlines: Outline[]) => layer(shape(...outlines));
const gold = fade("#fde2a4", "#ffcc33");
const amber = "#e59a2b";
const skin = "#ffd6c2";

/** A cheek's glow. */
export const chickglow_pre_linklogocopy2 = clip({
  layers: [layer(shape({ d: circle(0, 0, 4), fill: "rgba(255,102,153,0.302)" }), { x: 1.7, y: -1 })],
});

/** A hairpin with a flower. */
export const hairpin0_pr_linklogocopy2 = clip({
  layers: [
    drawn(
      {
        d: "M-15 0C-15 -8 -4 -9 0 -5C4 -9 17 -8 17 0C17 9 4 9 0 5C-4 9 -15 8 -15 0Z",
        fill: fade("#ff7aa8", "#e3245a"),
      },
      { d: "M-11 -2C-8 -5 -5 -5 -3 -4", stroke: "#fff", width: 1.6 },
      { d: "M-12 4C-6 7 6 7 13 4", stroke: "#6aa8ff", width: 0.8 },
      { d: circle(-3.4, 0, 3) + circle(3.4, 0, 3) + circle(0, -3.4, 3) + circle(0, 3.4, 3), fill: "#9a6fe0" },
      { d: circle(0, 0, 2.2), fill: "#ffe27a" },
    ),
  ],
});

/** A lock at the side of her head, with a ribbon. */
export const hairlogocopy2 = clip({
  layers: [
    drawn(
      { d: "M-44 4C-30 -20 14 -26 46 -6C30 -4 34 4 40 10C22 4 20 14 24 20C-4 16 -30 24 -44 4Z", fill: gold },
      { d: "M-34 4C-14 -8 10 -12 32 -7M-30 9C-12 4 6 4 22 10", stroke: amber, width: 2 },
      { d: "M-46 -2C-40 -10 -32 -10 -30 -2C-30 8 -38 14 -45 8Z", fill: fade("#ff7ad1", "#d81f8f") },
    ),
  ],
});

const hair =
  "M-112 34C-128 -30 -108 -112 0 -114C108 -112 128 -30 112 34C104 6 96 -14 84 -30C44 -18 18 -40 6 -62C-10 -34 -50 -20 -84 -28C-96 -12 -104 8 -112 34Z";

/** Her head without eyes and mouth. */
const head: readonly Layer[] = [
  layer("hairpin0_pr_linklogocopy2", { x: 73.9, y: -60.2, scale: [0.975, 0.983], skew: [51.4, 48.8] }),
  layer("hairpin0_pr_linklogocopy2", { x: -76.6, y: -60.2, scale: [0.975, 0.983], skew: [-51.4, 131.2] }),
  drawn(
    { d: hair, fill: gold },
    {
      d: "M-2 -106C-40 -92 -70 -66 -84 -36M8 -104C40 -92 72 -66 86 -38M2 -104C-6 -90 -2 -74 6 -62",
      stroke: amber,
      width: 3,
    },
  ),
  layer("hairlogocopy2", { x: 90.2, y: -68.1, scale: [0.964, 1.033], skew: [68.2, 65.2], pivot: [-0.1, -0.3] }),
  layer("hairlogocopy2", { x: -91.8, y: -69, scale: [0.964, 1.033], skew: [-68.2, 114.8], pivot: [-0.1, -0.3] }),
  drawn({
    d: "M-40 106C-14 113 14 113 40 106M-108 30C-114 36 -112 48 -106 52M108 30C114 36 112 48 106 52",
    stroke: "#e79a80",
    width: 1.6,
  }),
  layer("chickglow_pre_linklogocopy2", { x: 46.4, y: 69.3, scale: 2.203, effects: [blur(15)] }),
  layer("chickglow_pre_linklogocopy2", { x: -56.7, y: 68.8, scale: 2.286, effects: [blur(15)] }),
  drawn(
    { d: circle(-106, 40, 14, 18) + circle(106, 40, 14, 18), fill: skin },
    {
      d: "M-108 10C-108 -100 108 -100 108 10C108 78 52 111 0 111C-52 111 -108 78 -108 10Z",
      fill: fade("#fde7da", "#ffcdb8"),
    },
    { d: "M-5 48C-2 52 3 52 6 48", stroke: "#e79a80", width: 3 },
  ),
];

export const Mc_Pemmiface_pr_linklogocopy2 = clip({ frames: 8, layers: head.map((child) => onlyOn(child, 6, 8)) });

/** An open eyelid: skin, crease and lashes over the eye. */
export const Eyelid_pr_linklogocopy2 = clip({
  frames: 4,
  layers: [
    drawn(
      { d: "M-24 -2C-18 -20 16 -22 23 -2C12 -13 -12 -13 -24 -2Z", fill: skin },
      { d: "M-20 -12C-10 -21 10 -21 19 -12", stroke: "#e79a80", width: 1.4 },
      { d: "M-25 0C-13 -14 11 -15 23 -1M-25 0L-30 -5M-20 -6L-25 -12", stroke: "#5a2e18", width: 4.4 },
    ),
  ].map((child) => onlyOn(child, 0, 4)),
});

const lid: Look = { x: -30.6, y: 4.5, scale: 0.678, skew: [0.8, 0.2] };
const eye = (x: number): Outline[] => [
  { d: circle(x, 7, 13.4, 12.6), fill: fade("#dfe9f2", "#ffffff", [0, -6, 0, 4]), stroke: "#e0b8a8", width: 0.6 },
  {
    d: circle(x + 1, 7.5, 9.6),
    fill: {
      circle: [x + 1, 9, 10],
      stops: [
        [0, "#da9161"],
        [1, "#7a431f"],
      ],
    },
  },
  { d: circle(x + 1, 7.5, 5.4), fill: "#2a1208" },
  { d: circle(x - 2.4, 3.6, 3), fill: "rgba(255,255,255,0.8)" },
  { d: circle(x + 4.4, 11.4, 1.7), fill: "rgba(255,255,255,0.6)" },
];

/** Her eyes, with brows and lids. */
export const Eyefrontblink_pr_linklogocopy2 = clip({
  layers: [
    drawn({
      d: "M-40 -17C-34 -23 -24 -24 -17 -20M33 -17C27 -23 17 -24 10 -20",
      stroke: "#d58b27",
      width: 3,
    }),
    layer("Eyelid_pr_linklogocopy2", { ...lid, still: 0 }),
    layer("Eyelid_pr_linklogocopy2", { ...lid, x: 24, skew: [-0.8, 179.8], still: 0 }),
    drawn(...eye(-27.4), ...eye(21.1)),
  ],
});

const cut = mask(circle(0, 0, 62), { x: -0.4, y: -42.4 });
const collar = shape(
  { d: "M0 0C8 -6 20 -6 28 2C22 10 10 12 0 0Z", fill: fade("#ff7aa8", "#e3245a", [0, -6, 0, 10]) },
  { d: "M4 0C10 -3 18 -3 23 2", stroke: "#ffd6c2", width: 1.4 },
);

/** Pemmi's head and shoulders. */
export const BabyPemmi_linklogocopy2 = clip({
  layers: [
    layer(collar, { x: 1, y: 4 }),
    layer(collar, mirrored({ x: -1, y: 4 })),
    layer("Eyefrontblink_pr_linklogocopy2", { x: 2.3, y: -27.7, scale: 0.495, still: 0 }),
    drawn(
      {
        d: "M-12 -12C-5 -10 7 -10 14 -12C13 -3 7 1 1 1C-5 1 -11 -3 -12 -12Z",
        fill: "#7e1f35",
        stroke: "#e0627c",
        width: 1.2,
      },
      { d: "M-10 -11.5C-4 -10 6 -10 12 -11.5C11 -8 9 -7.5 1 -7.5C-7 -7.5 -9 -8 -10 -11.5Z", fill: "#fff" },
      { d: "M-5 -1.5C-3 -4.5 5 -4.5 7 -1.5C4 0.5 -2 0.5 -5 -1.5Z", fill: "#f58aa0" },
    ),
    layer("Mc_Pemmiface_pr_linklogocopy2", { x: 0.8, y: -36.4, scale: 0.345, still: 6 }),
    drawn(
      { d: "M-40 30C-38 8 -20 4 0 6C20 4 38 8 40 30Z", fill: fade("#ff6f9f", "#d9204f", [0, 4, 0, 30]) },
      { d: "M-10 -4H10V8C6 13 -6 13 -10 8Z", fill: skin },
    ),
  ].map((child) => ({ ...child, mask: cut })),
});

/** The ring round the portrait. */
export const Mc_ring_pr_linklogocopy2 = clip({
  layers: [
    drawn({
      d: circle(0, 0, 43.9) + circle(0, 0, 38.5),
      evenOdd: true,
      fill: fade("#ffffcc", "#ff9966", [-30, -30, 30, 30]),
    }),
  ],
});

/** A white arch over the badge's top. */
export const mc_sponsoredad_0125copy2 = clip({
  layers: [
    drawn({
      d: "M-33.7 35.9C-30 18 -16 12.6 0 12.6C16 12.6 30 18 34.1 35.9C24 25 12 21 0 21C-12 21 -24 25 -33.7 35.9Z",
      fill: "#fff",
    }),
  ],
});

/** The badge. */
export const BabyPemmicircle_linkcopy3 = clip({
  layers: [
    layer("mc_sponsoredad_0125copy2", {
      x: -0.3,
      y: -37.2,
      scale: 1.02,
      pivot: [0, 13.6],
      effects: [shadow("rgb(231,32,95)", 0, 0, 3)],
    }),
    layer("Mc_ring_pr_linklogocopy2", { effects: [shadow("rgb(102,0,0)", 0, 0, 4)] }),
    layer("BabyPemmi_linklogocopy2", {
      x: -0.1,
      y: 27.7,
      scale: 0.656,
      pivot: [-0.1, -0.1],
      effects: [shadow("rgb(102,0,51)", 0, 0, 3)],
    }),
    layer(
      shape({
        d: circle(0, 0, 43.9),
        fill: {
          circle: [1, -0.4, 43.9],
          stops: [
            [0, "#ffe7f3"],
            [1, "#ff6699"],
          ],
        },
      }),
      { x: -0.2 },
    ),
  ],
});

/** The badge at rest, under the pointer and pressed, and the area that answers. */
export const BabyPemmiGamescircle_linkcopy3 = clip({
  frames: 4,
  layers: [
    layer("BabyPemmicircle_linkcopy3", { effects: [shadow("#fff", 0, 0, 3)] }, at(2, { scale: 0.95 }), gone(3)),
    layer(shape({ d: circle(0, 0, 48), fill: "#000" }), at(3, { y: 0.3 })),
  ],
});

export const QVLogo_Lavendip = clip({
  layers: [layer("BabyPemmiGamescircle_linkcopy3", { name: "btnLogo", button: true, scale: 0.9 })],
});
