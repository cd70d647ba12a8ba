import { type Look, layer, shape, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { stopSound } from "../../../page/sound.ts";
import { motherRightReach } from "../../../rigs/mother/arms.ts";
import { standingMother } from "../../../rigs/mother/figures.ts";
import { nods } from "../../../rigs/mother/moves.ts";
import { flipBook } from "../../../words/drawings.ts";
import type { Point } from "../../../words/look.ts";
import { repeatLoop } from "../../../words/scripts.ts";

/** Where her hand is in a part of the swing, from 0 to 1. */
const handAt = (part: number): Point => [88 + 12 * part, -46 - 4 * part];

/** Her arm there, with a fist round the handle. */
function holding(part: number) {
  const arm = motherRightReach({ wrist: handAt(part) });
  return { ...arm, rightHand: { ...arm.rightHand, pivot: [0.4, 20], skew: [14 + 12 * part, 14 + 12 * part] } as const };
}

/** A thing that swings with her hand, so far from it. */
function swung(thing: Parameters<typeof layer>[0], right: number, up: number, look: Look = {}) {
  const at = (part: number) => ({ x: handAt(part)[0] + right, y: handAt(part)[1] - up });
  return layer(thing, { ...look, ...at(0) }, to(24, at(1)), to(48, at(0)));
}

const handle = shape(
  { d: "M-2 4C9 -10 20 -30 25 -50", stroke: "#f4487f", width: 9 },
  { d: "M6 -10C14 -21 20 -32 23 -42", stroke: "#ffb3cf", width: 2 },
);

/** The hose hangs from her hand to the wall. */
const hose = flipBook(
  Array.from({ length: 25 }, (_, step) => {
    const [x, y] = handAt(step / 24);
    const d = `M${x} ${y - 6}C${x} ${y + 56} 76 20 74 -44`;
    return shape({ d, stroke: "#8fabc7", width: 5 }, { d, stroke: "#e3eef8", width: 2.5 });
  }),
);

/** Where Pemmi stands in the tub, seen from her mother, who is mirrored. */
const pemmi = { x: (502 - 351.2) / 1.048 + 2.4, y: (232 - 179.2) / 1.048, scale: 0.539 };

const raised = holding(0);

/** She swings the shower over Pemmi, who dances in the milk. After four passes she has to go for a moment. */
export const Mom_shaworani = standingMother.pose({
  frames: 49,
  front: [
    swung("handsh", 46, 34, { skew: [0, 180] }),
    layer("BabyBathdance", { ...pemmi, skew: [0, 180], follows: 0 }),
  ],
  parts: {
    ...raised,
    mouth: { shows: "mouthmcopy", still: 2 },
    leftEye: "mom_eye_01lookdowncopy9",
    rightEye: "mom_eye_01lookdowncopy",
    leftHand: { shows: "mh2", still: 3 },
    rightHand: { ...raised.rightHand, shows: "mh2", still: 13 },
  },
  before: { rightArm: [swung(handle, 0, 0)] },
  behind: hose,
  sway: [
    { there: 24, back: 48, parts: nods({ turn: 4 }) },
    { there: 24, back: 48, parts: holding(1) },
  ],
  scripts: repeatLoop({
    count: "danceCount",
    test: 48,
    times: 4,
    then: () => {
      stopSound(page.showerSND);
      const { shower, mom2 } = page.currentStep;
      shower.gotoAndStop(0);
      page.currentBaby.gotoAndStop("movehand");
      mom2.gotoAndStop("helptalk");
    },
  }),
});
