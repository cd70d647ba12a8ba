import { at, clip, type Layer, type LayerOptions, type Look, layer, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { stopSound } from "../../../page/sound.ts";
import { moved, type Point, turnedAbout } from "../../../words/look.ts";
import { stateClip } from "../../../words/states.ts";

/** The post in front and the bar along the floor. */
export const cribstndf = clip({
  layers: [
    layer("_151", { x: -6, y: 61, scale: 0.68, pivot: [175, 20] }),
    layer("_150", { x: -101, y: -35, scale: 0.6, pivot: [22.5, 170] }),
  ],
});

/** A button of the crib's switch, with a glow that comes and goes. */
export const On = clip({
  frames: 9,
  layers: [layer("Symbol7", { alpha: 0 }, to(4, { alpha: 1 }), to(8, { alpha: 0 })), layer("onblink")],
});
export const off = clip({
  frames: 10,
  layers: [
    layer("offblink"),
    layer("Symbol6", { alpha: 0 }, to(5, { alpha: 1, scale: 0.9 }), to(9, { alpha: 0, scale: 1 })),
  ],
});

interface Crib {
  /** The toy ring, still or turning, and who lies in the crib. */
  ring?: string;
  brother?: { shows: string; name?: string };
  /** How the bed moves in its stand. */
  moves?: (layer: Layer) => Layer;
}

/** The crib front to back. Only its bed rocks: panels, knobs and the brother. */
function crib({ ring = "Playingring1copy", brother, moves = (layer) => layer }: Crib = {}): Layer[] {
  const bed = (shows: string, look: Look & LayerOptions = {}) => moves(layer(shows, look));
  return [
    layer("off", { x: -101, y: -71, still: 0 }),
    layer("On", { x: -101, y: -86, still: 0 }),
    layer("criblight", { x: -101, y: -104 }),
    layer("Symbol", { x: -101, y: -131 }),
    layer("cribstndf"),
    layer(ring, { x: -3, y: -104 }),
    layer("ro"),
    bed("spot2", { x: 77, y: -5, skew: [0, 180] }),
    bed("spot1", { x: -84, y: -5 }),
    bed("cribfront"),
    ...(brother ? [bed(brother.shows, { x: -7, y: 4, scale: 0.7, name: brother.name })] : []),
    bed("cribback"),
    layer("cribstndb"),
  ];
}

/** Kobbi lies awake under the still ring. */
export const Cribwithkobbi = clip({ layers: crib({ brother: { shows: "bro_side_babynormalnewnappy" } }) });

const axis: Point = [-4, -60];
const lean = 3.5;

/** Leans one way and the other about the axis on which the bed hangs. */
function rocks(part: Layer): Layer {
  const [{ look = {} }] = part.keys;
  const leaning = (turn: number) => moved(look, turnedAbout(axis, look, { turn }));
  return {
    ...part,
    keys: [at(0, { ...look, ...leaning(-lean) }), to(13, leaning(lean)), to(25, leaning(-lean))],
  };
}

/** The crib rocks, the ring turns to its tune, and Kobbi is calm. */
export const Cribwithkobbiswing = clip({
  frames: 26,
  layers: crib({ ring: "Playingring1", brother: { shows: "crib_02step4", name: "crib" }, moves: rocks }),
});

/** Empty. */
export const Symbol141 = clip({ layers: crib() });

/** Kobbi's crib. Its music plays only while it rocks, and he stops crying then. */
export const Mc_Crib = stateClip({
  states: [
    { label: "normal", shows: "Cribwithkobbi", enter: () => stopSound(page.toySND) },
    { label: "cry", shows: crib({ brother: { shows: "bro_side_babynewnappy" } }), enter: () => stopSound(page.toySND) },
    { shows: "Cribwithkobbi" },
    { label: "swing", shows: "Cribwithkobbiswing", enter: () => stopSound(page.KobbiCrySND) },
    { label: "blank", shows: "Symbol141", enter: () => stopSound(page.toySND) },
  ],
  front: [layer("Symbol", { x: 94, y: -131 })],
  behind: [layer("Bitmap51", { x: -3, y: 64, scale: 0.98, pivot: [125, 25] })],
});
