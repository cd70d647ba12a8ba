import type { Look } from "../../../kit/definition.ts";
import { seatedHeroine } from "../../../rigs/heroine/figures.ts";
import { bobbing, breathing, heaving, sobbingMouth } from "../../../rigs/heroine/moves.ts";
import { figure } from "../../../words/figure.ts";

/** Pemmi's mother has poured oil on her hair: it glistens on her crown. */
const oil: Look = { x: 2, y: -136, scale: [9, 6.5], skew: [0, 180] };
const { rightArm, leftArm, torso, face, ...others } = seatedHeroine.slots;
const oiledHeroine = figure({
  oil: ["oilpatch", oil],
  ...others,
  face: ["Babyface1copy", face[1]],
  torso: ["c_body", torso[1]],
  rightArm,
  leftArm,
});

/** With oil on her hair she waits for her head massage. */
export const bodyBabynormalOiL = oiledHeroine.pose({
  frames: 25,
  sway: { ...breathing, moves: { ...breathing.moves, oil: { turn: 2.7, right: 8 } } },
});

/** The same, tense. */
export const bodyBabytenseoil = oiledHeroine.pose({
  frames: 25,
  parts: { eyes: "Babyst4tense", mouth: "Babymouth01copy3000" },
  sway: { ...bobbing, moves: { ...bobbing.moves, oil: { up: 1.2 } } },
});

/** The same, sobbing. */
export const bodyBabysobbingsitoil = oiledHeroine.pose({
  frames: 19,
  parts: { eyes: "Babycrysobing", mouth: { shows: "Babymouth01copy3000", scale: sobbingMouth } },
  sway: { ...heaving, moves: { ...heaving.moves, oil: { up: 4.8, right: -2.1 } } },
});
