import { seatedHeroine } from "../../../../rigs/heroine/figures.ts";
import { bobbing, breathing, heaving, laughing, sobbingMouth } from "../../../../rigs/heroine/moves.ts";
import { canBeWet, crying } from "../../../../rigs/heroine/seated-poses.ts";
import { bathingHeroine, faceCanBeWet } from "../../../../rigs/heroine/standing-poses.ts";
import { figure } from "../../../../words/figure.ts";

const { eyes, mouth, face } = bathingHeroine.slots;
const calmly = { eyes: "Pemmi1Eyefrontblink", mouth: { shows: "Babymouth01", still: 1 } } as const;

/** Pemmi stands happily on the floor after her bath, water running down her face: the towel takes these drops away. */
export const BabynormalWD = figure({ eyes, mouth, drops: ["facedp", face[1]], face, body: ["Symbol117", {}] }).pose({
  frames: 25,
  parts: { ...calmly, mouth: { shows: "Babymouth01", still: 7 } },
  names: { drops: "face" },
  sway: { ...breathing, moves: { ...breathing.moves, drops: breathing.moves.face } },
});

/** Dry, she waits for her robe. */
export const Babynormaldry = bathingHeroine.pose({ frames: 25, parts: calmly, sway: breathing });

const weeping = { ...crying, parts: { ...crying.parts, eyes: "Pemmi2cryexpression" } };
const standing = seatedHeroine.with({ legs: { shows: "Pemmi_legs", x: 1, y: 148 } });

/** She cries, her arms in the air: wet, and dry. */
export const BabycryWD = standing.pose({
  ...weeping,
  ...canBeWet,
});
export const Babycrydry = standing.pose(weeping);

/** She laughs. */
export const BabylaughWD = bathingHeroine.pose({
  frames: 11,
  parts: { eyes: "Pemmi1Eyefrontblink", mouth: "Babymouth01copy32", face: "Babyface1copy" },
  sway: laughing,
});

const watching = {
  frames: 25,
  parts: { eyes: "Pemmi3st4happy", mouth: { shows: "Babymouth01", still: 7 } },
  sway: bobbing,
};

/** She watches: wet, and dry. */
export const BabyhappyWD = bathingHeroine.pose({ ...watching, ...faceCanBeWet });
export const Babyhappydry = bathingHeroine.pose(watching);

/** Dry and tense. */
export const Babywatchtensedry = bathingHeroine.pose({
  frames: 25,
  parts: { eyes: "Pemmi4st4tense", mouth: { shows: "Babymouth01", still: 0 } },
  sway: bobbing,
});

/** Dry and sobbing. */
export const Babysobbingdry = bathingHeroine.pose({
  frames: 19,
  parts: { eyes: "Pemmi5crysobing", mouth: { shows: "Babymouth01", scale: sobbingMouth, still: 0 } },
  sway: heaving,
});
