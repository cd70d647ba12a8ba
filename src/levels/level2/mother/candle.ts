import { at, clip, gone, type Look, layer, shape, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { playSound } from "../../../page/sound.ts";
import { farReach } from "../../../rigs/mother/arms.ts";
import { sittingMother } from "../../../rigs/mother/figures.ts";
import { sittingEyes } from "../../../rigs/mother/sitting-eyes.ts";
import { head } from "../../../rigs/mother/sitting-poses.ts";
import { flipBook } from "../../../words/drawings.ts";
import { moveTo, putBack } from "../../../words/props.ts";
import { through } from "../../../words/sway.ts";

/** She looks down at what she does, or at her son. */
export const Bmomeye_bottumkobbicopy = sittingEyes({ left: [-6.6, 3.6], right: [-5.8, 3.4] });

const flame = (lean: number, high: number) => {
  const outer = `M0 1C-4 1 -5 -4 -3 -8C-2 -11 ${lean - 1} ${-high + 4} ${lean} ${-high}C${lean + 1} ${-high + 5} 4 -10 4 -5C4 -2 3 1 0 1Z`;
  const inner = `M0 0C-2 0 -2.5 -2 -1.5 -5C-1 -7 ${lean / 2} ${-high * 0.6} ${lean / 2} ${-high * 0.62}C${lean / 2} -8 2.2 -5 2 -3C2 -1 1 0 0 0Z`;
  return shape({ d: outer, fill: "#ff9a2e" }, { d: inner, fill: "#fff0a8" });
};

/** Seven flames, each a little further to one side. */
const flames = [-2, -1.4, -0.7, 0, 0.8, 1.5, 2].map((lean, index) => flame(lean, 19 + (index % 3)));

/** The flame of the lighter flickers. */
export const lighterfire = clip({ frames: 15, layers: flipBook([...flames, flames[0]]) });

/** Her arm with the lighter: as she takes it, at the wick, and a little back from it. */
const takes = farReach({ elbow: [-22, -16], wrist: [-46.5, -24.4] });
const lights = farReach({ elbow: [-47, -27], wrist: [-81.5, 1.9], hand: 12 });
const done = farReach({ elbow: [-46, -28], wrist: [-80.6, 4.4], hand: 22 });
const onKnee = sittingMother.places("farArm", "farForearm", "farHand");

const wick: Look = { x: -137.8, y: 12.9 };
const light: Look = { x: -136.8, y: -7.7, scale: 1.181 };

/** She lights the candle. Then Pemmi wants to go to the roses. */
export const Mom_sitingcandelfire = sittingMother.pose({
  frames: 67,
  parts: {
    ...takes,
    farHand: [
      { ...takes.farHand, shows: "mh2", still: 12 },
      at(55, { still: 13 }),
      at(59, { still: 10 }),
      at(66, { still: 3 }),
    ],
    eyes: [
      { follows: 2, once: true },
      at(8, { shows: "Bmomeye_bottumkobbicopy", still: 0 }),
      at(59, { follows: 1, once: true }),
      at(66, { shows: "Bmomeye_R", still: 38 }),
    ],
    mouth: { shows: "mouthmcopy", still: 0 },
    nearHand: { shows: "mh2", still: 0 },
  },
  behind: [
    layer(
      "lighterfire",
      at(13, { x: -119.4, y: 8.3, scale: [0.125, 0.041] }),
      to(20, { scale: [1, 0.88] }),
      at(37, {}),
      to(43, { scale: [0.125, 0.041] }),
      gone(44),
    ),
    layer("fire", at(24, { ...wick, scale: [0.425, 0.263] }), to(33, { scale: 1.18 }), gone(66)),
    layer("Mc_candel", { x: -138.4, y: 17.7, scale: 1.181, turn: 3 }, gone(66)),
    layer("glow", at(24, { ...light, alpha: 0 }), to(33, { alpha: 0.6 }), gone(66)),
  ],
  sway: [
    ...through([8, lights], [43, lights], [49, done], [59, done], [66, onKnee]),
    { there: 8, until: 59, back: 66, moves: head({ turn: -9, right: -3 }) },
  ],
  scripts: {
    13: () => {
      playSound("LighterSound");
    },
    55: () => putBack(page.currentStep.lighter),
    66: (clip) => {
      clip.stop();
      const { candle, hint, mom1 } = page.currentStep;
      candle.visible = true;
      candle.gotoAndStop(1);
      page.showHint("h_petals");
      moveTo(hint, 715, 100);
      mom1.gotoAndStop("normal");
    },
  },
});
