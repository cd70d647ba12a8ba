import { at, gone, layer, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { dressedHeroine } from "../../../rigs/heroine/dressed.ts";
import { tilted } from "../../../rigs/heroine/moves.ts";
import { motherLeftReach } from "../../../rigs/mother/arms.ts";
import { standingMother } from "../../../rigs/mother/figures.ts";
import { looksDown, nods } from "../../../rigs/mother/moves.ts";
import { type Point, turnedPoint } from "../../../words/look.ts";
import { pemmiWaits } from "../../../words/moods.ts";
import { through } from "../../../words/sway.ts";
import { pemmi } from "./pemmi.ts";

/** In her party dress she holds still, and has roses in her hair. */
export const Babyroseband = dressedHeroine.pose({
  frames: 19,
  parts: {
    mouth: { still: 1 },
    face: [{ still: "withearring" }, at(10, { still: "withband" })],
    dress: { still: "withnecklase" },
  },
  sway: { there: 10, back: 18, moves: tilted(-2.7) },
});

/** The hair band, and her hand over its near half. */
function holds([x, y]: Point, turn: number) {
  const arm = motherLeftReach({ wrist: turnedPoint([x - 33, y - 15], [x, y], turn) });
  const hand = { ...arm.leftHand, skew: [turn + 118, turn + 118] as const };
  return { arm: { ...arm, leftHand: hand }, band: { x, y, turn } };
}
const hanging = standingMother.places("leftArm", "leftForearm", "leftHand");
const brings = holds([54, 30], -24);
const puts = holds([78.5, 60], -2.7);

/** She puts the roses in Pemmi's hair. Now Pemmi wants what her rabbit has. */
export const Mom_roseband = standingMother.pose({
  frames: 19,
  parts: {
    ...looksDown,
    ...brings.arm,
    leftHand: [{ ...brings.arm.leftHand, shows: "mh2", still: 5 }, at(14, { still: 3 })],
    mouth: [{ shows: "mouthmcopy", still: 2 }, at(18, { still: 0 })],
  },
  before: {
    leftForearm: [layer("roseband", brings.band, to(9, puts.band), gone(10))],
    body: [...pemmi("Babyroseband", { follows: 0, once: true, x: 80.4, y: 125.7 })],
  },
  sway: [...through([9, puts.arm], [18, hanging]), ...through([9, nods({ turn: 4.5 })], [18, nods()])],
  scripts: {
    18: (clip) => {
      clip.stop();
      page.showHint("h_askcrownbunny");
      pemmiWaits("lookbunnycrown");
      page.currentStep.mom.gotoAndStop("lookpemmi");
    },
  },
});
