import { page } from "../../../../page/record.ts";
import { bobbing, breathing, heaving, laughing, sobbingMouth, tilted } from "../../../../rigs/heroine/moves.ts";
import { crying } from "../../../../rigs/heroine/seated-poses.ts";
import { clapping } from "../../../../rigs/heroine/standing-poses.ts";
import { pemmiWaits } from "../../../../words/moods.ts";
import { turnTo } from "../../../../words/props.ts";
import { repeatLoop, together } from "../../../../words/scripts.ts";
import { bathing, inMilk, restingInTub, tubCheck, tubNames } from "./figures.ts";

const looks = { names: tubNames, scripts: tubCheck };

/** Pemmi sits calmly in her tub. */
export const BabyBathnormal = bathing.pose({ ...looks, frames: 25, sway: breathing });

/** She watches. */
export const Babybathhappy = restingInTub.pose({
  ...looks,
  frames: 25,
  parts: { eyes: "Pemmi3st4happy", mouth: "Babymouth01copy32" },
  sway: bobbing,
});

/** She is tense. */
export const Babybathwatchtense = restingInTub.pose({
  ...looks,
  frames: 25,
  parts: { eyes: "Pemmi4st4tense", mouth: { shows: "Babymouth01", still: 0 } },
  sway: bobbing,
});

/** She sobs. */
export const Babybathsob = restingInTub.pose({
  ...looks,
  frames: 19,
  parts: { eyes: "Pemmi5crysobing", mouth: { shows: "Babymouth01", scale: sobbingMouth, still: 0 } },
  sway: [heaving, { there: 9, back: 18, moves: { forearms: { up: 2.1 } } }],
});

/** She cries, her arms in the air. */
export const Babybathcry = bathing.pose({ ...crying, ...looks });

const nodding = { there: 12, back: 24, moves: tilted(2.7) };

/** She looks down into her bath. */
export const BabyBathnormallookdown = restingInTub.pose({
  ...looks,
  frames: 25,
  parts: { eyes: "Pemmi4st4rtable", mouth: { shows: "Babymouth01", still: 7 } },
  sway: nodding,
});

/** She listens to her mother beside her. */
export const BabyBathnormallookmom = restingInTub.pose({
  ...looks,
  frames: 25,
  parts: { eyes: "EyefrontblinkRsidemomcopy", mouth: { shows: "Babymouth01", still: 1 } },
  sway: nodding,
});

/** Her bath moves with her. */
const waves = { there: 5, back: 10, moves: { water: { scale: [1, 1.04] as const }, suit: { up: 1.9 } } };

/** She laughs about the petals. After four passes her mother wants to give her some cake. */
export const Babybathlaugh = bathing.pose({
  frames: 11,
  names: tubNames,
  parts: { mouth: "Babymouth01copy32" },
  sway: [laughing, waves],
  scripts: together(
    tubCheck,
    repeatLoop({
      count: "laughCount",
      test: 10,
      times: 4,
      then: () => {
        page.showMHint("h_cake");
        pemmiWaits("normal");
      },
    }),
  ),
});

/** She laughs about the cat. After three passes the music is too loud for it. */
export const Babybathcatlaugh = inMilk.pose({
  frames: 11,
  parts: { eyes: "Eyefrontblink2copy", mouth: { shows: "Babymouth01", still: 7 } },
  sway: [laughing, waves],
  scripts: repeatLoop({
    count: "laughCount",
    test: 10,
    times: 3,
    then: () => {
      turnTo(page.currentStep.hint, 480, 150);
      page.showHint("h_music");
      pemmiWaits("normal");
    },
  }),
});

/** She claps while the cat runs away. */
export const Babyclapingllokcat = inMilk.pose({
  ...clapping,
  parts: { ...clapping.parts, eyes: "Eyefrontblink2copy", mouth: { shows: "Babymouth01", still: 7 } },
  sway: [...clapping.sway, waves],
});
