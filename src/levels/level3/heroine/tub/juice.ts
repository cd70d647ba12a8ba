import { at, gone, type Look } from "../../../../kit/definition.ts";
import { page } from "../../../../page/record.ts";
import { grip, rightHolds } from "../../../../rigs/heroine/holding.ts";
import { tilted } from "../../../../rigs/heroine/moves.ts";
import { putBack } from "../../../../words/props.ts";
import { heard, together } from "../../../../words/scripts.ts";
import { through } from "../../../../words/sway.ts";
import { listensTo } from "../listening.ts";
import { bathing } from "./figures.ts";

/** The glass in her hand: at her mouth, its straw ends between her lips. */
const held = (x: number, y: number, turn = 0) => ({
  ...rightHolds([x + 11, y + 12], { elbow: [76, 76], fingers: grip, hand: 0 }),
  glass: { x, y, skew: [turn, turn + 180] } satisfies Look,
});
const atMouth = held(18, 46);
const lowered = held(24, 66, 4);

const drinking = bathing.first(
  "rightHand",
  { glass: ["strawberyjuice_copy", { ...atMouth.glass, scale: 0.95 }] },
  "rightForearm",
);

/** When she begins and ends each sip, and how much of the juice is gone before and after. */
const sips = [
  [7, 15, 0, 8],
  [24, 32, 8, 15],
  [41, 49, 15, 22],
  [58, 66, 22, 32],
] as const;

/** She nods, and purses her lips round the straw. */
const nod = tilted(1.5, { up: -1 });
const sipping = { ...nod, mouth: { ...nod.mouth, scale: [0.5, 0.9] as const } };

/** She drinks her juice in four sips. Then her mother has something to tell. */
export const Babybathjuice = drinking.pose({
  frames: 80,
  parts: {
    ...lowered,
    face: { still: "wet" },
    torso: { still: "wet" },
    eyes: [
      { shows: "Pemmi1Eyefrontblink" },
      at(7, { shows: "Pemmi4st4rtable", still: 0 }),
      at(58, { still: 1 }),
      at(66, { follows: 0, once: true }),
      at(79, { shows: "Pemmi1Eyefrontblink", plays: true }),
    ],
    mouth: [{ shows: "Babymouth01", still: 7 }, at(7, { still: 1 })],
    glass: [
      { ...lowered.glass, still: 0 },
      ...sips.flatMap(([from, until, full, left]) => [at(from, { follows: full }), at(until, { still: left })]),
      gone(75),
    ],
    rightHand: [{ shows: "c_fingercopy2ghjghj", ...lowered.rightHand }, at(79, { shows: "c_fingercopyddd" })],
  },
  sway: [
    ...through([6, atMouth]),
    ...sips.flatMap(([from, until], sip) => [
      ...through([from, atMouth], [until, atMouth]),
      { from, there: from + 2, until, back: until + 2, moves: sipping },
      ...(sip < 3 ? through([until + 4, lowered], [until + 6, lowered]) : []),
    ]),
    ...through([74, held(36, 90, 8)], [79, bathing.places("rightHand", "rightForearm", "rightArm")]),
  ],
  scripts: together(heard("drinkSND", "DrinkSound", 7, 75, -1), {
    75: () => putBack(page.currentStep.juice, 2),
    79: (clip) => {
      clip.stop();
      listensTo("mom2", "bathtalk");
    },
  }),
});
