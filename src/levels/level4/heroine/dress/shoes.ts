import { at, gone, layer } from "../../../../kit/definition.ts";
import { shadow } from "../../../../kit/effects.ts";
import { page } from "../../../../page/record.ts";
import { playSound } from "../../../../page/sound.ts";
import { shodHeroine } from "../../../../rigs/heroine/dressed.ts";
import type { Step } from "../../../../rigs/heroine/legs.ts";
import { stands } from "../../../../rigs/heroine/stance.ts";
import { through } from "../../../../words/sway.ts";

const inSocks = shodHeroine.with({
  eyes: "Pemmi4st4rtable",
  mouth: { still: 7 },
  dress: { still: "withnecklase" },
});

/** She leans to one side, her arms out, while the foot there takes a step. */
function stepping(side: 1 | -1, lean = 0, step: Step = {}) {
  const arm = (out: 1 | -1) => ({
    elbow: [out * (63 + 2.5 * lean) + 1.8 * side * lean, 72 - lean] as const,
    wrist: [out * (56 + 8 * lean), 116 - 4 * lean] as const,
  });
  return stands({
    hip: [side * lean, lean / 4],
    lean: (side * lean) / 2,
    nod: side * lean,
    left: arm(-1),
    right: arm(1),
    leftLeg: side < 0 ? step : {},
    rightLeg: side > 0 ? step : {},
  });
}

/** She lifts a foot, puts it into its shoe, and stands on it again. */
const putsOn = (side: 1 | -1, from: number) =>
  through(
    [from, stepping(side)],
    [from + 4, stepping(side, 5, { knee: [side * 12, -14], ankle: [side * 16, -28] })],
    [from + 7, stepping(side, 6, { knee: [side * 12, 0], ankle: [side * 24, 6] })],
    [from + 10, stepping(side, 3, { knee: [side * 6, -6], ankle: [side * 11, -8] })],
    [from + 13, stepping(side)],
  );

const onFloor = { y: 250, scale: 1.5 } as const;
const shaded = { effects: [shadow("rgba(0,0,0,0.3)", 1, 2)] };

/** She steps into her shoes, one after the other. Her mother finds her beautiful, and she laughs. */
export const Babyshoeswearing = inSocks.pose({
  frames: 30,
  front: [
    layer("shoes", { ...onFloor, ...shaded, x: -62 }, gone(7)),
    layer("shoes", { ...onFloor, ...shaded, x: 64, skew: [0, 180] }, gone(23)),
  ],
  parts: {
    ...stepping(-1),
    leftFoot: [{ ...stepping(-1).leftFoot, still: 4 }, at(7, { still: 1 })],
    rightFoot: [{ ...stepping(-1).rightFoot, still: 4 }, at(23, { still: 1 })],
  },
  sway: [...putsOn(-1, 0).slice(1), ...putsOn(1, 16)],
  scripts: {
    29: (clip) => {
      clip.stop();
      page.currentStep.mom.gotoAndStop("beautifultalk");
      page.LaughSND = playSound("LaughSound", -1);
      page.currentBaby.gotoAndStop("shoelaugh");
    },
  },
});
