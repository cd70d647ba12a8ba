import { clip, type Look, layer, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { pemmiWaits } from "../../../words/moods.ts";
import { repeatLoop, type Scripts, together } from "../../../words/scripts.ts";
import { stateClip } from "../../../words/states.ts";

const size = 1.22;
const right = (x: number, y: number, turn = 0, scale = size): Look => ({ x, y, skew: [turn, turn], scale });
const left = (x: number, y: number, turn = 0, scale = size): Look => ({ x: -x, y, skew: [-turn, 180 - turn], scale });

type Stop = readonly [frame: number, ...place: Parameters<typeof right>];

/** A mirrored pair of hands goes from place to place. */
const pair = ([, ...first]: Stop, ...others: readonly Stop[]) =>
  [right, left].map((side) =>
    layer(
      "bighandcursorcopy2_1",
      { still: 0, ...side(...first) },
      ...others.map(([frame, ...place]) => to(frame, side(...place))),
    ),
  );

const handsRest = () => page.currentBaby.part("massagehand").gotoAndStop("blank");
const passesOf = (last: number, times: number, then: () => void): Scripts =>
  repeatLoop({
    count: "massageCount",
    test: last,
    times,
    then: () => {
      then();
      handsRest();
    },
  });

/** A hand strokes down Pemmi's stomach and up again. */
export const Chestmassagecopy = clip({
  frames: 25,
  layers: [
    layer(
      "bighandcursorcopy2_1",
      { still: 0, ...right(14, 26, -24) },
      to(12, { x: 8, y: 60 }),
      to(24, { x: 14, y: 26 }),
    ),
  ],
  scripts: passesOf(24, 4, () => {
    page.showMHint("h_chestoil");
    page.currentBaby.gotoAndStop("normallegfold");
  }),
});

/** Both hands stroke from the middle of her chest to her sides. */
export const Chestmassage = clip({
  frames: 32,
  layers: pair([0, 22, 18, -10], [15, 40, 0, -4], [24, 48, 22, 4], [31, 22, 18, -10]),
  scripts: passesOf(31, 2, () => {
    page.currentStep.oil.gotoAndStop(2);
    page.showMHint("h_handoil");
    page.currentBaby.gotoAndStop("normallegfold");
  }),
});

const strokes = passesOf(30, 4, () => page.showMHint("h_turnpemmi"));

/** Both hands stroke down her back and up again. After the first time it shines with oil. */
export const Backmassage = clip({
  frames: 31,
  layers: pair([0, 24, 20, -6], [12, 26, 75, -6], [21, 30, 47, 2, 1.28], [30, 24, 20, -6]),
  scripts: together(
    {
      0: () => {
        page.currentStep.oil.takesTaps = false;
      },
      30: () => {
        if (page.massageCount === 1) page.currentBaby.part("backbaby").part("backbody").gotoAndStop(1);
      },
    },
    strokes,
  ),
});

/** Both hands rub her cheeks. */
export const Faeemassage = clip({
  frames: 23,
  layers: pair([0, 50, 14, -14], [9, 78, 10, -2], [16, 60, 28, -8], [22, 50, 14, -14]),
  scripts: passesOf(22, 3, () => {
    page.currentStep.mom3.gotoAndStop("pullchick");
    pemmiWaits("normalsit");
  }),
});

/** The hands that rub Pemmi, wherever it is her turn. */
export const GraphicHandChest = stateClip({
  states: [
    { label: "blank" },
    { label: "c_massage", shows: "Chestmassage" },
    { label: "s_massage", shows: "Chestmassagecopy" },
    { label: "b_massage", shows: "Backmassage", look: { y: -18.2 } },
    { label: "f_massage", shows: "Faeemassage", look: { y: -128.6 } },
  ],
});
