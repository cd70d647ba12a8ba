import { page } from "../../page/record.ts";
import { stopSound } from "../../page/sound.ts";
import type { Move } from "../../words/look.ts";
import { turnTo } from "../../words/props.ts";
import { repeatLoop } from "../../words/scripts.ts";
import { motherWithBrother, sittingMother } from "./figures.ts";

/** Eyes, mouth, face and hair turn on her neck together. */
export const head = (move: Move) => ({ eyes: move, mouth: move, face: move, hair: move });

/** Her head tips a little and comes back. */
export const tipping = { there: 13, back: 26, moves: head({ turn: -2 }) };

/** The sitting mother at rest. */
export const Mom_sitingnormal = sittingMother.pose({
  frames: 27,
  parts: { nearHand: "mh2copysss" },
  sway: tipping,
});

/** Tense: she breathes. */
export const Mom_sitingtense = sittingMother.pose({
  frames: 25,
  parts: { eyes: "Bmomeye_tense", mouth: { shows: "mouthmcopy", still: 4 } },
  sway: {
    there: 12,
    back: 24,
    moves: {
      ...head({ up: 0.9, turn: -1 }),
      body: { up: 0.5 },
      nearArm: { up: 0.7 },
      nearForearm: { up: 0.6 },
      nearHand: { up: 0.5 },
      farArm: { up: 0.7 },
      farForearm: { up: 0.6 },
      farHand: { up: 0.5 },
    },
  },
});

const bob = { up: 1.4 };

/** She laughs. After four passes she asks for Pemmi's dress to be taken off. */
export const Mom_sitinghappy = sittingMother.pose({
  frames: 15,
  parts: { mouth: "mouthmcopy4jj" },
  sway: {
    there: 7,
    back: 14,
    moves: {
      ...head({ up: 2.4, turn: -4 }),
      mouth: { up: 2.4, turn: -4, scale: [1, 1.14] },
      body: bob,
      nearArm: { up: 1.8 },
      nearForearm: bob,
      nearHand: { up: 1 },
      farArm: { up: 1.8 },
      farForearm: bob,
      farHand: { up: 1 },
    },
  },
  scripts: repeatLoop({
    count: "laughCount",
    test: 14,
    times: 4,
    then: () => {
      stopSound(page.momlaughSND);
      const { mhint, mom1 } = page.currentStep;
      turnTo(mhint, 200, 105);
      page.showMHint("h_removecloth");
      mom1.gotoAndStop("normal");
    },
  }),
});

/** She cuddles her laughing son: two passes in level 1, three in level 2. */
export const Mom_sitingloving = motherWithBrother.pose({
  frames: 29,
  parts: {
    eyes: { shows: "Bmomeye_bottumkobbi", turn: 3.7 },
    mouth: { shows: "mouthmcopy4ddfg", turn: 4.4 },
    face: { turn: 5 },
    hair: { turn: 0.9 },
    farHand: "mh2copyggggg",
  },
  sway: {
    there: 14,
    back: 28,
    moves: { ...head({ turn: -7, up: 1 }), brother: { up: 1.5 }, nearHand: { up: 0.6 }, farHand: { up: 0.5 } },
  },
  scripts: {
    0: () => {
      if (page.currentLevel <= 2) page.loveCount++;
    },
    28: (clip) => {
      clip.stop();
      if (page.currentLevel > 2) return;
      if (page.loveCount < page.currentLevel + 1) {
        clip.gotoAndPlay(0);
        return;
      }
      page.loveCount = 0;
      if (page.currentLevel === 1) {
        page.showMHint("h_milk");
        page.currentStep.mom.gotoAndStop("normalkobbi");
      } else {
        stopSound(page.kobbihappySND);
        page.currentStep.mom1.gotoAndStop("helptalk");
      }
    },
  },
});

/** At rest with her son on her lap. What he does is told to `inbaby`. */
export const Mom_sitingnormalkobbi = motherWithBrother.pose({
  frames: 27,
  parts: { eyes: "Bmomeye_bottumkobbi", mouth: "mouthmcopy4aa", brother: "crib_02step4copysdf" },
  names: { brother: "inbaby" },
  sway: tipping,
});
