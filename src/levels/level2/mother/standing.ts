import { at, type Look } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { playSound, stopSound } from "../../../page/sound.ts";
import { motherRightReach } from "../../../rigs/mother/arms.ts";
import { standingMother } from "../../../rigs/mother/figures.ts";
import { looksDown, nodsTalking, speaking } from "../../../rigs/mother/moves.ts";
import { motherLaughsAtPemmi } from "../../../rigs/mother/standing-poses.ts";
import { repeatLoop } from "../../../words/scripts.ts";
import { through } from "../../../words/sway.ts";
import { dialogue, talking } from "../../../words/talk.ts";

/** She laughs at Pemmi's "no", three times. Then she has a last promise. */
export const Mom_laughstep2 = standingMother.pose({
  ...motherLaughsAtPemmi,
  scripts: repeatLoop({
    count: "laughCount",
    test: 14,
    times: 3,
    then: () => {
      stopSound(page.momlaughSND);
      page.currentStep.mom3.gotoAndStop("lavendip");
    },
  }),
});

/** She looks to Pemmi: there her bubble pops in, above the bed. */
const small: Look = { x: 62, y: -62, scale: 0.312, skew: [0, 180] };

const hanging = standingMother.places("rightArm", "rightForearm", "rightHand");
const promises = motherRightReach({ wrist: [88, -4] });

/** "And now off to your lavender bath!" Both are happy, and the massage is over. */
export const Mom_goforlavendip = standingMother.pose({
  ...dialogue({
    frames: 81,
    says: ["texbmomcopy", 8],
    small,
    full: { x: 156, y: -92, scale: 0.84 },
    leaves: 73,
    loop: { from: 39, test: 72, times: 2 },
    then: () => {
      page.LaughSND = playSound("LaughSound", -1);
      page.momlaughSND = playSound("MomLaugh", -1);
      page.currentBaby.gotoAndStop("happy");
      page.currentStep.mom3.gotoAndStop("happy");
    },
  }),
  parts: {
    leftEye: [{}, at(8, { shows: looksDown.leftEye })],
    rightEye: [{}, at(8, { shows: looksDown.rightEye })],
    mouth: talking("lipsing", { until: 73, look: speaking }),
    rightHand: [{ still: 0 }, at(8, { still: 3 }), at(80, { still: 0 })],
  },
  sway: through(
    [8, { ...nodsTalking({ turn: 5.4 }), ...promises }],
    [73, { ...nodsTalking({ turn: 5.4 }), ...promises }],
    [80, { ...nodsTalking(), ...hanging }],
  ),
});
