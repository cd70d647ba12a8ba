/*
 * Plays a phone call as one long pose in which she and her friend speak by turns: she from frame
 * 8, the friend from 91, she from 154, the friend from 209. Bubbles, the friend's stills, her
 * mouth, the talking sounds and the two repeated stretches all rest on these same frame numbers,
 * so moving one turn means moving all of them. Both repeats count in `talkCount`, one after the
 * other.
 */
import { at, layer, to } from "../../../../kit/definition.ts";
import { page } from "../../../../page/record.ts";
import { leftReach } from "../../../../rigs/heroine/arms.ts";
import { dressedHeroine } from "../../../../rigs/heroine/dressed.ts";
import { headAt } from "../../../../rigs/heroine/moves.ts";
import { turnedPoint } from "../../../../words/look.ts";
import { pemmiWaits } from "../../../../words/moods.ts";
import { putBack } from "../../../../words/props.ts";
import { repeatLoop, together } from "../../../../words/scripts.ts";
import { through } from "../../../../words/sway.ts";
import { bubble, talkSound } from "../../../../words/talk.ts";
import { fromHead } from "../saying.ts";

/**
 * The index of the final frame, hence `last + 1` frames in all; the friend's exit, the lowered
 * phone and the closing script all meet on it.
 */
const last = 264;

const itsWords = { x: 379.9, y: -79, scale: 0.814 };
/**
 * `as const` keeps the pivot a pair of numbers instead of a list of any length. The friend slides
 * in to this x from 800.3, beyond the right side.
 */
const window = { x: 383, y: 158.8, scale: 1.017, pivot: [0.1, 91.5] } as const;

/** What is said, by turns: she, her friend, she, her friend. */
const lines = [
  bubble({
    says: ["texbpemmicopy2", 3],
    small: fromHead,
    full: { x: 182.7, y: -268.3, scale: 1 },
    comes: 8,
    leaves: 91,
    left: 99,
    gone: 100,
  }),
  bubble({
    says: ["texbpemmicopy2", 4],
    small: fromHead,
    full: { x: 182.8, y: -284.4, scale: 0.93 },
    comes: 154,
    leaves: 209,
    step: { y: -289.8 },
    left: 217,
    gone: 218,
  }),
  bubble({ says: ["txtmo", 0], small: itsWords, full: { scale: 1.02 }, comes: 91, leaves: 154, left: 162, gone: 163 }),
  bubble({ says: ["txtmo", 1], small: itsWords, full: { scale: 1.02 }, comes: 209, leaves: 250, left: 257, gone: 258 }),
];

/** Her friend looks in from the right while they phone, and talks when it is her turn. */
const friend = layer(
  "cdfr",
  { ...window, x: 800.3, still: 0 },
  to(8, { x: window.x }),
  at(99, { still: 1 }),
  at(154, { still: 0 }),
  at(217, { still: 1 }),
  at(250, { still: 0 }),
  at(257, {}),
  to(last, { x: 797.1 }),
);

/** The phone at her ear, however her head is tilted. */
function listens(turn: number) {
  // The phone's place is turned along with her head, so it stays at her ear.
  const [x, y] = turnedPoint([-84, -2], [0, 25], turn);
  // Her wrist is set 14 below the phone, so the hand follows wherever the tilt takes it.
  const arm = leftReach({ elbow: [-86, 62], wrist: [x, y + 14], after: 180 });
  return { ...headAt(turn), ...arm, phone: { x, y, turn: turn - 84 } };
}
const [upright, tilted] = [listens(0), listens(-2.7)];
/**
 * The phone is split off because it is no part of her figure but a layer before her forearm. It
 * therefore needs keys of its own at 8, 16, 257 and `last`, the same frames as the sway, or it
 * would slip out of her hand.
 */
const { phone: phoneUp, ...start } = upright;
const { phone: phoneTilted, ...leans } = tilted;

/** Her phone rang: it is her friend, who tells her to put on her earrings. */
export const Babyphontalk = dressedHeroine.pose({
  frames: last + 1,
  labels: { continuetalk: 100, continuetalk1: 163 },
  front: [...lines, friend],
  parts: {
    ...start,
    face: { ...start.face, plays: true },
    dress: { still: "withnecklase" },
    mouth: [
      { ...start.mouth, shows: "Babymouth01copy2", still: 1 },
      at(16, { follows: 0 }),
      at(86, { still: 4 }),
      at(162, { follows: 0 }),
      at(209, { still: 0 }),
      at(last, { still: 1 }),
    ],
    leftHand: { ...start.leftHand, still: 4 },
  },
  before: {
    leftForearm: [
      layer("MO1copy2", { ...phoneUp, scale: 1.136 }, at(8, {}), to(16, phoneTilted), at(257, {}), to(last, phoneUp)),
    ],
  },
  sway: through([8, start], [16, leans], [257, leans], [last, start]),
  scripts: together(
    talkSound(16, 91),
    repeatLoop({ count: "talkCount", from: 100, test: 153, times: 3 }),
    talkSound(162, 209),
    repeatLoop({ count: "talkCount", from: 163, test: 208, times: 4 }),
    {
      // Reached once both repeats have let the timeline go on; the friend's last words, from 209,
      // are not repeated. Stopping here holds her in the upright pose while the hint points to the
      // earrings.
      [last]: (clip) => {
        clip.stop();
        putBack(page.currentStep.phone);
        page.showHint("h_earring");
        pemmiWaits("Expnormaldress");
      },
    },
  ),
});
