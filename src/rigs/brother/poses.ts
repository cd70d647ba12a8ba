import { at, copyOf, type Look, layer, to } from "../../kit/definition.ts";
import { shadow } from "../../kit/effects.ts";
import type { Part } from "../../words/figure.ts";
import { type Move, type Point, turnedPoint } from "../../words/look.ts";
import { answersAsOne, letsTapsThrough } from "../../words/props.ts";
import { stop } from "../../words/scripts.ts";
import { stateClip } from "../../words/states.ts";
import type { Sway } from "../../words/sway.ts";
import { farPaw, nearPaw } from "./arms.ts";
import { lyingBrother } from "./figure.ts";

type Slot = keyof typeof lyingBrother.slots;
type Moves = Partial<Record<Slot, Move>>;

/** Lips, eyes and head turn on his neck together. */
const head = (move: Move): Moves => ({ lips: move, upperEye: move, lowerEye: move, head: move });
const nappy = (move: Move): Moves => ({ print: move, flap: move, nappy: move });

/** One of his legs: the thigh turns on the hip, the shin on the knee, and the foot goes along. */
function leg([hip, knee, ankle]: readonly [Point, Point, Point], turn: number, bend: number): [Move, Move, Move] {
  const newKnee = turnedPoint(knee, hip, turn);
  const newAnkle = turnedPoint(turnedPoint(ankle, hip, turn), newKnee, bend);
  const by = (from: Point, to: Point) => ({ right: to[0] - from[0], up: from[1] - to[1] });
  return [{ turn }, { turn: turn + bend, ...by(knee, newKnee) }, { turn: turn + bend, ...by(ankle, newAnkle) }];
}

/** He kicks: both thighs and shins turn by so much. */
function kick(near: Point, far: Point): Moves {
  const [nearThigh, nearShin, nearFoot] = leg(
    [
      [56, 12],
      [80, 24],
      [100, 9],
    ],
    ...near,
  );
  const [farThigh, farShin, farFoot] = leg(
    [
      [60, -22],
      [84, -40],
      [102, -26],
    ],
    ...far,
  );
  return { nearThigh, nearShin, nearFoot, farThigh, farShin, farFoot };
}

/** Calm: his head tilts, his hands and feet play. */
const playing: Sway<Slot> = {
  there: 8,
  back: 16,
  moves: {
    ...head({ turn: -2.8, up: -0.8 }),
    body: { scale: [1.03, 1] },
    ...nappy({ scale: [1.02, 1.01] }),
    nearPalm: { turn: 9, up: 1.6 },
    nearHand: { turn: 4 },
    farPalm: { turn: -8, up: 2 },
    farHand: { turn: -5 },
    ...kick([-6, 12], [5, -12]),
  },
};

/** Kobbi lies awake and calm. */
export const bro_side_babynormalnewnappy = lyingBrother.pose({ frames: 17, sway: playing });

/** He spits up. */
export const bro_side_babymouthwtr = lyingBrother.pose({
  frames: 17,
  parts: { lips: "bro_side_baby_lipscopyaa" },
  before: { lips: [layer("wtrmouth", { x: -18, y: -20, turn: 11 })] },
  sway: playing,
});

/** He laughs; one picture shows him from the nappy on. */
export const bro_sidebabylaughingnewnappy = lyingBrother.pose({
  frames: 17,
  parts: {
    lips: "bro_side_baby_lipscopydfd",
    print: null,
    flap: null,
    nappy: { shows: "Symbol127", x: 72, y: -6 },
    nearFoot: null,
    nearShin: null,
    nearThigh: null,
    farFoot: null,
    farShin: null,
    farThigh: null,
  },
  first: ["nappy"],
  sway: playing,
});

const breath = { up: 1 };

/** He sleeps: he breathes, and letters rise from him. */
export const bro_side_babysleepingnewn = lyingBrother.pose({
  frames: 21,
  parts: {
    upperEye: { still: 8 },
    lowerEye: { still: 8 },
    lips: { shows: "bro_side_baby_lips", still: 0 },
  },
  front: [
    layer("zzzzzzzz", {
      x: -94,
      y: -73,
      scale: 1.45,
      skew: [12, 192],
      effects: [shadow("#ffffff", 0, 0, 10)],
    }),
  ],
  sway: {
    there: 10,
    back: 20,
    moves: {
      ...head(breath),
      ...nappy({ up: 0.6 }),
      body: { up: 0.6, scale: [1.01, 1.021] },
      nearPalm: breath,
      nearHand: breath,
      nearArm: breath,
      farPalm: { up: 2 },
      farHand: { up: 1.6 },
      farArm: { up: 1.4 },
    },
  },
  scripts: { 0: answersAsOne },
});

const fists: Partial<Record<Slot, Part>> = { nearPalm: { still: 1 } };

/** He sobs. */
export const bro_side_babysobbingnewnappy = lyingBrother.pose({
  frames: 21,
  parts: {
    ...fists,
    upperEye: "bro_side_baby_eye_blinksobbing",
    lowerEye: "bro_side_baby_eye_blinksobbingcopy",
    lips: { shows: "bro_side_baby_lips", still: 5 },
  },
  sway: {
    there: 10,
    back: 20,
    moves: {
      ...head({ turn: 5.7, up: 2.4 }),
      lips: { turn: 5.7, up: 2.4, scale: [0.907, 1] },
      body: { scale: [1.02, 1.01] },
      nappy: { scale: [1.015, 1.01] },
      nearPalm: { turn: -18, up: 5, right: 3 },
      nearHand: { turn: 10 },
      farPalm: { turn: 16, up: 4, right: -3 },
      farHand: { turn: 9 },
      ...kick([-8, 16], [8, -18]),
    },
  },
});

/** He cries: shut eyes, tears, and all of him kicks. */
export const bro_side_babynewnappycopy2 = lyingBrother.pose({
  frames: 13,
  parts: {
    ...fists,
    upperEye: { shows: "bro_side_baby_eye_blinkcry", still: 0 },
    lowerEye: "bro_side_baby_eye_blinkcrycopy",
    lips: { shows: "bro_side_baby_lips", still: 1 },
  },
  sway: {
    there: 6,
    back: 12,
    moves: {
      ...head({ turn: 1.5, up: 1 }),
      body: { scale: [1.035, 1] },
      nappy: { scale: [1.02, 1.01] },
      print: { scale: [1.02, 1.01] },
      nearPalm: { turn: -28, up: 8, right: 4 },
      nearHand: { turn: 16 },
      farPalm: { turn: 26, up: 6, right: -4 },
      farHand: { turn: 14 },
      ...kick([-12, 30], [12, -30]),
    },
  },
});

/** Both hands hold the bottle at his mouth. */
const bottle: Look = { x: 15.9, y: -36.7, scale: [0.32, 0.326], skew: [-115.6, -114.1] };
const near = nearPaw({ elbow: [15, -6], wrist: [8, -26] });
const holding = {
  ...near,
  nearPalm: { ...near.nearPalm, still: 1 },
  ...farPaw({ elbow: [30, -55], wrist: [35, -70], hand: 172 }),
};
/** His far hand lies on the bottle as well. */
const first: Slot[] = ["farPalm"];
const sucking: Sway<Slot> = {
  there: 12,
  back: 24,
  moves: { ...head({ turn: 1.4 }), lips: { turn: 1.4, scale: [1.1, 1.08] }, ...kick([-6, 14], [6, -14]) },
};

/** He drinks. */
export const bro_sidebabynewnappy = lyingBrother.pose({
  frames: 25,
  parts: { ...holding, lips: "bro_side_baby_lipscopygg" },
  first,
  before: {
    nearHand: [
      layer(
        "Milk_bottle1",
        { ...bottle, still: 0 },
        to(12, { skew: [-113, -111.5], y: -37.6 }),
        to(24, { skew: bottle.skew, y: bottle.y }),
      ),
    ],
  },
  sway: sucking,
});

/** He finishes the bottle: it is taken away, and he stays so until somebody sends him on. */
export const bro_sidebabynewnappyq = lyingBrother.pose({
  frames: 25,
  parts: { ...holding, lips: "bro_side_baby_lipscopydgfd" },
  first,
  before: {
    nearHand: [
      layer(
        "Milk_bottle1",
        bottle,
        at(16, {}),
        to(23, { x: 13.2, y: -56, skew: [-110.9, -109.4] }),
        at(24, { alpha: 0 }),
      ),
    ],
  },
  sway: [
    sucking,
    {
      from: 18,
      there: 24,
      parts: {
        ...nearPaw({ elbow: [22, -2], wrist: [20, -30] }),
        ...farPaw({ elbow: [30, -55], wrist: [30, -74], hand: 40 }),
      },
    },
  ],
  scripts: { 24: stop },
});

const looks = {
  normal: "bro_side_babynormalnewnappy",
  cry: "bro_side_babynewnappy",
  laugh: "bro_sidebabylaughingnewnappy",
  milk: "bro_sidebabynewnappy",
  milk1: "bro_sidebabynewnappyq",
  sob: "bro_side_babysobbingnewnappy",
  sleeping: "bro_side_babysleepingnewn",
  vomit: "bro_side_babymouthwtr",
};

/** Kobbi in the look that he is sent to. Taps go through him. */
export const crib_02step4 = stateClip({
  states: Object.entries(looks).map(([label, shows]) => ({ label, shows })),
  scripts: { 0: letsTapsThrough },
});
export const crib_02step4copysdf = copyOf("crib_02step4");
