import { layer } from "../../../kit/definition.ts";
import { prop, takesTaps, tapArea } from "../../../words/props.ts";
import { stateClip } from "../../../words/states.ts";

const tap = [
  layer("Bitmap104", { x: -16, y: 10, scale: 0.4 }),
  layer("_272", { x: -14, y: -37, scale: 0.66 }),
  layer("Bitmap103", { x: 31, y: -27, scale: 0.5 }),
];

/** The tap over the bath chair, closed and running. */
export const mainshower = stateClip({
  front: [tapArea(-40, -56, 52, 30)],
  states: [
    { shows: tap, enter: takesTaps },
    { shows: [...tap, layer("waterflow_side", { y: 20, scale: [1.25, 1.5] })], enter: takesTaps },
  ],
});

const holder = layer("_246", { x: -6.5, y: -17, scale: 0.42 });

/** The hand shower on the wall. Taken, it leaves its holder. */
export const Handshawore = prop({
  front: [tapArea(-48, -60, 26, 48)],
  frames: [
    {
      shows: [
        layer("doorbellringing", { x: -7, y: -32, scale: 0.7, turn: 4 }),
        holder,
        layer("Bitmap98", { x: -18, y: -49.5, scale: 0.44 }),
      ],
    },
    { shows: [holder], taps: false },
  ],
});
