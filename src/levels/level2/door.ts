import { at, clip, gone, layer, shape } from "../../kit/definition.ts";
import { stateClip } from "../../words/states.ts";

const mark = (d: string) => shape({ d, stroke: "#ff8a3d", width: 5 }, { d, stroke: "#ffd98a", width: 2 });
const near = mark("M-19 -8A12 12 0 0 0 -19 10M19 -8A12 12 0 0 1 19 10M-8 -19A12 12 0 0 1 8 -19");
const far = mark("M-29 -13A19 19 0 0 0 -29 15M29 -13A19 19 0 0 1 29 15M-13 -30A19 19 0 0 1 13 -30");

/** Somebody knocks: arcs spring from the door, and after a while again. */
export const knock = clip({
  frames: 45,
  layers: [layer(far, at(4, {}), gone(8), at(12, {}), gone(16)), layer(near, {}, gone(29))],
});

/** The door of the massage room: shut, open, and shut with somebody outside. */
export const Door = stateClip({
  states: [
    { shows: "Symbol145" },
    { shows: "Symbol146" },
    { shows: [layer("knock", { x: 0, y: -10 }), layer("Symbol145")] },
  ],
});
