/*
 * Turns short descriptions of the mother's spoken lines into full poses. `talk` joins the speech
 * bubble from `dialogue` with moving lips, a tilted head and one raised arm, all timed by the same
 * `leaves` and `frames`. When a line is over, its `then` sets the next hint or Pemmi's mood and
 * finally puts the mother back to "normal", which takes the talk itself out of view.
 */
import { at, type Look } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { motherLeftReach, motherRightReach } from "../../../rigs/mother/arms.ts";
import { standingMother } from "../../../rigs/mother/figures.ts";
import { neck } from "../../../rigs/mother/moves.ts";
import type { Part } from "../../../words/figure.ts";
import { movedAsOne } from "../../../words/look.ts";
import { pemmiWaits } from "../../../words/moods.ts";
import { turnTo } from "../../../words/props.ts";
import { through } from "../../../words/sway.ts";
import { type Dialogue, dialogue, talking } from "../../../words/talk.ts";

/**
 * The three omitted fields are those `talk` fills in itself: `frames` falls back to 81, `says` is
 * made from `line`, and `small` has a default place.
 */
interface Talk extends Omit<Dialogue, "frames" | "says" | "small"> {
  frames?: number;
  line: number;
  /** Where the bubble pops out of her head. */
  small?: Look;
  eyes: { leftEye: Part; rightEye: Part };
  /** How she holds an arm while she talks, and that arm at rest. */
  arm: readonly [raised: Partial<typeof hanging>, hanging: Partial<typeof hanging>];
  /**
   * One hand only, on the same side as `arm`: the left for Mom_D1, the right for the other talks.
   */
  hand: { leftHand: Part } | { rightHand: Part };
  turn?: number;
}

/**
 * Used twice, for the mouth within the turning head and for the lips that are shown there, so both
 * start from the same place.
 */
const speaking = { x: 18.1, y: -28.3, scale: 0.95, skew: [0, 0] } as const;
const head = { ...standingMother.places("leftEye", "rightEye", "face", "hair"), mouth: speaking };
const leftArm = standingMother.places("leftArm", "leftForearm", "leftHand");
const rightArm = standingMother.places("rightArm", "rightForearm", "rightHand");
/**
 * Gives `arm` its part names, left and right; `Partial` lets a talk name one side and leave the
 * other alone.
 */
const hanging = { ...leftArm, ...rightArm };

/** She says one line, with her head tilted and a hand raised. */
function talk({ line, frames = 81, eyes, arm: [up, low], hand, turn = 5.3, ...rest }: Talk) {
  // Read from `rest` without being taken out, because `dialogue` needs it as well.
  const { leaves } = rest;
  // Eyes, face, hair and mouth turn together about the neck, so they keep their distances; the arm
  // is added afterwards and does not turn with them.
  const there = { ...movedAsOne(head, neck, { turn }), ...up };
  // Stands before `...rest` in the call below, so a talk's own `small` wins, as in Mom_D2, whose
  // bubble comes out mirrored on the other side.
  const small = { x: -64.4, y: -54.4, scale: 0.312 };
  // She reaches the raised pose on frame 8, holds it until `leaves` and is at rest on the last
  // frame: 73 to 80 in a talk of 81 frames. A loop has to lie within the held stretch, as 29 to 72
  // does, or her head and arm would jump when it goes back.
  return standingMother.pose({
    ...dialogue({ frames, says: ["texbmomcopy2", line], small, ...rest }),
    parts: { ...eyes, ...hand, mouth: talking("lipsing", { until: leaves, look: speaking }) },
    sway: through([8, there, 1], [leaves, there], [frames - 1, { ...head, ...low }, 1]),
  });
}

/** She looks ahead, and down at the end. */
const ahead = (left: string, down: string, last = 80) => ({
  leftEye: [{ shows: left }, at(last, { shows: down, still: 1 })] as const,
  rightEye: [{}, at(last, { shows: "mom_eye_01lookdowncopy", still: 1 })] as const,
});

/**
 * Called last in each `then`, with the mother who is speaking: `mom1` for Mom_D2, `mom2` for the
 * others.
 */
const motherWaits = (name: "mom1" | "mom2") => page.currentStep[name].gotoAndStop("normal");
const inviting = motherRightReach({ wrist: [84, 22] });
const raised = motherRightReach({ wrist: [64, 10] });
/**
 * The frames are fixed and do not follow a talk's length: 8 is when the arm is up, and 80 is the
 * last of 81 frames. In Mom_D3, with 89 frames, the hand changes back one frame before `leaves`.
 */
const openHand = { rightHand: [{ shows: "hand_1", still: 0 }, at(8, { still: 3 }), at(80, { still: 0 })] as const };

/** "Now let's wipe the face pack off!" */
export const Mom_D2 = talk({
  line: 0,
  small: { x: 81.6, y: -57.8, scale: 0.261, skew: [0, 180] },
  full: { x: 147, y: -80, scale: 0.95 },
  leaves: 73,
  end: { x: 81.6, y: -57.8, scale: 0.26 },
  loop: { from: 29, test: 72, times: 2 },
  eyes: {
    leftEye: [
      { shows: "mom_eye_01_1", follows: 1, once: true },
      at(8, { shows: "mom_eye_01sideR_1", follows: 9, once: true }),
      at(73, { shows: "mom_eye_01lookdowncopy_1", still: 1 }),
    ],
    rightEye: [
      { follows: 1, once: true },
      at(8, { shows: "mom_eye_01sideR", follows: 9, once: true }),
      at(73, { shows: "mom_eye_01lookdowncopy", still: 1 }),
    ],
  },
  arm: [inviting, rightArm],
  hand: openHand,
  then: () => {
    page.showHint("h_wipe");
    page.responseTime = 0;
    motherWaits("mom1");
  },
});

/** "I knew it! And next comes a milk bath!" Now Pemmi wants to taste the chocolate. */
export const Mom_D1 = talk({
  line: 1,
  small: { x: -64.4, y: -49.2, scale: 0.3 },
  full: { x: -127, y: -40, scale: 0.92 },
  leaves: 73,
  end: { x: -64.4, y: -54.4, scale: 0.31 },
  loop: { from: 34, test: 72, times: 4 },
  eyes: ahead("mom_eye_01copy2", "mom_eye_01lookdowncopy3"),
  arm: [motherLeftReach({ wrist: [-44, 28] }), leftArm],
  hand: { leftHand: [{ shows: "mh2", still: 3 }, at(8, { still: 6 }), at(80, { still: 3 })] },
  then: () => {
    // The hint gets its place before it is shown, so it does not appear where the last one was.
    turnTo(page.currentStep.hint, 350, 190);
    page.showHint("h_mousee");
    pemmiWaits("normal");
    motherWaits("mom2");
  },
});

/** "Now hop into the milk bath!" */
export const Mom_D3 = talk({
  line: 2,
  frames: 89,
  full: { x: -127, y: -40, scale: 0.92 },
  leaves: 81,
  end: { x: -64.4, y: -47.3, scale: 0.3 },
  eyes: ahead("mom_eye_01copy3", "mom_eye_01lookdowncopy4", 88),
  arm: [inviting, rightArm],
  hand: openHand,
  then: () => {
    page.currentBaby.gotoAndStop("wow");
    motherWaits("mom2");
  },
});

/** "Shall we dance in the rain?" */
export const Mom_Dance = talk({
  line: 3,
  full: { x: -125, y: -42, scale: 0.92 },
  leaves: 73,
  end: { x: -64.4, y: -54.4, scale: 0.31 },
  loop: { from: 39, test: 72, times: 2 },
  eyes: {
    leftEye: [
      { shows: "mom_eye_01copy4", follows: 1 },
      at(8, { shows: "mom_eye_01sideRcopy2", follows: 14 }),
      at(73, { shows: "mom_eye_01copy4", plays: true }),
    ],
    rightEye: [
      { follows: 1 },
      at(8, { shows: "mom_eye_01sideR", follows: 14 }),
      at(73, { shows: "mom_eye_01", plays: true }),
    ],
  },
  turn: 7.5,
  arm: [raised, rightArm],
  hand: openHand,
  then: () => {
    page.currentBaby.gotoAndStop("yesdance");
    motherWaits("mom2");
  },
});

/** "Lovely dance, dear! I'll be right back!" She wants to go to the door. */
export const Mom_D3copy = talk({
  line: 4,
  full: { x: -127, y: -40, scale: 0.92 },
  leaves: 73,
  end: { x: -64.4, y: -50.6, scale: 0.3 },
  loop: { from: 29, test: 72, times: 3 },
  eyes: ahead("mom_eye_01copy6", "mom_eye_01lookdowncopy8"),
  arm: [raised, rightArm],
  hand: openHand,
  // `mhint` is not moved first, unlike in Mom_laugh, so this hint does not set a place of its own.
  then: () => {
    page.showMHint("h_door");
    motherWaits("mom2");
  },
});
