import { at, type ClipDefinition, clip, type Look, layer, shape } from "../../kit/definition.ts";

/** What the heroine's eye clips are put together from. Left and right are the viewer's. */
function pair(picture: string, right: Look, left: Look): ClipDefinition {
  return clip({ layers: [layer(picture, right), layer(picture, left)] });
}

const brow = [0.298, 0.309] as const;

/** Level brows. */
export const Symbol149 = pair(
  "_17",
  { x: 34.8, y: -2.8, scale: brow, skew: [0, 180] },
  { x: -34.8, y: -2.7, scale: brow },
);
/** Level brows, the right one tilted a little. */
export const Symbol156 = pair(
  "_17",
  { x: 34.4, y: -3.1, scale: [0.297, 0.309], skew: [-2, 178] },
  { x: -34.6, y: -2.9, scale: brow, turn: 0.5 },
);
/** Tense brows: turned over, their inner ends up. */
export const Symbol151 = pair(
  "_17",
  { x: 33.5, y: 6.1, scale: brow, turn: -159.8 },
  { x: -33.3, y: 5.6, scale: brow, skew: [157.8, -22.2] },
);
/** Tilted brows. */
export const Symbol99 = pair(
  "_17",
  { x: 34.8, y: -2.7, scale: brow, skew: [1.5, -178.5] },
  { x: -34.3, y: -3.5, scale: brow, turn: 4.7 },
);
/** Level brows, a little larger. */
export const Symbol91 = pair(
  "_17",
  { x: 34.8, y: -2.6, scale: [0.3, 0.312], skew: [0, 180] },
  { x: -34.8, y: -3, scale: [0.3, 0.312] },
);

/** The lower lash lines. */
export const Symbol155 = pair(
  "_21",
  { x: 34.4, y: -2.6, scale: [0.226, 0.231], skew: [-1.9, 178.1] },
  { x: -34.3, y: -2.6, scale: [0.226, 0.231], turn: 1.9 },
);
export const Symbol143 = pair(
  "_21",
  { x: 15.5, y: -2.6, scale: [0.226, 0.223], turn: 1.7 },
  { x: -34.2, y: -2.4, scale: [0.226, 0.223], turn: 1.7 },
);

/** The irises. */
export const Symbol154 = pair(
  "_52",
  { x: 15.1, y: -9.5, scale: 0.434 },
  { x: -15, y: -9.5, scale: 0.434, skew: [0, 180] },
);
/** The irises with their lash lines. */
export const Symbol135 = clip({
  layers: [
    layer("_21", { x: 15.5, y: 6.2, scale: [0.226, 0.223], turn: 1.7 }),
    layer("_21", { x: -34.2, y: 6.4, scale: [0.226, 0.223], turn: 1.7 }),
    layer("_52", { x: 15.5, y: -11.4, scale: 0.428 }),
    layer("_52", { x: -15, y: -11.2, scale: 0.428, skew: [0, 180] }),
  ],
});

/** One lid: open, half closed, closed, and squeezed shut with tears springing from it. */
export const Eyelid = clip({
  frames: 4,
  layers: [
    layer("eyedrops", at(3, { x: -15.6, y: 17.8, scale: 0.774, skew: [20.3, -159.7] })),
    layer("_34", at(3, { x: -15.5, y: -14.3, scale: [0.376, 0.371] })),
    layer(
      "_116",
      { x: -26.4, y: -22.1, scale: [0.345, 0.355] },
      at(1, { shows: "_19", x: -25.8, y: -15, scale: 0.533 }),
      at(2, { shows: "_20", x: -22.9, y: -15.2, scale: 0.535 }),
      at(3, { shows: "_36", x: -19.9, y: -25.6, scale: [0.302, 0.333] }),
    ),
  ],
});

/** Tears spurt from a crying eye. */
export const eyedrops = clip({
  frames: 4,
  layers: [
    layer(
      "_35",
      { x: -12.1, y: -26.4, scale: [0.372, 0.375] },
      at(1, { x: 24.4, y: -18, turn: 24 }),
      at(2, { x: 25, y: -21.1, turn: 19.5 }),
      at(3, { x: 38.3, y: -18.5, turn: 24, scale: [0.502, 0.506] }),
    ),
    layer(
      "_35",
      at(1, { x: -4, y: -26.7, scale: [0.372, 0.375], turn: 14.5 }),
      at(2, { x: -4, y: -27.5, turn: 10 }),
      at(3, { x: 0, y: -30.3, turn: 14.5, scale: [0.502, 0.506] }),
    ),
  ],
});

const skin = "#FFD6C2";

/** As she laughs her cheek pushes the lower lid up: the eye at the viewer's left. */
export const raisedLid = shape(
  { d: "M-45 18.8C-40 15.2 -34 14.4 -28.6 14.4C-23 14.4 -17.5 15.2 -12.5 18.6V23.5H-45Z", fill: skin },
  { d: "M-41.5 16.9C-37.5 14.8 -33 14.4 -28.6 14.4C-24 14.4 -19.5 14.8 -15.6 16.8", stroke: "#C98A6E", width: 1 },
);

/** And the same eye shut for joy. */
export const shutForJoy = shape(
  { d: "M-46 8C-46 -3 -39 -6 -28.8 -6C-19 -6 -13.5 -3 -13.5 8V23H-46Z", fill: skin },
  {
    d: `M-45.5 15.5C-42 5 -36 1.8 -29 1.8C-22 1.8 -16.5 5 -13 14.5C-17.5 9 -22.5 6.2 -29 6.2C-35.5 6.2 -40 8.5 -43.5 15.5
      C-44 16.5 -45.8 16.6 -45.5 15.5ZM-43.5 9.5C-46 9.4 -48.2 8 -49.2 5.6C-47 6.6 -44.5 6.6 -42 5.8Z
      M-40.5 5.5C-42.6 4.4 -44 2.2 -44 -.5C-42.3 1.2 -39.8 2.2 -37 2.4Z`,
    fill: "#5A2E18",
  },
);
