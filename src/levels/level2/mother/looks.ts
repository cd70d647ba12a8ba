import { at, gone, type Look, layer, to } from "../../../kit/definition.ts";
import { farReach, inHand } from "../../../rigs/mother/arms.ts";
import { motherWithBrother, sittingMother } from "../../../rigs/mother/figures.ts";
import { head, tipping } from "../../../rigs/mother/sitting-poses.ts";
import { through } from "../../../words/sway.ts";

/** Somebody is at the door: she looks there. */
export const Mom_sitingnormallookdoor = sittingMother.pose({
  frames: 27,
  parts: { eyes: "Bmomeye_sideR", mouth: "mouthmcopy4dfg" },
  sway: tipping,
});

/** She watches Pemmi, her son on her lap. He is awake. */
export const Mom_sitingnormalkobbilookfront = motherWithBrother.pose({
  frames: 27,
  parts: { mouth: { shows: "mouthmcopy", still: 0 }, brother: "crib_02step4" },
  names: { brother: "inbaby" },
  sway: tipping,
});

/** He has fallen asleep. */
export const Mom_sitingnormalkobbisleep = motherWithBrother.pose({
  frames: 27,
  parts: { mouth: { shows: "mouthmcopy", still: 0 }, brother: { shows: "crib_02step4", still: "sleeping" } },
  sway: tipping,
});

const refusing = farReach({ elbow: [-50, -30], wrist: [-60, -66] });

/** "No": she wags her finger, tense. */
export const Mom_sitingNo = sittingMother.pose({
  frames: 19,
  parts: {
    ...refusing,
    farHand: { ...refusing.farHand, shows: "mh2copydfgui", still: 0, pivot: [8.9, -17.6], skew: [143, 143] },
    eyes: "Bmomeye_tense",
    mouth: "mouthmcopy4sdf",
  },
  sway: { there: 9, back: 18, moves: { ...head({ turn: -3.5 }), farHand: { turn: 29 } } },
});

const low = farReach({ wrist: [-20, -18] });
const drinks = farReach({ wrist: [-10, -46] });
const higher = farReach({ wrist: [-8, -52] });
const onKnee = sittingMother.places("farArm", "farForearm", "farHand");
const glass = ({ farHand }: typeof low, turn: number): Look => ({ ...inHand(farHand), turn, scale: 0.62 });

/** She drinks a glass of juice. */
export const Mom_sitingjuice = sittingMother.pose({
  frames: 85,
  parts: {
    ...low,
    farHand: [{ ...low.farHand, shows: "mh2", still: 5 }, at(81, { still: 3 })],
    eyes: [{ shows: "Bmomeye_bottum" }, at(84, { shows: "Bmomeye_R" })],
    mouth: [
      { shows: "mouthmcopy", still: 0 },
      at(6, { still: 2 }),
      at(11, { still: 0 }),
      at(64, { still: 2 }),
      at(71, { still: 0 }),
    ],
  },
  before: {
    farForearm: [
      layer(
        "glass_juicecopy",
        { ...glass(low, 0), follows: 0, once: true },
        to(11, glass(drinks, 18)),
        to(64, glass(higher, 30)),
        to(71, { ...glass(low, 0), alpha: 0 }),
        gone(72),
      ),
    ],
  },
  sway: [
    ...through([11, drinks], [64, higher], [71, low], [77, low], [84, onKnee]),
    { there: 11, until: 64, back: 71, moves: head({ turn: -3, up: -0.6 }) },
  ],
});
