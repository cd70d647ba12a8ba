import type { Clip } from "../../../kit/clip.ts";
import { at, clip, gone, type Look, layer, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { putBack, takesTaps } from "../../../words/props.ts";
import { heard, stop } from "../../../words/scripts.ts";
import { leftHand, rightHand } from "../massage/hands.ts";

const size = 1.3;
const grip: Look = { x: 48, y: -22, scale: size };
const bottle: Look = { x: 45, y: -45, scale: 1.2 };
/** Where the bottle stands on its table. */
const onTable: Look = { x: -334.8, y: -130.1, scale: 0.98 };
const tipped = { skew: [-71.7, -71.7] } as const;
const palm: Look = { x: 0, y: 20, scale: size, skew: [0, 0], still: 4 };
const oil = { x: 0, y: 29 };

/** What the hands do from frame 31 on: they rub in seven strokes, to and fro. */
const strokes = [37, 42, 47, 52, 57, 62, 67];
const rubbing = <Way>(there: Way, back: Way) =>
  strokes.map((frame, stroke) => [frame, stroke % 2 ? back : there] as const);

/** Whose turn it is to be massaged. */
function chooseNext(clip: Clip): void {
  clip.stop();
  const { hitleft_hand, hitright_hand, hitback } = page.currentStep;
  const glow = (...limbs: string[]) => {
    for (const limb of limbs) page.currentBaby.part("massagebaby").part(limb).gotoAndStop("glow");
  };
  if (!page.leftlegDone) glow("lleg", "rleg");
  else if (!page.lefthandDone) {
    takesTaps(hitleft_hand);
    takesTaps(hitright_hand);
    glow("lhand", "rhand");
  } else takesTaps(hitback);
  page.attachMoveHand();
}

/** One hand pours oil into the other, and they rub it warm. Then they are ready for Pemmi. */
export const HandOildrop = clip({
  frames: 77,
  layers: [
    layer(
      "bighandcursorcopy2_1",
      at(1, { ...grip, x: 96, y: 64, alpha: 0, still: 5 }),
      to(4, { ...grip, alpha: 1 }, 1),
      to(7, { x: 52, y: -16, ...tipped }),
      at(23, {}),
      // It lets the bottle go home, and lies down on the other hand.
      to(29, { ...rightHand, x: 34, y: -14 }),
      to(31, { x: 14, y: 4 }),
      ...rubbing([-17.3, 10], [-7.1, -4]).map(([frame, [turn, y]]) => to(frame, { skew: [turn, turn], y })),
      to(75, { x: 27, y: 0, scale: 1, skew: [-17.4, -17.4] }),
      gone(76),
    ),
    layer(
      "oildrop",
      at(7, { x: -7, y: -39, pivot: [0, -7], scale: [0.606, 0.575] }),
      to(12, { x: -5, scale: [1.44, 3.67] }),
      at(17, {}),
      to(23, { y: 20, scale: [1.2, 0.4] }),
      gone(24),
    ),
    layer(
      "oilpatch",
      at(12, { ...oil, scale: 1.368 }),
      to(17, { scale: 2.6 }),
      at(31, {}),
      ...rubbing(4, -4).map(([frame, x]) => to(frame, { x, scale: frame < 42 ? 2.6 : frame < 67 ? 3.12 : 3.34 })),
      to(70, { x: -12, y: 22, turn: -12, scale: [0.5, 2.6] }),
      gone(71),
    ),
    layer(
      "massagebottul",
      at(1, onTable),
      to(2, { x: -186, y: -150 }),
      to(4, bottle, 1),
      to(7, { x: 30, y: -28, ...tipped }),
      at(23, {}),
      to(26, { x: -126, y: -136, skew: [-14, -14], scale: 1.1 }),
      to(29, { ...onTable, skew: [0, 0] }),
      gone(30),
    ),
    layer(
      "bighandcursorcopy2_1",
      at(1, { ...palm, x: 42, y: 84, alpha: 0 }),
      to(5, { x: 0, y: 20, alpha: 1 }, 1),
      at(31, {}),
      ...rubbing(6, -6).map(([frame, turn]) => to(frame, { skew: [turn, turn], x: -turn / 2 })),
      // It turns over: from the palm to its back.
      to(70, { scale: [0.1, 1.2], skew: [8, 8], x: -12, y: 12 }),
      at(70, { still: 1, skew: [12, 192] }),
      to(73, { scale: [0.75, 1.05], x: -21, y: 4 }),
      to(75, { ...leftHand, x: -27, y: 0, scale: 1, skew: [17.4, 197.4] }),
      gone(76),
    ),
  ],
  scripts: {
    0: stop,
    ...heard("oildropSND", "OilDrop", 12, 24),
    29: () => putBack(page.currentStep.oil),
    76: chooseNext,
  },
});
