import { layer, shape } from "../../../kit/definition.ts";
import { dragTwin, letsTapsThrough, prop, takesTaps, tapArea } from "../../../words/props.ts";
import { stateClip } from "../../../words/states.ts";

const lying = [
  layer("skipingdanda", { x: 40.7, y: 25.5, scale: 0.945, turn: -160.6 }),
  layer("skipingdanda", { x: -56, y: -19.8, scale: 0.81, turn: 6.5 }),
  layer("_2", { x: -35, y: -46.6, scale: [0.562, 0.544] }),
];

/** The skipping rope on the floor: it lies there, may be taken, and is taken. */
export const skip = prop({
  front: [tapArea(-80, -46, 80, 46)],
  frames: [{ shows: lying, taps: false }, { shows: lying }, {}],
});

export const skip_p = dragTwin(...lying);

/** The chest's dark inside, where the drawer was. */
const hollow = layer(shape({ d: "M-69 -14H69V27H-69Z", fill: "#b56582" }));
const lower = layer("_343", { x: -75.2, y: 22.4, scale: [0.512, 0.516] });
const upper = layer("_342", { x: -73.6, y: -50.8, scale: 0.606 });

/** The chest of drawers. Its open drawer holds her socks. */
export const tbaleback = stateClip({
  states: [
    { shows: [upper, lower, layer("_340", { x: -72.3, y: -10.9, scale: [0.48, 0.513] })], enter: takesTaps },
    {
      shows: [
        layer("_340", { x: -109.4, y: 11.1, scale: 0.513 }),
        layer("socks21", { name: "socks", x: -14, y: 1, turn: 7 }),
        layer("_341", { x: -104.3, y: -8.1, scale: [0.516, 0.505] }),
        upper,
        lower,
        hollow,
      ],
      enter: letsTapsThrough,
    },
  ],
});

/** A pair of socks. */
export const socks21 = stateClip({
  states: [
    {
      shows: [
        layer("_339", { x: -37.3, y: -16.5, scale: 0.438, skew: [1, 0] }),
        layer("_339", { x: -48.5, y: -16.5, scale: 0.445, skew: [-1, -1] }),
      ],
      enter: takesTaps,
    },
    { enter: takesTaps },
  ],
});
