import { clip, layer, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { stopSound } from "../../../page/sound.ts";
import { standingMother } from "../../../rigs/mother/figures.ts";
import { flipBook } from "../../../words/drawings.ts";
import { repeatLoop } from "../../../words/scripts.ts";
import { hose, type Swing, showering } from "./with-shower.ts";

const handAt: Swing = (part) => [88 + 12 * part, -46 - 4 * part];
const { shower, ...holding } = showering(handAt, 24, 48);

/** Where Pemmi stands in the tub, seen from her mother, who is mirrored. */
const pemmi = { x: (502 - 351.2) / 1.048 + 2.4, y: (232 - 179.2) / 1.048, scale: 0.539 };

/** She swings the shower to and fro. */
export const momswingsshower = standingMother.pose({
  ...holding,
  frames: 49,
  front: [shower],
  behind: flipBook(Array.from({ length: 25 }, (_, step) => hose(handAt(step / 24)))),
});

const feet = { x: 8, y: 240, pivot: [8, 240] } as const;
/** She rocks from foot to foot, and rises in between. */
const beats = [0, 12, 24, 36].flatMap((frame, beat) => [
  to(frame + 6, { y: 235, turn: 0 }, 0.6),
  to(frame + 12, { y: 240, turn: beat % 2 ? -1.4 : 1.4 }, -0.6),
]);

/** She swings the shower over Pemmi, and both dance. After four passes she has to go for a moment. */
export const Mom_shaworani = clip({
  frames: 49,
  layers: [
    layer("BabyBathdance", { ...pemmi, skew: [0, 180], follows: 0 }),
    layer("momswingsshower", { ...feet, turn: -1.4, follows: 0 }, ...beats),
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
