import { clip, gone, layer, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { playSound, stopSound } from "../../../page/sound.ts";

/** She comes in from beyond the right edge of the stage, nearer and nearer, and laughs about Pemmi's cucumber eyes. */
export const momincopy = clip({
  frames: 23,
  layers: [
    layer(
      "momwalksin",
      { x: -304.8, y: -50.3, scale: 0.714 },
      to(9, { x: -162.3, y: -54, scale: 0.77 }),
      to(15, { x: -84.6, y: -56, scale: 0.8 }),
      to(21, { x: -8.7, y: -70.4, scale: 1 }),
      gone(22),
    ),
    layer(
      "shadow000",
      { x: -301.5, y: 120.9, scale: [0.413, 0.525] },
      to(9, { x: -158.7, y: 129.6, scale: [0.44, 0.56] }),
      to(15, { x: -80.8, y: 134.5, scale: [0.46, 0.58] }),
      to(21, { x: -4, y: 169.2, scale: [0.58, 0.74] }),
      gone(22),
    ),
  ],
  scripts: {
    22: (clip) => {
      clip.stop();
      stopSound(page.appearSND);
      page.momlaughSND = playSound("MomLaugh");
      page.currentStep.mom1.gotoAndStop("laugh");
    },
  },
});

/** She turns round and walks out. As soon as she is away, the cat comes in. */
export const momincopy2 = clip({
  frames: 42,
  layers: [
    layer("momwalksin", { x: 19.1, y: -70.4, skew: [0, 180] }, to(26, { x: -293.9, y: -93.8, scale: 0.98 }), gone(27)),
    layer(
      "shadow000",
      { x: -4, y: 169.2, scale: [0.579, 0.735] },
      to(26, { x: -317, y: 141, scale: [0.57, 0.72] }),
      gone(27),
    ),
  ],
  scripts: {
    26: () => stopSound(page.appearSND),
    41: (clip) => {
      clip.stop();
      page.currentStep.cat.gotoAndStop("comein");
      page.currentStep.mom1.gotoAndStop("blank");
    },
  },
});
