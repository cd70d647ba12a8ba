/*
 * Builds the massage poses: legs drawn up, giggling, and lying on her tummy, with torso and back
 * clips that have a dry and an oiled frame. Those two clips stop on the dry frame and show oil
 * only once they are sent to frame 1. The poses add small sways to shared figures, and those with
 * drawn-up legs share one bed and one way to raise the hands. Only the waiting pose names its
 * limbs and takes over the scripts that make her face respond to the massage.
 */
import { clip, layer, to } from "../../../kit/definition.ts";
import { blur, shadow } from "../../../kit/effects.ts";
import { leftReach, rightReach } from "../../../rigs/heroine/arms.ts";
import { enjoying } from "../../../rigs/heroine/enjoying.ts";
import { fist } from "../../../rigs/heroine/holding.ts";
import { backHeroine, gigglingHeroine, legsUpHeroine } from "../../../rigs/heroine/lying.ts";
import { bobbing, breathing, heaving, sobbingMouth, tilted } from "../../../rigs/heroine/moves.ts";
import { onlyOn } from "../../../words/drawings.ts";
import { turnedAbout } from "../../../words/look.ts";
import { stop } from "../../../words/scripts.ts";

/**
 * One list for the shine on her front and her back, so a change here alters both.
 */
const oily = [blur(2), shadow("#fff6b0", 0, 0, 4)];

/** Her torso: dry, and with oil on it. */
export const c_bodycopy = clip({
  frames: 2,
  layers: [
    onlyOn(layer("oildisappear", { x: -12, y: 2, scale: [1.6, 1.2], skew: [0, 180], effects: oily }), 1, 2),
    onlyOn(layer("oildisappear", { x: 12, y: 2, scale: [1.6, 1.2], skew: [0, 180], effects: oily }), 1, 2),
    onlyOn(layer("oildisappear", { y: 26, scale: [1.8, 1.3] }), 1, 2),
    layer("_121", { x: -37.8, y: -41.7, scale: [0.512, 0.511] }),
  ],
  scripts: { 0: stop },
});

/** Her back: dry, and gleaming with oil. */
export const babybackbody = clip({
  frames: 2,
  layers: [
    onlyOn(layer("oilp", { y: 56, scale: [3.2, 1.5], alpha: 0.87, effects: oily }), 1, 2),
    layer("_193", { x: -45, y: -10, scale: 0.6 }),
  ],
  scripts: { 0: stop },
});

const bed = [layer("Symbol98copy")];
/**
 * These are the names by which a limb is reached from outside: the test sends "rleg" to "massage"
 * and then watches her face.
 */
const limbs = { leftLeg: "lleg", rightLeg: "rleg", leftHand: "lhand", rightHand: "rhand" };
/**
 * Lifts the two hands alone, both by the same amount; forearms and upper arms keep still.
 */
const arms = (up: number) => ({ leftHand: { up }, rightHand: { up } });

/** Pemmi has drawn up her legs and waits for the massage, and then enjoys it. */
export const bodyBabynormalcopy = legsUpHeroine.pose({
  frames: 25,
  behind: bed,
  names: { ...limbs, ...enjoying.names },
  scripts: enjoying.scripts,
  sway: [
    { there: 12, back: 22, moves: tilted(1.5) },
    { there: 12, back: 24, moves: { suit: { scale: [1.01, 1.02] }, torso: breathing.moves.torso, ...arms(2) } },
  ],
});

/**
 * Only the moves of head and torso are taken from bobbing. Its arm moves are left out, because
 * they would move arms that are meant to rest here.
 */
const { eyes, mouth, face, torso } = bobbing.moves;
/**
 * The sway is back at rest on frame 24, the last of 25, so the loop closes without a jerk.
 */
const watching = { there: 12, back: 24, moves: { eyes, mouth, face, torso, ...arms(1.5) } };

/** She looks about, her legs drawn up. */
export const bodyBabywatchlegup = legsUpHeroine.pose({
  frames: 25,
  parts: { eyes: "Eyefrontblinkwatch03", mouth: { still: 7 } },
  behind: bed,
  sway: watching,
});

/** She is tense, her legs drawn up. */
export const bodyBabyTwatchlegup = legsUpHeroine.pose({
  frames: 25,
  parts: { eyes: "Eyefrontblinktwatch04", mouth: { still: 0 } },
  behind: bed,
  sway: watching,
});

/**
 * Kept by itself because the mouth needs both the tilt and a squeeze: the sobbing pose spreads the
 * tilted mouth again before adding its scale, or the mouth would not follow the head.
 */
const sobbing = tilted(-1.5);

/** She sobs, her legs drawn up. */
export const bodyBabysoblegup = legsUpHeroine.pose({
  frames: 19,
  parts: { eyes: "Eyefrontblinksob01", mouth: { still: 0, scale: sobbingMouth } },
  order: ["eyes", "mouth", "face", "suit", "torso", "leftHand", "rightHand", "leftLeg", "rightLeg"],
  behind: bed,
  sway: [
    { there: 9, back: 17, moves: { ...sobbing, mouth: { ...sobbing.mouth, scale: [1, 0.84] } } },
    { there: 9, back: 18, moves: { torso: heaving.moves.torso, ...arms(3) } },
  ],
});

/**
 * The far end of the wriggle at frame 6. The pose swaps in the fist's pivot for both hands, so
 * that the closed hands sit properly on these wrists.
 */
const flungHigher = {
  ...leftReach({ elbow: [-79, 34], wrist: [-103, -6], hand: 20 }),
  ...rightReach({ elbow: [80, 38], wrist: [102, -4], hand: -20 }),
};

/** A drawn-up leg kicks from the hip. */
const kick = (side: "left" | "right", turn: number) => {
  // The hips lie 27 to either side of the middle, at the same height.
  const hip = [side === "left" ? -27 : 27, 147] as const;
  const parts = [`${side}Gleam`, `${side}Foot`, `${side}Shin`, `${side}Thigh`] as const;
  // All four parts turn about the one hip by the same angle, starting from their resting look in
  // the slots. Turned about their own pivots, foot, shin and thigh would come apart. With 9 for
  // the left leg and 5 for the right, the kicks are uneven.
  return Object.fromEntries(parts.map((part) => [part, turnedAbout(hip, gigglingHeroine.slots[part][1], { turn })]));
};

/** She giggles and wriggles: the massage tickles her tummy. */
export const bodyBabylaughsleep = gigglingHeroine.pose({
  frames: 13,
  parts: { eyes: { still: 8 }, mouth: { still: 7 } },
  behind: [layer("bedline", {}, to(6, { scale: [1.015, 1] }), to(12, { scale: 1 }))],
  sway: [
    {
      there: 6,
      back: 12,
      parts: {
        ...flungHigher,
        leftHand: { ...flungHigher.leftHand, pivot: fist.pivot },
        rightHand: { ...flungHigher.rightHand, pivot: fist.pivot },
      },
    },
    {
      there: 6,
      back: 12,
      moves: { ...tilted(2.7, { up: 3 }), ...kick("left", 9), ...kick("right", 5), torso: { scale: [1.015, 1.01] } },
    },
  ],
});

/** She lies on her tummy and breathes calmly. */
export const bodyBabynormalback = backHeroine.pose({
  frames: 25,
  names: { back: "backbody" },
  sway: {
    there: 12,
    back: 24,
    moves: {
      hair: { turn: -3.2 },
      head: { turn: -3.2 },
      back: { up: 0.8, scale: [1.015, 1] },
      leftArm: { up: 1 },
      rightArm: { up: 1 },
      leftForearm: { up: 1 },
      rightForearm: { up: 1 },
      leftHand: { up: 1 },
      rightHand: { up: 1 },
    },
  },
});
