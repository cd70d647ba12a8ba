import { type Layer, type Look, layer, mask, shape, to } from "../../../../kit/definition.ts";
import { page } from "../../../../page/record.ts";
import { stopSound } from "../../../../page/sound.ts";
import { flipBook } from "../../../../words/drawings.ts";
import { pemmiWaits } from "../../../../words/moods.ts";
import { repeatLoop } from "../../../../words/scripts.ts";
import { through } from "../../../../words/sway.ts";
import { bathing, handsAt, leaning, restingInTub } from "./figures.ts";

/** Water is seen from the shower's head down to the bath, and no further. */
const inTub = mask("M-150 -330H150V100C130 128 60 138 0 138C-60 138 -130 128 -150 100Z");

/** Water falls over her; it swings with the shower. */
const falling = (look: Look, ...swings: Parameters<typeof layer>[2][]): Layer =>
  layer("water_fall", { skew: [0, 180], mask: inTub, ...look }, ...swings);

/** A stream runs down beside her. */
const besideHer = flipBook(
  Array.from({ length: 13 }, (_, step) => {
    const bend = 6 * Math.sin(step);
    const d = `M${64 + step} -140C${84 + bend} -80 ${74 - bend} -20 ${92 + bend} 20S${82 - bend} 80 ${92 + step / 2} 108`;
    return shape({ d, stroke: "rgba(190,236,252,0.8)", width: 5 }, { d, stroke: "rgba(255,255,255,0.9)", width: 1.6 });
  }),
);

const shower = { x: -14, y: -226, scale: 1.25, turn: 4 };
const swings = [to(12, { x: 9, turn: -0.6 }), to(24, shower)];

const handle = shape(
  { d: "M12 -9C30 -15 50 -27 64 -44", stroke: "#f4487f", width: 10 },
  { d: "M24 -16C38 -22 50 -32 59 -43", stroke: "#ffb3cf", width: 2.2 },
);

/** The hose hangs from the handle to the holder on the wall. */
const hose = flipBook(
  Array.from({ length: 13 }, (_, step) => {
    const x = 66 + 1.9 * step;
    const d = `M${x} -278C${x + 40} -330 ${x + 70} -130 ${x + 130} -170S290 -210 322 -246`;
    return shape({ d, stroke: "#8fabc7", width: 7 }, { d, stroke: "#e3eef8", width: 3.6 });
  }),
);

/** She stands under the hand shower. After three passes she is thirsty. */
export const BabyBathshaworcopyfdsdgf = restingInTub.pose({
  frames: 25,
  front: [
    layer("handsh", shower, ...swings),
    layer(handle, shower, ...swings),
    ...hose,
    falling({ x: -14, y: -210, scale: [1.77, 1.675] }, to(12, { x: 9 }), to(24, { x: -14 })),
    ...besideHer,
  ],
  parts: { eyes: { still: 7 }, mouth: { shows: "Babymouth01", still: 1 } },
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
