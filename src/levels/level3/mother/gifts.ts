/*
 * Builds three pours into the tub as poses of the standing mother: `giving` makes the movement
 * from a few frame numbers, and the scripts run sound, props and story alongside it. On `away` the
 * thing in her hands vanishes and the prop on the current step is put back, so the script's frame
 * and `away` have to stay equal. The last script stops the clip, hands the story on and sets
 * `mom2` to "normal".
 */
import { at, gone, layer, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { playSound, stopSound } from "../../../page/sound.ts";
import { standingMother } from "../../../rigs/mother/figures.ts";
import { pemmiWaits } from "../../../words/moods.ts";
import { putBack, turnTo } from "../../../words/props.ts";
import { heard } from "../../../words/scripts.ts";
import { giving } from "./giving.ts";

const bowl = { x: 62, y: 26, scale: 0.85, skew: [0, 180] } as const;
/**
 * The second skew stays 180 above the first, as in `bowl`, so the mirrored bowl only turns: 0 and
 * 180 become 62 and 242, a tilt of 62 degrees.
 */
const tipped = { x: 62, y: 14, skew: [62, 242] } as const;

/** She pours the roses into Pemmi's milk. */
export const Mom_rosedrop = standingMother.pose({
  ...giving({
    frames: 46,
    thing: "rosebowllcopy",
    stands: bowl,
    tips: tipped,
    until: 32,
    away: 39,
    eye: "mom_eye_01lookdowncopy5",
  }),
  scripts: {
    ...heard("DropHoneySND", "DropHoney", 9, 32, -1),
    // The bowl is fully tipped from frame 9 and starts back at 32, so the petals come out in
    // between. They are shown before they play from frame 1.
    14: () => {
      const { outpetals } = page.currentStep;
      outpetals.visible = true;
      outpetals.gotoAndPlay(1);
    },
    39: () => putBack(page.currentStep.petals, 2),
    // Frames count from 0, so 45 is the last of 46. The laugh repeats (-1), and `page` keeps its
    // handle so that it can be stopped later.
    45: (clip) => {
      clip.stop();
      page.LaughSND = playSound("LaughSound", -1);
      page.currentBaby.gotoAndStop("laugh");
      page.currentStep.mom2.gotoAndStop("normal");
    },
  },
});

/** She lets honey run into the milk, where it spreads in rings. The fizzy balls come next. */
export const Mom_honnydrop = standingMother.pose({
  ...giving({
    frames: 58,
    thing: "honny",
    stands: { x: 64, y: 26, skew: [0, 180] },
    tips: { x: 66, y: 14, skew: [105, 285] },
    until: 38,
    away: 45,
    eye: "mom_eye_01lookdowncopy6",
    pours: [
      layer(
        "honeyatrim",
        at(8, { x: 84, y: 20, scale: 0.3 }),
        to(10, { scale: 1 }),
        at(20, {}),
        to(24, { scale: [0.8, 0.2] }),
        gone(25),
      ),
      layer(
        "dddd",
        at(9, { x: 84, y: 20, scale: [1.3, 0.2] }),
        to(18, { scale: [1.3, 3.8] }),
        to(24, { y: 130, scale: [1.3, 0.2] }),
        gone(25),
      ),
      layer("wave", at(18, { x: 84, y: 134, scale: 0.5, follows: 0, once: true }), gone(38)),
    ],
  }),
  scripts: {
    ...heard("DropHoneySND", "DropHoney", 9, 25, -1),
    45: () => putBack(page.currentStep.honey),
    57: (clip) => {
      clip.stop();
      page.showMHint("h_fizzi");
      page.currentStep.mom2.gotoAndStop("normal");
    },
  },
});

/** She tips a bowl of fizzy balls into the milk, where they bob. Pemmi wants to look at one. */
export const Mom_fizzidrop = standingMother.pose({
  ...giving({
    frames: 46,
    thing: "fizzibcopy",
    stands: { ...bowl, y: 30, scale: 0.75 },
    tips: { ...tipped, x: 66, y: 22 },
    until: 32,
    away: 39,
    eye: "mom_eye_01lookdowncopy7",
  }),
  scripts: {
    ...heard("dropfizziSND", "DropFizzi", 23, 38),
    // One frame before `until`, while the bowl is still tipped and its sound, heard from 23 to 38,
    // is running.
    31: () => page.currentStep.outfizzi.gotoAndStop(0),
    39: () => putBack(page.currentStep.fizzi, 2),
    45: (clip) => {
      clip.stop();
      stopSound(page.eatSND);
      const { hint, mom2 } = page.currentStep;
      turnTo(hint, 210, 130);
      page.showHint("h_fizzi");
      pemmiWaits("normal");
      mom2.gotoAndStop("normal");
    },
  },
});
