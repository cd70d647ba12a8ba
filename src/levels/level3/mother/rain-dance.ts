import { layer } from "../../../kit/definition.ts";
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

/** She swings the shower over Pemmi, who dances in the milk. After four passes she has to go for a moment. */
export const Mom_shaworani = standingMother.pose({
  ...holding,
  frames: 49,
  front: [shower, layer("BabyBathdance", { ...pemmi, skew: [0, 180], follows: 0 })],
  behind: flipBook(Array.from({ length: 25 }, (_, step) => hose(handAt(step / 24)))),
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
