import { at, gone, type Look } from "../../../../kit/definition.ts";
import { page } from "../../../../page/record.ts";
import { tubHeroine } from "../../../../rigs/heroine/figures.ts";
import { leftHolds, rightHolds } from "../../../../rigs/heroine/holding.ts";
import { tilted } from "../../../../rigs/heroine/moves.ts";
import { type Point, turnedPoint } from "../../../../words/look.ts";
import { pemmiWaits } from "../../../../words/moods.ts";
import { putBack, turnTo } from "../../../../words/props.ts";
import { heard, repeatLoop, together } from "../../../../words/scripts.ts";
import { through } from "../../../../words/sway.ts";

const cup = { x: -6, y: 88, scale: 1.7 };
const holdsCup = leftHolds([-40, 98], { hand: 10 });

/** The spoon's bowl is on a point; her fingers are at the other end. */
function spooning(bowl: Point, turn: number, elbow: Point, hand = 0) {
  const on = (along: number) => turnedPoint([bowl[0] + along, bowl[1]], bowl, turn);
  const [x, y] = on(14);
  const spoon = { x, y, turn };
  return { ...rightHolds(on(34), { elbow, hand }), spoon, loaded: spoon };
}

const waiting = spooning([30, 58], -38, [80, 66]);
const above = spooning([14, 48], -46, [78, 60]);
const dipping = spooning([4, 62], -52, [76, 66]);
const rising = spooning([4, 32], -16, [79, 58]);
const eating = spooning([0, 3], 18, [78, 56]);

const spoon: Look = { ...waiting.spoon, scale: [2, 2.043] };
const spoonfuls = tubHeroine
  .first("leftHand", { cup: ["dwindlingMousse", cup] }, "leftForearm")
  .first("rightHand", { spoon: ["spoon_02", spoon], loaded: ["spoon_02copy", waiting.loaded] }, "rightForearm");

const chews = [27, 37, 47, 57].flatMap((frame) => [at(frame, { still: 8 }), at(frame + 5, { still: 1 })]);

/** She eats her mousse, a spoonful a pass. After the third the cup is empty. */
export const BabyBatheat1 = spoonfuls.pose({
  frames: 70,
  parts: {
    ...holdsCup,
    ...waiting,
    // It is so good that she shuts her eyes.
    eyes: [
      { shows: "Pemmi4st4rtable" },
      at(24, { shows: "Eyefrontblink", still: 8 }),
      at(62, { shows: "Pemmi4st4rtable", plays: true }),
    ],
    face: "bathingface",
    mouth: [{ shows: "Babymouth01", still: 1 }, at(8, { still: 9 }), at(15, { still: 1 }), ...chews],
    spoon: [{}, gone(8), at(15, {})],
    loaded: [{}, gone(0), at(8, {}), gone(15)],
    leftHand: { shows: "c_finger", ...holdsCup.leftHand, still: 11 },
    rightHand: { shows: "c_finger", ...waiting.rightHand, still: 4 },
    rightForearm: { shows: "hand", ...waiting.rightForearm, still: 1 },
    water: { plays: true },
  },
  sway: [
    ...through(
      [4, above],
      [7, dipping],
      [8, dipping],
      [11, rising],
      [14, eating],
      [15, eating],
      [18, rising],
      [21, waiting],
    ),
    { there: 14, back: 21, moves: tilted(4) },
    { from: 27, there: 35, back: 43, ease: 0.5, moves: tilted(-5) },
    { from: 43, there: 51, back: 59, ease: 0.5, moves: tilted(5) },
  ],
  scripts: together(
    {
      ...heard("eatSND", "EatSound", 22, 69, -1),
    },
    repeatLoop({
      count: "eatCount",
      test: 69,
      times: 3,
      then: () => {
        const { mousee, mhint } = page.currentStep;
        putBack(mousee, 2);
        turnTo(mhint, 625, 105);
        page.showMHint("h_handshower");
        pemmiWaits("normal");
      },
    }),
  ),
});
