import { at, clip, type Layer, layer, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { standingMother } from "../../../rigs/mother/figures.ts";
import { shownOn } from "../../../words/drawings.ts";
import { hose, type Swing, showering } from "./with-shower.ts";

const handAt: Swing = (part) => [100 - 12 * part, -26];
const { shower, ...holding } = showering(handAt, 12, 24);

/** Her mother swings the hand shower to and fro. */
export const momrinses = standingMother.pose({ ...holding, frames: 25, front: [shower] });

const frames = 73;
/** How far she steps to the first tub, the frames on which she is there, and her feet. */
const [way, comes, leaves] = [126, 9, 63];
const feet = [8, 240] as const;

/** How far she has come by a frame. */
const cameBy = (frame: number) => way * Math.min(1, frame / comes, (frames - 1 - frame) / (frames - 1 - leaves));

const stands = { y: feet[1], pivot: feet, turn: 0 };
const steps = (from: number, until: number) =>
  [1, 2, 3].map((step) => {
    const frame = from + ((until - from) * step) / 3;
    return to(frame, { x: feet[0] + cameBy(frame), turn: [0, 2.4, -2.4, 0][step] });
  });

const hoses = (): Layer[] =>
  Array.from({ length: frames }, (_, frame) => {
    const [x, y] = handAt(1 - Math.abs(1 - (frame % 25) / 12));
    return shownOn(layer(hose([x + cameBy(frame), y])), [[frame, frame]], frames);
  });

/** She takes the hand shower, steps up to the chocolate and rinses Pemmi; then she goes back to her place. */
export const Mom_rinse = clip({
  frames,
  layers: () => [
    layer("momrinses", { ...stands, x: feet[0] }, ...steps(0, comes), at(leaves, {}), ...steps(leaves, frames - 1)),
    ...hoses(),
    layer(
      "shadow000",
      { x: 2.4, y: 239.6, scale: [0.579, 0.735] },
      to(comes, { x: 2.4 + way }),
      at(leaves, {}),
      to(frames - 1, { x: 2.4 }),
    ),
  ],
  scripts: {
    [frames - 1]: (mother) => {
      mother.stop();
      page.currentStep.mom2.gotoAndStop("normal");
    },
  },
});
