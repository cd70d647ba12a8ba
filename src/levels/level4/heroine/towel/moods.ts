import { layer } from "../../../../kit/definition.ts";
import { bobbing, laughing } from "../../../../rigs/heroine/moves.ts";
import { crying } from "../../../../rigs/heroine/seated-poses.ts";
import { dragTwin } from "../../../../words/props.ts";
import { fists, hooded } from "./figures.ts";

const merry = { shows: "Babymouth01", still: 7 };

/** In her towel she laughs. */
export const Babylaughtowel = hooded.pose({
  frames: 11,
  parts: { mouth: merry },
  sway: { ...laughing, moves: { ...laughing.moves, hood: laughing.moves.face } },
});

/** She watches what goes on, and smiles. */
export const Babyhappytowel = hooded.pose({
  frames: 25,
  parts: { eyes: "Pemmi3st4happy", mouth: merry },
  sway: { ...bobbing, moves: { ...bobbing.moves, hood: bobbing.moves.face } },
});

const [nodding, ...flailing] = crying.sway;

/** She cries and shakes her fists. */
export const Babycrytowel = hooded.pose({
  frames: crying.frames,
  parts: {
    eyes: "Pemmi2cryexpression",
    mouth: { shows: "Babymouth01", still: 4 },
    ...fists({ elbow: [80, 44], wrist: [106, 8] }, { elbow: [-79, 42], wrist: [-106, 6] }),
  },
  sway: [{ ...nodding, moves: { ...nodding.moves, hood: nodding.moves.face } }, ...flailing],
});

/** So she is carried to her mother. */
export const calmInTowel = hooded.pose({});
export const Babynormaltowel_p = dragTwin(layer("calmInTowel"));
