import { at, clip, gone, layer, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { stop } from "../../../words/scripts.ts";
import { stateClip } from "../../../words/states.ts";

/** A blot of lather that spreads under the child's finger and thins out. */
export const shmpooptchcopy = clip({
  frames: 25,
  layers: [
    layer("Symbol10", { scale: 0.5, alpha: 0 }, to(23, { scale: 1.45, alpha: 1 }), gone(24)),
    layer("pacth", {}, to(23, { scale: [1.99, 2.13], alpha: 0 }), gone(24)),
  ],
  scripts: { 0: stop, 24: stop },
});

const small = { scale: 0.614 };

/** Foam grows out of the lather. Until somebody rubs there, nothing of it is to be seen. */
export const buudf = clip({
  frames: 30,
  labels: { end: 29 },
  layers: [
    layer("Bitmap101", at(1, { x: -1.7, y: -1.7, scale: 0.34 }), gone(2)),
    layer("Mc_BubbleAnim1245", at(1, { ...small, alpha: 0.031 }), to(29, { alpha: 0.602 })),
  ],
  scripts: { 0: stop, 29: stop },
});

/** The puddles on the floor come into sight, and stay. */
function gathers(part: number): void {
  const { spreadwater, spreadwater1 } = page.currentStep;
  for (const puddle of [spreadwater, spreadwater1]) {
    puddle.alpha = puddle.visible ? Math.max(puddle.alpha, part) : part;
    puddle.visible = true;
  }
}

/** The foam slides down with the water, which gathers on the floor. Then the tap can be closed. */
export const buulff = clip({
  frames: 35,
  layers: [0, 180, 60].map((turn) =>
    layer("Mc_BubbleAnim1245copy2sdf", { ...small, turn, alpha: 0.602 }, to(34, { y: 73, scale: 1.13, alpha: 0 })),
  ),
  scripts: {
    ...Object.fromEntries(Array.from({ length: 12 }, (_, step) => [19 + step, () => gathers((step + 1) / 12)])),
    34: (clip) => {
      clip.stop();
      page.showHint("h_closetap");
    },
  },
});

/** Foam on Pemmi's head or cheek: it grows, and later it is rinsed off. */
export const bbbb = stateClip({
  states: [
    { shows: "buudf", name: "infoam" },
    { shows: "buulff", name: "out_foam" },
  ],
});

/** A puddle that swells a little and settles. */
export const water = clip({
  frames: 28,
  layers: [layer("uydkfmdhfudkfmfhuisdfsdhufj", {}, to(13, { scale: 1.05 }), to(27, { scale: 1 }))],
});
