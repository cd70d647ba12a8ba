import { type ClipDefinition, type Layer, layer } from "../../../kit/definition.ts";
import { dragTwin, prop, softShadow, tapArea } from "../../../words/props.ts";

/** Stands or lies in its place until it is taken; then nothing is left of it. */
const taken = (area: Layer, ...shows: readonly Layer[]): ClipDefinition =>
  prop({ front: [area], frames: [{ shows }, {}] });

/** The bottles stand close together on their shelf: each answers as far as half way to its neighbours. */
const bottle = (shows: string, left: number, right: number) =>
  taken(tapArea(left, -32, right, 34), layer(shows), softShadow(0, 30, [0.22, 0.14]));

export const Mc_shampoo = bottle("shampoo", -24.4, 24.5);
export const Mc_bodywash = bottle("Bodywash", -33, 16.5);
export const Mc_facewash = bottle("facewash", -17.5, 31.5);
export const Mc_shampoo_p = dragTwin(layer("shampoo"));
export const Mc_bodywash_p = dragTwin(layer("Bodywash"));
export const Mc_facewash_p = dragTwin(layer("facewash"));

/** The loofah on its hook. */
export const FDFDFDFSBMMM = taken(tapArea(-30, -42, 58, 40), layer("loofah"), softShadow(4, 5, [0.37, 1.3]));
export const FDFDFDFSBMMM_p = dragTwin(layer("loofah"));

/** The towel hangs over the edge of the cabinet. */
export const towel = taken(tapArea(-44, -24, 42, 108), layer("_317", { x: -44, y: -16, scale: 0.4 }));
export const towelmo = dragTwin(layer("_338", { x: -37, y: -51, scale: 0.47 }));

export const wipe = taken(tapArea(-28, -40, 44, 24), layer("wipec"), softShadow(0, 16, [0.36, 0.3]));
export const wipec_p = dragTwin(layer("wipec"));

const robe = layer("_254", { x: -37.5, y: -52.5, scale: 0.5 });

/** The bathrobe, in the room and as it is carried. */
export const dresst = taken(tapArea(-32, -50, 32, 46), robe);
export const dresst_p = dragTwin(robe);
