import { at, clip, gone, type Layer, type Look, layer, mask, to } from "../../../../kit/definition.ts";
import { page } from "../../../../page/record.ts";
import { stopSound } from "../../../../page/sound.ts";
import { pemmiWaits } from "../../../../words/moods.ts";
import { repeatLoop, stop } from "../../../../words/scripts.ts";
import { through } from "../../../../words/sway.ts";
import { bathing, handsAt, leaning, restingInTub } from "./figures.ts";

/** Water is seen from the shower's head down to the bath, and no further. */
const inTub = mask("M-150 -330H150V100C130 128 60 138 0 138C-60 138 -130 128 -150 100Z");

/** Water falls over her; it swings with the shower. */
const falling = (look: Look, ...swings: Parameters<typeof layer>[2][]): Layer =>
  layer("water_fall", { skew: [0, 180], mask: inTub, ...look }, ...swings);

/** The hand shower's water: it reaches her when her mother has stepped up, and stops before she goes. */
export const rinsingwater = clip({
  frames: 73,
  layers: [layer("swingingwater", at(9, { scale: 1 }), gone(63))],
  scripts: { 72: stop },
});

/** It swings with the shower. */
export const swingingwater = clip({
  frames: 25,
  layers: [falling({ x: -14, y: -210, scale: [1.77, 1.675] }, to(12, { x: 9 }), to(24, { x: -14 }))],
});

/** Her mother rinses the chocolate off her. After three passes she is thirsty. */
export const BabyBathshaworcopyfdsdgf = restingInTub.pose({
  frames: 25,
  front: [layer("rinsingwater")],
  parts: { eyes: { still: 7 }, mouth: { shows: "Babymouth01", still: 1 }, face: "rinsedface" },
  sway: { there: 12, back: 24, moves: leaning(2.5, 1) },
  scripts: repeatLoop({
    count: "handshowerCount",
    test: 24,
    times: 3,
    then: () => {
      stopSound(page.showerSND);
      page.currentStep.shower.gotoAndStop(0);
      page.showHint("h_juice");
      pemmiWaits("normal");
    },
  }),
});

const arms = (left: number, right: number, turn = 0) => handsAt({ wrist: [-108, left] }, { wrist: [108, right] }, turn);
const lifted = arms(-40, -30);
const dancing = [arms(-2, -38, 5), arms(10, 16), arms(-46, 4, -5), lifted];
const steps = [6, 18, 30, 42];

/** She dances in the milk, her arms in the air, while her mother swings the shower over her. */
export const BabyBathdance = bathing.pose({
  frames: 49,
  front: [
    falling(
      { x: 0, y: -235, scale: [1.92, 1.8] },
      ...steps.flatMap((frame, step) => [to(frame, { x: step % 2 ? -22 : 22 }), to(frame + 6, { x: 0 })]),
    ),
  ],
  parts: {
    ...lifted,
    mouth: { shows: "Babymouth01", still: 7 },
    face: { still: "wet" },
    torso: { still: "wet" },
    water: { still: "milk" },
    leftHand: { shows: "c_finger", ...lifted.leftHand, still: 6 },
    rightHand: { shows: "c_finger", ...lifted.rightHand, still: 6 },
  },
  sway: [
    ...steps.map((frame, step) => ({
      from: frame - 6,
      there: frame,
      back: frame + 6,
      moves: { ...leaning(step % 2 ? -5 : 5, step % 2 ? -4 : 4), water: { scale: [1, 1.02] as const } },
    })),
    ...through(...[...dancing, ...dancing].map((hands, step) => [6 * (step + 1), hands] as const)),
  ],
});
