/*
 * Plays the scene in which Pemmi smells the flowers and tells her mother about them. She leans
 * into the scent up to frame 43, turns to her mother between 50 and 57, speaks until 142 and is
 * back at rest on 149. The speech bubble, mouth, eyes, head and left arm are timed separately but
 * change on these same frames. When the dialogue is over, her mother laughs and Pemmi goes back to
 * waiting.
 */
import { at } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { playSound } from "../../../page/sound.ts";
import { leftReach } from "../../../rigs/heroine/arms.ts";
import { standingHeroine } from "../../../rigs/heroine/figures.ts";
import { openHands } from "../../../rigs/heroine/holding.ts";
import { tilted } from "../../../rigs/heroine/moves.ts";
import { through } from "../../../words/sway.ts";
import { dialogue, talking } from "../../../words/talk.ts";

/**
 * The arm's path starts and ends with these places, so it joins the resting figure without a jump.
 */
const atRest = standingHeroine.places("leftHand", "leftForearm", "leftArm");
/** The hand that she holds out is drawn without a wrist: it sits a little further up on her arm. */
const heldOut = ({ leftHand, ...arm }: ReturnType<typeof leftReach>) => ({
  ...arm,
  leftHand: { ...leftHand, pivot: [3.5, -8.5] as const },
});
/**
 * A stop between rest and pointing, so the arm swings outwards instead of going straight. On the
 * way back it needs the other pivot, because the held-out hand is drawn until 149.
 */
const lifting = leftReach({ elbow: [-78, 62], wrist: [-108, 84] });
/**
 * Used for both 57 and 142, which keeps the arm still while she speaks.
 */
const towardsMother = heldOut(leftReach({ elbow: [-80, 56], wrist: [-124, 46], hand: 10 }));

/** She shuts her eyes and breathes in the scent, then turns to her mother: "Oh, these flowers smell so good!" */
export const BabysmellD1 = standingHeroine.pose({
  ...dialogue({
    frames: 150,
    says: ["texbpemmi", 4],
    small: { x: -3.7, y: -154.5, scale: 0.223 },
    full: { x: -146, y: -238, scale: 0.95 },
    comes: 50,
    popped: 57,
    leaves: 142,
    voice: true,
    // Pemmi's own change comes last, after the laugh has started and her mother has been switched;
    // the test expects this order.
    then: () => {
      page.momlaughSND = playSound("MomLaugh");
      page.currentStep.mom1.gotoAndStop("laugh");
      page.currentBaby.gotoAndStop("normal");
    },
  }),
  parts: {
    eyes: [
      { follows: 0 },
      at(7, { still: 8 }),
      at(43, { follows: 9, once: true }),
      at(57, { shows: "EyefrontblinkRsidemom", follows: 23, once: true }),
      at(149, { shows: "Pemmi1Eyefrontblink", plays: true }),
    ],
    mouth: talking("lipsing1", { from: 57, until: 142 }),
    leftHand: [{}, at(57, { shows: "c_fingercopy2ghjghj" }), at(149, { shows: "c_fingercopyddd" })],
    ...openHands,
    legs: { shows: "Pemmi_legs", x: 1, y: 148 },
  },
  sway: [
    {
      there: 20,
      back: 43,
      moves: {
        ...tilted(-3, { up: 2 }),
        dress: { turn: -1 },
        torso: { turn: -1, up: 1 },
        leftArm: { up: 1 },
        rightArm: { up: 1 },
      },
    },
    { from: 50, there: 57, until: 142, back: 149, moves: tilted(-5) },
    ...through(
      [50, atRest],
      [54, lifting],
      [57, towardsMother],
      [142, towardsMother],
      [146, heldOut(lifting)],
      [149, atRest],
    ),
  ],
});
