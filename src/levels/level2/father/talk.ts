import { at, clip, layer } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { fatherWithBrother } from "../../../rigs/father.ts";
import { turnTo } from "../../../words/props.ts";
import { dialogue, talking } from "../../../words/talk.ts";
import { head } from "./poses.ts";

const closed = { shows: "fathermouthn", x: 0, y: 0, scale: 1 };
const open = { shows: "_215", x: -46, y: -37, scale: 0.6 };
const wide = { shows: "_216", x: -48, y: -40, scale: 0.6 };

/** His mouth as he talks. */
export const fathermouthncopy = clip({
  frames: 28,
  layers: [layer("fathermouthn", { still: 0 }, at(4, open), at(8, wide), at(12, closed), at(17, open), at(21, closed))],
});

/** He has brought crying Kobbi and says what Kobbi needs. Then the mother asks for her son. */
export const dadlipsinga = fatherWithBrother.pose({
  ...dialogue({
    frames: 75,
    says: ["texbmomdcopy", 0],
    small: { x: 98.8, y: -347.1, scale: 0.311, skew: [0, 180] },
    full: { x: 252, y: -335, scale: 1.35 },
    popped: 7,
    leaves: 67,
    loop: { from: 39, test: 66, times: 3 },
    then: () => {
      const { mhint, dad } = page.currentStep;
      turnTo(mhint, 210, 105);
      page.showMHint("h_kobbi");
      dad.gotoAndStop("withkobbi");
    },
  }),
  parts: { mouth: talking("fathermouthncopy", { from: 7, until: 67 }) },
  sway: { there: 7, until: 67, back: 74, moves: head(-6) },
});
