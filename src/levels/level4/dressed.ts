import { type Layer, type Look, layer } from "../../kit/definition.ts";
import { mirrored } from "../../words/look.ts";
import { prop, tapArea } from "../../words/props.ts";
import { stateClip } from "../../words/states.ts";

/** Her necklace: worn, or waiting to be put on. */
export const Symbol89copyerer = prop({
  front: [tapArea(-24, -18, 24, 20)],
  frames: [{ shows: [layer("_366", { x: -21, y: -16, scale: 0.336 })] }, {}],
});

const dress = layer("_365", { x: -80.1, y: -41.1, scale: [1.408, 2.1] });
const withNecklace = [layer("Symbol89copyerer", { x: 0.1, y: -27.7, scale: 1.01 }), dress];

/** Her party dress, always with the necklace. */
export const swimdress01copy3 = stateClip({
  states: [{ shows: withNecklace }, { label: "withnecklase", shows: withNecklace }],
});

const earring: Look = { x: -91.1, y: 65.7, scale: 0.098 };
const earrings = [layer("earringsAXZ", earring), layer("earringsAXZ", mirrored({ ...earring, x: 91.1 }))];
const head = layer("Bitmap1copy8", { x: -97.6, y: -91.2, scale: [0.713, 0.704] });

const rose = (x: number, y: number) => layer("FDFDDDV", { x, y });
const leaf = (x: number, y: number, turn: number) => layer("_382", { x, y, turn, scale: 0.53, pivot: [17, 11.5] });

/** Five roses with leaves between them on a ribbon. */
const band: readonly Layer[] = [
  rose(-72.5, -41.9),
  rose(-41.4, -69.9),
  rose(0, -81.3),
  rose(41.4, -69.9),
  rose(72.5, -41.9),
  leaf(-58, -58.5, -42),
  leaf(-20.7, -78.2, -14),
  leaf(20.7, -78.2, 14),
  leaf(58, -58.5, 42),
  layer("_4_1", { x: -82.4, y: -86.2, scale: [0.9, 1.06] }),
];

/** Her face with what she has put on. */
export const Babyface1copy8 = stateClip({
  states: [
    { shows: [head] },
    { label: "withearring", shows: [...earrings, head] },
    { label: "withband", shows: [...band, ...earrings, head] },
    { label: "withcrown", shows: [layer("_360", { x: -50, y: -100.1, scale: 0.72 }), ...earrings, head] },
  ],
});
