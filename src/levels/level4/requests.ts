import { clip, type Look, layer, mask } from "../../kit/definition.ts";
import { centred } from "../../library/held.ts";
import { robedHeroine } from "../../rigs/heroine.ts";
import { miniature } from "../../words/miniature.ts";
import { dressedHeroine } from "./dressed-heroine.ts";

const bandedHeroine = dressedHeroine.with({
  eyes: { still: 0 },
  mouth: { still: 1 },
  face: { still: "withband" },
  dress: { still: "withnecklase" },
});

/** Pemmi in her party dress down to its hem, for a bubble. */
export const pemmimskwithdress = clip({
  layers: miniature(bandedHeroine, { x: 1, y: -6, scale: 0.28 }, { mask: mask("M-40 -64H42V21.5H-40Z") }),
});

const calmInRobe = robedHeroine.with({ eyes: { still: 11 }, mouth: { shows: "Babymouth01", still: 1 } });

/** Pemmi in her robe down to its belt, for a bubble. */
export const pemmimskwithtowel = clip({
  layers: miniature(calmInRobe, { x: 0, y: 12, scale: 0.28 }, { mask: mask("M-42 -44H42V41H-42Z") }),
});

/** One thing, as large as a bubble holds it. */
const thing = (shows: string, look: Look) => clip({ layers: [layer(shows, look)] });

/** The skipping rope with both handles. */
export const Symbol13 = thing("skip", { still: 1, scale: 0.68 });

/** The doll in her dress and cap. */
export const Symbol39 = clip({
  layers: [
    layer("Dcap", { y: -26, scale: 0.16 }),
    layer("Ddress", { x: 2, y: 11, scale: 0.16 }),
    layer("Symbol36", { scale: 0.95 }),
  ],
});

/** Pemmi's party dress. */
export const Symbol40 = centred("bdgt", 0.59);

/** The telephone. */
export const Symbol42 = thing("MO1copy3grr", { scale: 1.15 });

/** A pair of earrings. */
export const Symbol63 = clip({
  layers: [layer("earringsAXZ", { x: -21, scale: 0.25 }), layer("earringsAXZ", { x: 21, scale: 0.25, skew: [0, 180] })],
});

/** The chest of drawers. */
export const Symbol67 = thing("tbaleback", { still: 0, scale: 0.62 });

/** A pair of socks, one behind the other. */
export const Symbol68 = clip({
  layers: [
    layer("_339", { x: 6, y: 11, scale: 0.46, turn: -8, pivot: [98, 37] }),
    layer("_339", { x: -6, y: -13, scale: 0.46, turn: -8, pivot: [98, 37] }),
  ],
});

/** A pair of party shoes. */
export const Symbol69copyerw = clip({
  layers: [
    layer("shoes1copyawe", { x: 22, y: 10, scale: 1.75 }),
    layer("shoescopyaqwe", { x: -22, y: -9, scale: 1.75 }),
  ],
});

// What her mother wants
/** The hair dryer. */
export const wantedDryer = centred("_404", 0.62);

/** The comb, lying. */
export const wantedComb = centred("_408", 0.6, { turn: 35 });

const rose = (x: number, y: number) => layer("FDFDDDV", { x, y });
const leaf = (x: number, y: number, turn: number) => layer("_3_1", { x, y, turn, scale: 0.55, pivot: [17, 11.5] });

/** The hair band with its roses. */
export const wantedBand = clip({
  layers: [
    rose(-42, 17),
    rose(-26, -9),
    rose(0, -19),
    rose(26, -9),
    rose(42, 17),
    leaf(-37, 3, -52),
    leaf(-14, -17, -18),
    leaf(14, -17, 18),
    leaf(37, 3, 52),
    layer("_4_1", { y: 2, scale: [0.52, 0.86], pivot: [92, 32] }),
  ],
});
