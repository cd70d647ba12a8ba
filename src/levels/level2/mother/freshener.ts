import { at, gone, type Key, type Look, layer, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { playSound, stopSound } from "../../../page/sound.ts";
import { farReach } from "../../../rigs/mother/arms.ts";
import { sittingMother } from "../../../rigs/mother/figures.ts";
import { head } from "../../../rigs/mother/sitting-poses.ts";
import type { Point } from "../../../words/look.ts";
import { putBack } from "../../../words/props.ts";
import { through } from "../../../words/sway.ts";

/** Her far arm holds the can upright in its hand. */
function holding([x, y]: Point, elbow?: Point) {
  const arm = farReach({ elbow, wrist: [x + 1, y + 15] });
  const can: Look = { x, y };
  return { arm: { ...arm, farHand: { ...arm.farHand, skew: [0, 0] as const } }, can };
}

const spraying = { shows: "mh2", still: 5 };
const starts = () => {
  page.spraySND = playSound("SpraySound", -1);
};

/** The jet leaves the can at its nozzle, to the left or mirrored to the right. */
const nozzle = ({ can: { x = 0, y = 0 } }: ReturnType<typeof holding>, side: 1 | -1 = 1): Look => ({
  x: x - side,
  y: y - 33,
});

const low = holding([-11.3, -1.4]);
const up = holding([-45.8, -42.3], [-40, -15]);
const down = holding([-41.4, 4.6]);

/** She sprays towards the window, down and up again. */
export const Mom_sitingSprying = sittingMother.pose({
  frames: 35,
  parts: {
    ...low.arm,
    farHand: { ...low.arm.farHand, ...spraying },
    eyes: "Bmomeye_side",
    mouth: "mouthmcopy4aa",
  },
  before: {
    farForearm: [
      layer(
        "Freshener",
        { ...low.can, scale: 0.95 },
        at(4, {}),
        to(8, up.can),
        at(14, {}),
        to(24, down.can),
        to(34, up.can),
      ),
    ],
  },
  front: [
    layer(
      "Spry",
      at(8, { ...nozzle(up), scale: [0.043, 0.087] }),
      to(14, { scale: 1 }),
      to(24, nozzle(down)),
      to(34, nozzle(up)),
    ),
    layer(
      "smoke",
      at(8, { x: -91.4, y: -87.2, scale: 0.478, alpha: 0 }),
      to(14, { x: -163, y: -98.1, scale: 0.73, alpha: 1 }),
      to(34, { x: -186.8, y: -59.9, scale: 2.16, alpha: 0.66 }),
    ),
  ],
  sway: [
    ...through([4, low.arm], [8, up.arm], [14, up.arm], [24, down.arm], [34, up.arm]),
    { from: 4, there: 8, until: 14, back: 24, moves: head({ turn: -6 }) },
    { from: 24, there: 29, back: 34, moves: head({ turn: -3 }) },
  ],
  scripts: {
    8: starts,
    34: (clip) => {
      clip.stop();
      stopSound(page.spraySND);
      page.currentStep.mom1.gotoAndStop("freshner1");
    },
  },
});

const across = holding([34.6, -14]);
const lower = holding([37.5, 10.4]);
const onKnee = sittingMother.places("farArm", "farForearm", "farHand");
const aims = (...stops: readonly (readonly [number, ReturnType<typeof holding>])[]): Key[] =>
  stops.map(([frame, hold]) => to(frame, nozzle(hold, -1)));

/** Her far arm reaches over the near one. */
export const farArmFirst = ["farHand", "farForearm", "farArm"] as const;

/** And towards Pemmi at the roses. Then the can is back on the table, and Pemmi has plucked enough petals. */
export const Mom_sitingspry = sittingMother.pose({
  frames: 63,
  first: farArmFirst,
  parts: {
    ...up.arm,
    farHand: [{ ...up.arm.farHand, ...spraying }, at(55, { still: 3 })],
    eyes: [
      { follows: 2, once: true },
      at(9, { shows: "Bmomeye_sideR", still: 0 }),
      at(54, { follows: 0, once: true }),
      at(62, { shows: "Bmomeye_R", still: 0 }),
    ],
    mouth: { shows: "mouthmcopy", still: 0 },
  },
  before: {
    farForearm: [
      layer(
        "Freshener",
        { ...up.can, scale: 0.95 },
        to(9, across.can),
        at(15, {}),
        to(25, lower.can),
        to(35, across.can),
        gone(43),
      ),
    ],
  },
  front: [
    layer(
      "Spry",
      at(9, { ...nozzle(across, -1), scale: [0.077, 0.069], skew: [0, 180] }),
      to(15, { scale: 1 }),
      ...aims([25, lower], [35, across]),
      to(42, { scale: [0.14, 0.2], alpha: 0 }),
      gone(43),
    ),
    layer(
      "smoke",
      at(9, { x: 73.8, y: -52.8, scale: 0.478, alpha: 0, skew: [0, 180] }),
      to(15, { x: 145.4, y: -63.7, scale: 0.73, alpha: 1 }),
      to(31, { x: 169.2, y: -25.5, scale: 2.59, alpha: 0.66 }),
      to(44, { x: 161, y: -58.1, scale: 3.73, alpha: 0 }),
      gone(45),
    ),
  ],
  sway: [
    ...through([9, across.arm], [15, across.arm], [25, lower.arm], [35, across.arm], [54, across.arm], [62, onKnee]),
    { there: 9, until: 54, back: 62, moves: head({ turn: 5 }) },
  ],
  scripts: {
    9: starts,
    43: () => {
      stopSound(page.spraySND);
      putBack(page.currentStep.freshner);
    },
    62: (clip) => {
      clip.stop();
      const pemmi = page.currentBaby;
      pemmi.gotoAndStop("removingpetals");
      pemmi.part("petalbaby").gotoAndPlay("removehand");
      page.currentStep.mom1.gotoAndStop("normal");
    },
  },
});
