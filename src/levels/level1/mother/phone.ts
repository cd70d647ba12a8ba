import { at, gone, type Look, layer, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { stopSound } from "../../../page/sound.ts";
import { farArm, type Hold, inHand, inLap, nearArm } from "../../../rigs/arm-moves.ts";
import { sittingMother } from "../../../rigs/mother.ts";
import { head } from "../../../rigs/sitting-mother-poses.ts";
import type { Move } from "../../../words/look.ts";
import { dialogue, talking } from "../../../words/talk.ts";
import { end, full, small, speaking } from "./speech.ts";

const atEar: Hold = { elbow: [64, -38], wrist: [54, -77], hand: -16 };
/** How she holds the phone at her ear: its long side along her hand. */
const calling = (hold: Hold): Look => ({ ...inHand(hold, 17), turn: hold.hand - 64, scale: 1.5 });
const call = nearArm(atEar);
const gripping = "mh2copyggggg";

/** She talks on the phone, nodding, until somebody sends her on. */
export const Mom_sitingmotalk = sittingMother.pose({
  frames: 30,
  parts: {
    ...call.parts,
    nearHand: { ...call.parts.nearHand, shows: gripping },
    mouth: { ...speaking, shows: "lipsing", plays: true },
  },
  before: { nearForearm: [layer("MoSilentcopy", calling(atEar))] },
  sway: { there: 14, back: 29, moves: head({ turn: -3 }) },
});

/** Where the phone lies in the room, seen from her. */
const itsPlace: Look = { x: 65.9, y: 36.1, scale: 1.1685, skew: [3, 183] };
const putting: readonly Hold[] = [
  { elbow: [58, -30], wrist: [68, -52], hand: 20 },
  { elbow: [51, -24], wrist: [73, -18], hand: 100 },
  { elbow: [48, -22], wrist: [62, 18], hand: 160 },
  { elbow: [50, -16], wrist: [52, 28], hand: 108 },
];
const puts = nearArm(atEar, ...putting.map((hold, step) => ({ there: 2 * step + 2, ...hold })), {
  there: 11,
  ...inLap,
  hand: 248,
});

/** Kobbi cries: she ends her call and lays the phone beside her. Then she wants him. */
export const Mom_sitingmokeep = sittingMother.pose({
  frames: 12,
  parts: {
    ...puts.parts,
    nearHand: [{ ...puts.parts.nearHand, shows: gripping }, at(9, { shows: "mh2copydfg" })],
    mouth: { ...speaking, shows: "lipsing" },
    eyes: [{ follows: 2 }, at(9, { plays: true })],
  },
  before: {
    nearForearm: [
      layer(
        "MoSilentcopy",
        calling(atEar),
        ...putting.map((hold, step) => to(2 * step + 2, calling(hold))),
        at(9, { shows: "MoSilent", ...itsPlace }),
        gone(11),
      ),
    ],
  },
  sway: [...puts.sways, { there: 5, back: 9, moves: head({ turn: 3 }) }],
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
const palm: Hold = { elbow: [-46, -27], wrist: [-27, 6], hand: 76 };
const edge: Hold = { elbow: [50, -22], wrist: [27, 9], hand: -68 };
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
    ...nearArm(edge).parts,
    ...farArm(palm).parts,
    eyes: [{ shows: "Bmomeye_side" }, at(111, { follows: 3 }), at(118, { plays: true })],
    mouth: talking("lipsing", { from: 7, until: 111, look: speaking }),
  },
  before: { farHand: [layer("MoSilentcopy3", watched)] },
  sway: { there: 7, until: 111, back: 118, moves: head({ turn: -4 }) },
});

const free: Hold = { elbow: [46, -20], wrist: [31, 18], hand: -90 };
const tapping: Hold = { elbow: [50, -22], wrist: [18, 4], hand: -62 };
const hands = {
  near: nearArm(
    free,
    { there: 9, ...tapping },
    { there: 18, ...free },
    { there: 24, ...edge },
    { there: 29, risen: 2 },
    { there: 34, risen: 0 },
    { from: 37, there: 49, risen: 2 },
    { there: 61, risen: 0 },
  ),
  far: farArm(
    palm,
    { from: 24, there: 29, risen: 2 },
    { there: 34, risen: 0 },
    { from: 37, there: 49, risen: 2 },
    { there: 61, risen: 0 },
  ),
};
const upper = (move: Move) => ({ ...head(move), body: move });

/** She taps her phone, and watches the video on it, until somebody sends her on. */
export const Mom_sitingwhatsup = sittingMother.pose({
  frames: 62,
  labels: { playvideo: 37 },
  parts: {
    ...hands.near.parts,
    ...hands.far.parts,
    nearHand: [{ ...hands.near.parts.nearHand, shows: "mh2copySDSDFDSF" }, at(29, { shows: "mh2copydfg" })],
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
    ...hands.near.sways,
    ...hands.far.sways,
    { from: 24, there: 29, back: 34, moves: upper({ up: 2 }) },
    { from: 37, there: 49, back: 61, moves: upper({ up: 2 }) },
  ],
  scripts: { 61: (clip) => clip.gotoAndPlay("playvideo") },
});
