import { at, clip, copyOf, gone, layer, shape, to } from "../kit/definition.ts";
import { answersAsOne } from "../words/props.ts";

/** The five buttons, at the same places on every screen and in every level. The briefing has its own pictures of them. */
const topBarOf = (social: string, video: string, fullScreen: string, logo: string, more: string) => [
  layer(video, { name: "BtnYouTube", x: 114.7, y: 35.1, pivot: [0.1, 0.1] }),
  layer(fullScreen, { name: "fullScreenBtn", x: 190.3, y: 35 }),
  layer(logo, { name: "BtnQVG", button: true, x: 650.1, y: 35.1, scale: 0.9, pivot: [0.1, 0.1] }),
  layer(social, { name: "BtnFacebook", x: 38.8, y: 35 }),
  layer(more, { name: "moreBtn", x: 48.8, y: 433.8, scale: [0.741, 0.733] }),
];

export const topBar = topBarOf("Symbol30copy5", "Symbol9copy6", "Symbol19copy6", "Symbol1copy4", "moreGamescopy3");
export const briefingTopBar = topBarOf("Symbol30copy", "Symbol9copy", "Symbol19copy", "Symbol1copy", "moreGamescopy");

const iconButton = (picture: string, x: number, y: number, scale: number) =>
  clip({ layers: [layer(picture, { x, y, scale })], scripts: { 0: answersAsOne } });

export const Symbol30copy5 = iconButton("fb", -30.5, -29.7, 0.401);
export const Symbol30copy = iconButton("fbpngcopy", -30.5, -29.7, 0.401);
export const Symbol9copy6 = iconButton("utube", -31.1, -30.3, 0.41);
export const Symbol9copy = iconButton("utubepngcopy", -31.1, -30.3, 0.41);
export const moreGamescopy3 = iconButton("FlowerLogo", -65.5, -73.4, 0.462);
export const moreGamescopy = iconButton("FlowerLogopngcopy", -65.5, -73.4, 0.462);

const fullScreenButton = (enter: string, leave: string) =>
  clip({
    layers: [
      layer(leave, { name: "fullScreen2", x: -0.5, y: 0.3 }),
      layer(enter, { name: "fullScreen1", x: 0.1, y: 0.2 }),
    ],
    scripts: { 0: answersAsOne },
  });

export const Symbol19copy6 = fullScreenButton("MC_FullScreen1", "MC_FullScreen2");
export const Symbol19copy = fullScreenButton("MC_FullScreen1copy", "MC_FullScreen2copy");

/** The family-games strip: as it is, brighter with a sparkle under the pointer, pressed, and the area that answers. */
const logo = (calm: string, bright: string, sparkle: string) =>
  clip({
    frames: 4,
    layers: [
      layer(sparkle, at(1, { x: -56.3, y: -2, pivot: [-12, 5.9] }), gone(2)),
      layer(
        calm,
        { x: -161.5, y: -36.5 },
        at(1, { shows: bright, x: -162, y: -37 }),
        at(2, { shows: calm, x: -161.5, y: -36.5 }),
      ),
    ],
  });

export const Symbol1copy4 = logo("lim1", "lim2", "Mc_logoTotal_Linkcopy3");
export const Symbol1copy = logo("lim1pngcopy", "lim2pngcopy", "Mc_logoTotal_Linkcopy");

/** The sparkle runs along the strip and back. */
const sweep = (sparkle: string) =>
  clip({
    frames: 57,
    layers: [
      layer(
        sparkle,
        { x: -127, y: -3.4, scale: 0.618, turn: 11.2 },
        to(26, { x: 173.8, y: -9.4 }),
        to(56, { x: -127, y: -3.4 }),
      ),
    ],
  });

export const Mc_logoTotal_Linkcopy3 = sweep("mcParticleInternal_linknwcopy3");
export const Mc_logoTotal_Linkcopy = sweep("mcParticleInternal_linknwcopy");

const glint = shape({ d: "M0-7Q1-1 7 0Q1 1 0 7Q-1 1-7 0Q-1-1 0-7Z", fill: "#fff8c8" });

/** Eight glints fly apart. */
export const mcParticleInternal_linknwcopy3 = clip({
  frames: 14,
  layers: [0, 45, 90, 135, 180, 225, 270, 315].map((direction, index) => {
    const angle = (direction * Math.PI) / 180;
    const reach = index % 2 ? 22 : 34;
    const start = { x: 4 * Math.cos(angle), y: 4 * Math.sin(angle), scale: index % 2 ? 0.5 : 0.8 };
    return layer(glint, start, to(13, { x: reach * Math.cos(angle), y: reach * Math.sin(angle) }));
  }),
});
export const mcParticleInternal_linknwcopy = copyOf("mcParticleInternal_linknwcopy3");
