import { at, gone, layer, to } from "../../../../kit/definition.ts";
import { page } from "../../../../page/record.ts";
import { pemmiWaits } from "../../../../words/moods.ts";
import { putBack } from "../../../../words/props.ts";
import { listensTo } from "../listening.ts";
import { dryOnChair } from "./figures.ts";
import { packOn, pieces } from "./pack.ts";
import { thinks } from "./thinking.ts";

const { f1, f2, f3 } = pieces;

/** It tickles: she laughs. */
const tickled = { mouth: { shows: "Babymouth01", still: 7 } };

/** The brush strokes one cheek, then the other, then the forehead, and leaves pack there. */
export const bodyBabyfacepackapply = dryOnChair.pose({
  frames: 43,
  parts: tickled,
  front: [
    layer(
      "DSDScopy",
      { x: 62, y: -30, turn: -10, still: 1 },
      to(7, { x: 74, y: 6, turn: 8 }),
      to(11, { x: 58, y: -6, turn: -4 }),
      // On its way over the chin it turns round.
      to(14, { x: 4, y: 6, turn: 0, scale: [0.1, 1] }, 0.5),
      at(15, { x: -4, skew: [0, 180] }),
      to(18, { x: -62, y: -30, skew: [10, 190], scale: 1 }, 0.5),
      to(22, { x: -74, y: 6, skew: [-8, 172] }),
      to(25, { x: -58, y: -6, skew: [4, 184] }),
      to(30, { x: -26, y: -112, skew: [48, 228] }),
      to(34, { x: -8, y: -106 }),
      to(37, { x: -22, y: -114 }),
      to(42, { x: -40, y: -126 }),
    ),
    layer("f1", at(4, { ...f1, scale: [0.4, 0.3], skew: [20, 0] }), to(9, { scale: f1.scale, skew: [0, 0] })),
    layer("f2", at(18, { ...f2, scale: [0.4, 0.3], skew: [-20, 180] }), to(25, f2)),
    layer("f3", at(30, { ...f3, scale: [f3.scale[0], f3.scale[1] * 0.205] }), to(37, f3)),
  ],
  scripts: {
    42: (clip) => {
      clip.stop();
      putBack(page.currentStep.brush);
      page.currentStep.Dbrush.gotoAndStop(0);
      thinks("thinkcucumber", "thinkfacepack");
    },
  },
});

const slices = { x: 0, y: -42 };
const raised = { up: 1.5 };

/** She rests with slices of cucumber on her eyes. What lies on her face rises with it. */
export const bodyBabynormalcucumber = dryOnChair.pose({
  frames: 25,
  parts: { eyes: { still: 9 }, face: "Babyface1copy10" },
  front: Object.entries({ Cucumberrr: slices, ...pieces }).map(([piece, look]) =>
    layer(piece, look, to(12, { y: look.y - raised.up }), to(24, { y: look.y })),
  ),
  sway: { there: 12, back: 24, moves: { eyes: raised, mouth: raised, face: raised, torso: { up: 0.6 } } },
});

/** A slice of cucumber hops off her eye, to its side. */
const hopsOff = (side: number) =>
  layer(
    "cucumberslicecopy",
    { x: 34 * side, y: slices.y, skew: side < 0 ? [2.2, 2.2] : [-2.2, 177.8] },
    to(5, { x: 74 * side, y: -92, skew: side < 0 ? [-50, -50] : [50, 230] }, 0.7),
    to(13, { x: 108 * side, y: -20, alpha: 0 }, -0.7),
    gone(14),
  );

/** The slices come off and she opens her eyes. Her mother thinks that the pack has to come off, too. */
export const bodyBabycucumberdiss = dryOnChair.pose({
  frames: 18,
  parts: { eyes: [{ still: 9 }, at(14, { still: 6 }), at(17, { still: 1 })], face: "Babyface1copy10" },
  front: [hopsOff(-1), hopsOff(1), ...packOn],
  scripts: {
    17: (clip) => {
      clip.stop();
      listensTo("mom1", "removepack", "Expnormalpack");
    },
  },
});

const wiped = (from: number) => [...(from ? [at(from, {})] : []), to(from + 9, { alpha: 0 }), gone(from + 10)];

/** The cloth wipes the pack off, piece by piece. Then her mother wants to carry her into the chocolate. */
export const bodyBabyfaceremove = dryOnChair.pose({
  frames: 45,
  parts: tickled,
  front: [
    layer(
      "wipec",
      { x: 52, y: -28 },
      to(9, { x: 64, y: 12 }),
      to(11, { x: 50, y: 14 }),
      to(16, { x: -52, y: -28 }, 0.5),
      to(24, { x: -64, y: 12 }),
      to(26, { x: -60, y: -6 }),
      to(30, { x: -34, y: -84 }, 0.5),
      to(39, { x: 34, y: -86 }),
      to(44, { x: 52, y: -88 }),
    ),
    layer("f1", f1, ...wiped(0)),
    layer("f2", f2, ...wiped(15)),
    layer("f3", f3, ...wiped(30)),
  ],
  sway: { there: 16, moves: { torso: { scale: [1.007, 1.009] } } },
  scripts: {
    44: (clip) => {
      clip.stop();
      putBack(page.currentStep.wipe);
      page.showMHint("h_askpemmi");
      pemmiWaits("normal");
    },
  },
});
