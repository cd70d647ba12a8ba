import { at, clip, type Key, type Look, layer } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { playSound } from "../../../page/sound.ts";
import { nearReach } from "../../../rigs/mother/arms.ts";
import { motherWithBrother, sittingMother } from "../../../rigs/mother/figures.ts";
import { head } from "../../../rigs/mother/sitting-poses.ts";
import { end, full, small, speaking } from "../../../rigs/mother/sitting-speech.ts";
import { through, toAndFro } from "../../../words/sway.ts";
import { dialogue, talking } from "../../../words/talk.ts";
import { onHerHair, promising } from "./caress.ts";

/** She looks at Pemmi while she talks to her, and ahead before and after. */
const looksAside = (ends: number, back: number): readonly [Look, ...Key[]] => [
  { shows: "Bmomeye_R", follows: 2, once: true },
  at(8, { shows: "Bmomeye_side", still: 0 }),
  at(ends, { follows: 1, once: true }),
  at(back, { shows: "Bmomeye_R", follows: 2, once: true }),
];

const inLap = sittingMother.places("nearArm", "nearForearm", "nearHand");
const onTummy = motherWithBrother.places("nearArm", "nearForearm", "nearHand");

// While she talks her hand and her head go to and fro. They are back whenever the end of a line begins anew.
const later = nearReach({ elbow: [56, -27], wrist: [52, -62], hand: -15 });
const laterWaved = nearReach({ elbow: [57, -27], wrist: [60, -60], hand: 8 });

/** "A little later!" With her hand raised she asks Pemmi to wait. Then her phone rings. */
export const Mom_sitinglip1 = sittingMother.pose({
  ...dialogue({
    frames: 42,
    says: ["texbmomcopy", 0],
    small: { x: 92.4, y: -82.8, scale: 0.275, skew: [2.9, -177.1] },
    full: { x: 155.8, y: -99.7, scale: 1 },
    popped: 7,
    leaves: 34,
    step: { x: 154.8, y: -98 },
    end: { x: 74.5, y: -114.1, scale: 0.13, skew: [0, -180] },
    loop: { from: 7, test: 33, times: 4 },
    then: () => {
      const { mobile, mom } = page.currentStep;
      mobile.gotoAndStop(1);
      page.ringSND = playSound("RingSound", -1);
      playSound("TensedSound");
      page.currentBaby.gotoAndStop("tense");
      page.showMHint("h_mobile");
      mom.gotoAndStop("normal");
    },
  }),
  parts: {
    mouth: talking("lipsing", { from: 7, until: 41, look: speaking }),
    eyes: [
      { follows: 2, once: true },
      at(7, { shows: "Bmomeye_side", follows: 0 }),
      at(41, { shows: "Bmomeye_R", plays: true }),
    ],
  },
  sway: [
    ...toAndFro(
      [7, 20, 34],
      { parts: later, moves: head({ turn: -4, up: 0.6 }) },
      { parts: laterWaved, moves: head({ turn: -1.5, up: 0.6 }) },
    ),
    ...through([41, inLap]),
    { there: 41, moves: head({ turn: 0 }) },
    { there: 7, until: 34, back: 41, moves: { body: { up: 0.6 }, farArm: { up: 0.6 } } },
  ],
});

const wait = nearReach({ elbow: [56, -26], wrist: [72, -56], hand: -9 });
const waitMore = nearReach({ elbow: [58, -27], wrist: [80, -50], hand: 12 });

/** Kobbi has spat up: she turns to Pemmi on the swing and asks her to wait. Then she wants the napkin. */
export const Mom_sitingD1 = motherWithBrother.pose({
  ...dialogue({
    frames: 68,
    says: ["texbmomcopy", 1],
    small: { x: -61.2, y: -115.7, scale: 0.269, turn: 3.1 },
    full: { x: -121.9, y: -115, scale: 1 },
    popped: 7,
    leaves: 60,
    step: { x: -122.6, y: -121 },
    end: { x: -61.2, y: -115.7, scale: 0.27 },
    loop: { from: 7, test: 59, times: 4 },
    then: () => {
      page.showMHint("h_napkin");
      page.currentBaby.gotoAndStop("swingsob");
      page.currentStep.mom.gotoAndStop("normalkobbi");
    },
  }),
  parts: {
    brother: "bro_side_babymouthwtr",
    mouth: talking("mouthmcopy2", { from: 7, until: 60 }),
    eyes: [
      { shows: "Bmomeye_bottumkobbi", follows: 1 },
      at(7, { shows: "Bmomeye_sideR", still: 0 }),
      at(60, { follows: 1 }),
      at(67, { shows: "Bmomeye_bottumkobbi", follows: 1 }),
    ],
  },
  sway: [
    ...toAndFro(
      [7, 20, 33, 46, 60],
      { parts: wait, moves: head({ turn: 4 }) },
      { parts: waitMore, moves: head({ turn: 1 }) },
    ),
    ...through([67, onTummy]),
    { there: 67, moves: head({ turn: 0 }) },
  ],
});

const calm: Look = { shows: "_56", x: -21.1, y: -8.3, scale: 0.34 };
const wide: Look = { shows: "_66", x: -22.4, y: -11.7 };
const narrow: Look = { shows: "_68", x: -14.7, y: -9.3 };

/** Her mouth as she explains something: calm, wide, narrow, half open. */
export const mouthmcopy2 = clip({
  frames: 43,
  layers: [
    layer(
      "_56",
      calm,
      at(4, wide),
      at(7, narrow),
      at(10, calm),
      at(14, wide),
      at(17, calm),
      at(22, narrow),
      at(25, { shows: "_110", x: -21.3, y: -8.9 }),
      at(29, calm),
      at(33, wide),
      at(37, calm),
    ),
  ],
});

const come = nearReach({ elbow: [56, -27], wrist: [15, -40], hand: 11 });
const comeOn = nearReach({ elbow: [55, -25], wrist: [22, -48], hand: -12 });

/** "Pemmi, now it is bath time!" She waves her nearer. */
export const Mom_sitinglip3 = motherWithBrother.pose({
  ...dialogue({
    frames: 66,
    says: ["texbmomcopy", 3],
    small,
    full: { x: 161, y: -102.7, ...full },
    leaves: 58,
    end,
    loop: { from: 34, test: 57, times: 3 },
    then: () => {
      page.currentBaby.gotoAndStop("sayno");
      page.currentStep.mom.gotoAndStop("normalkobbi");
    },
  }),
  parts: {
    nearHand: [{}, at(8, { shows: "mh2copydfgdfg", still: 3 }), at(65, { shows: "mh2copydfg", still: 0 })],
    mouth: talking("lipsing", { until: 58, look: speaking }),
    eyes: looksAside(58, 65),
  },
  sway: [
    ...toAndFro(
      [10, 22, 34, 46, 58],
      { parts: come, moves: head({ turn: -4 }) },
      { parts: comeOn, moves: head({ turn: -1.5 }) },
    ),
    ...through([65, onTummy]),
    { there: 65, moves: head({ turn: 0 }) },
    { there: 8, until: 58, back: 65, moves: { farArm: { turn: -1.5 } } },
  ],
});

const tells = nearReach({ elbow: [55, -25], wrist: [64, -55], hand: -28 });
const tellsMore = nearReach({ elbow: [57, -26], wrist: [74, -48], hand: -4 });

/** "But a warm bath feels so lovely!" Her open hand tells it too. */
export const Mom_sitinglip4 = motherWithBrother.pose({
  ...dialogue({
    frames: 92,
    says: ["texbmomcopy", 4],
    small,
    full: { x: 160.8, y: -99.7, ...full },
    leaves: 84,
    end,
    loop: { from: 44, test: 83, times: 3 },
    then: () => {
      page.currentBaby.gotoAndStop("dontlove");
      page.currentStep.mom.gotoAndStop("normalkobbi");
    },
  }),
  parts: {
    nearHand: [{}, at(8, { shows: "mh2copysssssssssss" }), at(91, { shows: "mh2copydfg" })],
    mouth: talking("lipsing", { until: 84, look: speaking }),
    eyes: looksAside(84, 91),
  },
  sway: [
    ...toAndFro(
      [8, 26, 44, 54, 64, 74, 84],
      { parts: tells, moves: head({ turn: -3.5, up: 0.5 }) },
      { parts: tellsMore, moves: head({ turn: -1, up: 0.5 }) },
    ),
    ...through([91, onTummy]),
    { there: 91, moves: head({ turn: 0 }) },
  ],
});

/** She promises Pemmi a special bath, with flowers, milk and lots of toys, her hand on Pemmi's hair. */
export const Mom_sitinglip5 = motherWithBrother.pose({
  ...dialogue({
    frames: 92,
    says: ["texbmomcopy", 5],
    small,
    full: { x: 160.7, y: -96.7, ...full },
    leaves: 90,
    end,
    loop: { from: 39, test: 83, times: 3 },
    then: () => {
      page.hurraySND = playSound("HurraySound");
      page.currentBaby.gotoAndStop("hurray");
      page.currentStep.mom.gotoAndStop("normalkobbi");
    },
  }),
  parts: {
    ...onHerHair,
    mouth: talking("lipsing", { until: 84, look: speaking }),
    eyes: looksAside(84, 91),
  },
  sway: [
    ...promising,
    ...toAndFro([8, 23, 39, 50, 61, 72, 84], { moves: head({ turn: -5 }) }, { moves: head({ turn: -2 }) }),
    { there: 91, moves: head({ turn: 0 }) },
  ],
});

const refusing = nearReach({ elbow: [56, -26], wrist: [64, -62] });

/** "No": she wags her finger and shakes her head a little. */
export const Mom_sitingNoR = sittingMother.pose({
  frames: 19,
  parts: {
    ...refusing,
    nearHand: { ...refusing.nearHand, shows: "mh2copydfd", still: 2, pivot: [8.9, -17.6], skew: [213.7, 213.7] },
    eyes: "Bmomeye_tense",
    mouth: { shows: "mouthmcopy", still: 4 },
  },
  sway: { there: 9, back: 18, moves: { ...head({ turn: -3 }), nearHand: { turn: -28.2 } } },
});
