import { at } from "../../../../kit/definition.ts";
import { page } from "../../../../page/record.ts";
import { stopSound } from "../../../../page/sound.ts";
import { robedRightReach } from "../../../../rigs/heroine/arms.ts";
import { headAt } from "../../../../rigs/heroine/moves.ts";
import { pemmiWaits } from "../../../../words/moods.ts";
import { moveTo } from "../../../../words/props.ts";
import { heard } from "../../../../words/scripts.ts";
import { through } from "../../../../words/sway.ts";
import { talking } from "../../../../words/talk.ts";
import { saying } from "../saying.ts";
import { combed, hooded, hoodedHeadAt } from "./figures.ts";

/** While she talks she looks up to her mother. */
const looksUp = (last: number) =>
  [{}, at(8, { shows: "EyefrontblinkRside" }), at(last, { shows: "Pemmi1Eyefrontblink" })] as const;

/** "Mom, will you help me dress up?" Her mother asks the child to bring her. */
export const Babymomhelp = hooded.pose({
  ...saying({
    line: 0,
    frames: 80,
    leaves: 71,
    loop: { from: 39, test: 70, times: 2 },
    voice: true,
    then: () => {
      moveTo(page.currentStep.mhint, 240, 105);
      page.showMHint("h_askpemmi");
      pemmiWaits("normal");
    },
  }),
  parts: { eyes: looksUp(79), mouth: talking("Babymouth01copy2", { until: 71, rest: 1 }) },
  sway: through([8, hoodedHeadAt(3.5)], [71, hoodedHeadAt(3.5)], [79, hoodedHeadAt(0)]),
});

const hanging = combed.places("rightHand", "rightForearm", "rightArm");
const agrees = robedRightReach({ elbow: [70, 74], wrist: [34, 66] });

/** "Okay!" Her mother takes the call, and she has time to think. */
export const Babyok = combed.pose({
  ...saying({
    line: 1,
    frames: 48,
    leaves: 39,
    scripts: heard("sayokSND", "OkSound", 8, 47),
    then: () => {
      stopSound(page.ringSND);
      page.currentStep.mom.gotoAndStop("phonetalk");
      page.currentBaby.gotoAndStop("think");
    },
  }),
  parts: {
    eyes: looksUp(47),
    mouth: talking("Babymouth01copy2", { until: 39, rest: 1 }),
    rightHand: [{}, at(8, { still: 11 }), at(47, { still: 0 })],
  },
  sway: through(
    [8, { ...headAt(7.4), ...agrees }],
    [39, { ...headAt(7.4), ...agrees }],
    [47, { ...headAt(0), ...hanging }],
  ),
});
