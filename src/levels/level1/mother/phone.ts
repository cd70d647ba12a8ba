import { at, gone, type Look, layer, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { stopSound } from "../../../page/sound.ts";
import { farReach, inHand, nearReach } from "../../../rigs/mother/arms.ts";
import { sittingMother } from "../../../rigs/mother/figures.ts";
import { head } from "../../../rigs/mother/sitting-poses.ts";
import { end, full, small, speaking } from "../../../rigs/mother/sitting-speech.ts";
import type { Move } from "../../../words/look.ts";
import { through } from "../../../words/sway.ts";
import { dialogue, talking } from "../../../words/talk.ts";

const atEar = nearReach({ elbow: [64, -38], wrist: [54, -77] });
/** How she holds the phone at her ear: its long side along her hand. */
const calling = ({ nearHand }: typeof atEar): Look => ({ ...inHand(nearHand, { along: 17, turn: -64 }), scale: 1.5 });
const gripping = "mh2copyggggg";

/** She talks on the phone, nodding, until somebody sends her on. */
export const Mom_sitingmotalk = sittingMother.pose({
  frames: 30,
  parts: {
    ...atEar,
    nearHand: { ...atEar.nearHand, shows: gripping },
    mouth: { ...speaking, shows: "lipsing", plays: true },
  },
  before: { nearForearm: [layer("MoSilentcopy", calling(atEar))] },
  sway: { there: 14, back: 29, moves: head({ turn: -3 }) },
});

/** Where the phone lies in the room, seen from her. */
const itsPlace: Look = { x: 65.9, y: 36.1, scale: 1.1685, skew: [3, 183] };
const putting = [
  nearReach({ elbow: [58, -30], wrist: [68, -52], hand: -4 }),
  nearReach({ elbow: [51, -24], wrist: [73, -18], hand: -4, after: 20 }),
  nearReach({ elbow: [48, -22], wrist: [62, 18], after: 100 }),
  nearReach({ elbow: [50, -16], wrist: [52, 28], hand: -69, after: 160 }),
];
const inLap = sittingMother.places("nearArm", "nearForearm", "nearHand");

/** Kobbi cries: she ends her call and lays the phone beside her. Then she wants him. */
export const Mom_sitingmokeep = sittingMother.pose({
  frames: 12,
  parts: {
    ...atEar,
    nearHand: [{ ...atEar.nearHand, shows: gripping }, at(9, { shows: "mh2copydfg" })],
    mouth: { ...speaking, shows: "lipsing" },
    eyes: [{ follows: 2 }, at(9, { plays: true })],
  },
  before: {
    nearForearm: [
      layer(
        "MoSilentcopy",
        calling(atEar),
        ...putting.map((arm, step) => to(2 * step + 2, calling(arm))),
        at(9, { shows: "MoSilent", ...itsPlace }),
        gone(11),
      ),
    ],
  },
  sway: [
    ...through(...putting.map((arm, step) => [2 * step + 2, arm] as const), [11, inLap, 0]),
    { there: 5, back: 9, moves: head({ turn: 3 }) },
  ],
  scripts: {
    11: (clip) => {
      clip.stop();
      const { mobile, Dmobile, mom } = page.currentStep;
      mobile.gotoAndStop(0);
      Dmobile.gotoAndStop(1);
      page.showMHint("h_kobbi");
      mom.gotoAndStop("normal");
    },
  },
});

/** She has the phone before her on her far hand, and the near one at its edge. */
const palm = farReach({ elbow: [-46, -27], wrist: [-27, 6], hand: -74 });
const edge = nearReach({ elbow: [50, -22], wrist: [27, 9], hand: 76 });
const watched = { x: -4, y: -6, scale: 1.25 };

/** She looks up from the video and tells Pemmi to get ready for her bath. */
export const Mom_sitingmokeepD2 = sittingMother.pose({
  ...dialogue({
    frames: 119,
    says: ["texbmomcopy", 2],
    small,
    full: { x: 160.8, y: -99.7, ...full },
    popped: 7,
    leaves: 111,
    end,
    then: () => {
      stopSound(page.glovesSND);
      page.currentBaby.gotoAndStop("saylater");
    },
  }),
  parts: {
    ...edge,
    ...palm,
    eyes: [{ shows: "Bmomeye_side" }, at(111, { follows: 3 }), at(118, { plays: true })],
    mouth: talking("lipsing", { from: 7, until: 111, look: speaking }),
  },
  before: { farHand: [layer("MoSilentcopy3", watched)] },
  sway: { there: 7, until: 111, back: 118, moves: head({ turn: -4 }) },
});

const free = nearReach({ elbow: [46, -20], wrist: [31, 18], hand: 69 });
const tapping = nearReach({ elbow: [50, -22], wrist: [18, 4], hand: 68 });
const edgeUp = nearReach({ elbow: [50, -24], wrist: [27, 7], hand: 76, shoulder: [0, -2] });
const farArm = (move: Move) => ({ farArm: move, farForearm: move, farHand: move });
const upper = (move: Move) => ({ ...head(move), ...farArm(move), body: move });

/** She taps her phone, and watches the video on it, until somebody sends her on. */
export const Mom_sitingwhatsup = sittingMother.pose({
  frames: 62,
  labels: { playvideo: 37 },
  parts: {
    ...free,
    ...palm,
    nearHand: [{ ...free.nearHand, shows: "mh2copySDSDFDSF" }, at(29, { shows: "mh2copydfg" })],
    eyes: "Bmomeye_bottumkobbi",
    mouth: [{ shows: "mouthmcopy", still: 2 }, at(37, { still: 1 })],
  },
  before: {
    farHand: [
      layer(
        "MoSilent",
        watched,
        at(10, { shows: "MoSilentcopy3" }),
        at(24, {}),
        to(29, { y: watched.y - 2 }),
        to(34, { y: watched.y }),
        at(37, {}),
        to(49, { y: watched.y - 2 }),
        to(61, { y: watched.y }),
      ),
    ],
  },
  sway: [
    ...through([9, tapping], [18, free], [24, edge], [29, edgeUp], [34, edge], [37, edge], [49, edgeUp], [61, edge]),
    { from: 24, there: 29, back: 34, moves: upper({ up: 2 }) },
    { from: 37, there: 49, back: 61, moves: upper({ up: 2 }) },
  ],
  scripts: { 61: (clip) => clip.gotoAndPlay("playvideo") },
});
