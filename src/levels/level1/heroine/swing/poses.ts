/*
 * Builds the looping poses of the heroine on the swing, from calm to crying and rocking, by giving
 * swingHeroine.pose her parts, the front-to-back order of those that come first, and a sway. The
 * sway goes out by the frame "there" and is home by "back", which is the last frame of the pose,
 * so the loop closes without a jump; change the two with "frames". The sobbing and rocking poses
 * also count their passes and then send page.currentBaby on to the other, sharing the sound kept
 * in page.sobbingSND.
 */
import { layer, to } from "../../../../kit/definition.ts";
import { page } from "../../../../page/record.ts";
import { playSound, stopSound } from "../../../../page/sound.ts";
import { lapReach, ropeReach } from "../../../../rigs/heroine/arms.ts";
import { head, leaning, nod, swingHeroine } from "../../../../rigs/heroine/on-swing.ts";
import { type Move, turnedAbout } from "../../../../words/look.ts";
import { passes } from "../../../../words/scripts.ts";

/**
 * One move goes to hand, forearm and upper arm alike, so the arm shifts as a whole and its joints
 * stay together.
 */
const nearArm = (move: Move) => ({ nearHand: move, nearForearm: move, nearArm: move });
/**
 * Left out of the calm pose, where the far arm stays still while the near one rises by 0.8.
 */
const farArm = (move: Move) => ({ farHand: move, farForearm: move, farArm: move });
/**
 * For poses where bodice and body rise equally. Crying lifts them by 1.6 and 0.4, so it names them
 * apart.
 */
const chest = (move: Move) => ({ dressTop: move, body: move });

/** Her lap lies before the arm that holds the rope. */
const lapBeforeFarArm = [
  ...head,
  "nearHand",
  "nearForearm",
  "nearArm",
  "dressTop",
  "body",
  "legs",
  "dressBand",
] as const;

/** Calm on the swing. */
export const Babystnd34sittingnormalC = swingHeroine.pose({
  frames: 24,
  parts: { mouth: "leaps34copyd" },
  first: [...head, "nearHand", "nearForearm", "dressTop"],
  behind: [layer("Symbol33", leaning), layer("Swi1", leaning)],
  sway: {
    there: 11,
    back: 23,
    moves: { ...nod(2.2), ...chest({ up: 0.7 }), dressBand: { up: 0.7 }, ...nearArm({ up: 0.8 }) },
  },
});

/**
 * Spread first into the crying pose's parts for the sake of the upper arms. The hands and forearms
 * are then named again with another drawing, and since a later key replaces the whole earlier
 * entry, they must spread their place from here once more.
 */
const fists = {
  ...lapReach({ elbow: [88, 48], wrist: [104, 4] }),
  ...ropeReach({ elbow: [-62, 58], wrist: [-92, 20] }),
};
/**
 * Both wrists come inwards by frame 4, the near one from x 104 to 85 and the far one from -92 to
 * -78, and are back at 8. The head and chest sway on the same frames.
 */
const fistsIn = {
  ...lapReach({ elbow: [88, 46], wrist: [85, 9], hand: -50 }),
  ...ropeReach({ elbow: [-60, 52], wrist: [-78, 12], hand: 60 }),
};

/** Crying: she swings her fists. */
export const Babystnd34sittingcryC = swingHeroine.pose({
  frames: 9,
  parts: {
    ...fists,
    leftEye: { shows: "Eye02copy", still: 0 },
    rightEye: { shows: "Eye01copy", still: 0 },
    mouth: { shows: "leaps34", still: 2, scale: 1.4 },
    nearHand: { shows: "bpaw", ...fists.nearHand, still: 1 },
    farHand: { shows: "bpaw", ...fists.farHand, still: 1 },
    nearForearm: { shows: "bhand1", ...fists.nearForearm, still: 3 },
    farForearm: { shows: "bhand1", ...fists.farForearm, still: 3 },
  },
  first: [...head, "dressTop", "nearHand", "nearForearm", "nearArm", "body", "legs", "dressBand"],
  sway: [
    { there: 4, back: 8, parts: fistsIn },
    { there: 4, back: 8, moves: { ...nod(4), dressTop: { up: 1.6 }, dressBand: { up: 1.6 }, body: { up: 0.4 } } },
  ],
});

/** Laughing. */
export const Babystnd34sittinglaughC = swingHeroine.pose({
  frames: 13,
  parts: { mouth: "leaps34copysssssss" },
  sway: {
    there: 6,
    back: 12,
    moves: { ...nod(4, { up: 3.4 }), ...chest({ up: 2 }), ...nearArm({ up: 3 }), ...farArm({ up: 2.4 }) },
  },
});

/**
 * Shared by the watching and the tense pose, so both must keep 25 frames. Their eye clips last 75,
 * three of these loops.
 */
const watches = {
  there: 12,
  back: 24,
  moves: { ...nod(1, { up: 2 }), ...chest({ up: 1.3 }), ...nearArm({ up: 2.2 }), ...farArm({ up: 2.2 }) },
};

/** Watching. */
export const Babystnd34sittingwatchC = swingHeroine.pose({
  frames: 25,
  parts: { leftEye: "Eyebkinkwatch", rightEye: "Eyeblinkwacth1", mouth: "leaps34copyddddddddddd" },
  first: [...head, "nearHand", "nearForearm", "nearArm", "dressTop", "legs", "dressBand"],
  sway: watches,
});

/** Tense. */
export const Babystnd34sittingtenseC = swingHeroine.pose({
  frames: 25,
  parts: { leftEye: "Eyebkinkwatchtense", rightEye: "Eyeblinkwacthtense1", farHand: { shows: "bpaw", still: 12 } },
  first: lapBeforeFarArm,
  sway: watches,
});

/**
 * Shared by both sobbing poses, which differ only in their scripts. The mouth stands after nod so
 * that its own move, squashed to 0.853 of its height at frame 9, is the one that counts.
 */
const sobbing = {
  frames: 20,
  parts: { leftEye: "Eyebkinksobbing", rightEye: "Eyeblinksobbing1", mouth: { scale: [1.278, 1.278] } },
  first: lapBeforeFarArm,
  sway: {
    there: 9,
    back: 19,
    moves: {
      ...nod(2, { right: 1, up: 4.5 }),
      mouth: { turn: 2, right: 1.8, up: 5.5, scale: [1, 0.853] },
      ...chest({ up: 2.2 }),
      ...nearArm({ up: 3 }),
      ...farArm({ up: 3.9, right: 1.3 }),
    },
  },
} as const;

/** Sobbing. */
export const Babystnd34sittingsobingC = swingHeroine.pose(sobbing);

/** She sobs because the swing does not go. After two sobs she tries again. */
export const Babystnd34sittingsobingCtry = swingHeroine.pose({
  ...sobbing,
  scripts: passes({
    count: "sobCount",
    last: 19,
    times: 2,
    // Runs after two passes of 20 frames; "last" has to stay the final frame, 19.
    then: () => {
      // The rocking pose stores a new sound in this field whenever it gives up, so the old one has
      // to be stopped while it can still be reached.
      stopSound(page.sobbingSND);
      page.currentBaby.gotoAndStop("trying");
    },
  }),
});

/** What hangs from the beam swings about its upper end. */
const hanging = { ...leaning, pivot: [-100, -338] } as const;
/**
 * Where Swi2 hangs. Only its turn changes at frame 10, so frame 20 need not repeat this place,
 * while the layers behind her also shift and must return to x 0, y 0 and scale 1.
 */
const rope = { x: -184.1, y: -300.6 };

/** She rocks to make the swing go. After three tries she sobs; if Kobbi is being fed then, he throws up. */
export const Babystnd34sittingtryswing = swingHeroine.pose({
  frames: 21,
  first: [...head, "nearHand", "nearForearm", "dressTop", "legs"],
  front: [layer("Swi2", { ...hanging, ...rope }, to(10, { turn: -13.3 }), to(20, leaning))],
  behind: [
    layer(
      "cshado",
      leaning,
      to(10, { x: -17.5, y: 3.4, scale: [1, 0.97], skew: [-18.2, -16.9] }),
      to(20, { x: 0, y: 0, scale: 1, ...leaning }),
    ),
    layer(
      "Swi1",
      leaning,
      to(10, { x: -7.9, y: 1.8, scale: 1.01, turn: -13.4 }),
      to(20, { x: 0, y: 0, scale: 1, ...leaning }),
    ),
  ],
  sway: {
    there: 10,
    back: 20,
    moves: {
      ...nod(-6.4, { right: -13, up: -9 }),
      dressTop: { right: -11.6, up: -6.4, turn: -2 },
      body: { right: -11, up: -6, turn: -2 },
      dressBand: { right: -10.6, up: -5.5, turn: 2 },
      legs: turnedAbout([15, 165], {}, { right: -14.8, up: -8.9, turn: 4.7 }),
      ...nearArm({ right: -12, up: -6, turn: -3 }),
      ...farArm({ right: -11, up: -3, turn: -3 }),
    },
  },
  scripts: passes({
    count: "tryCount",
    last: 20,
    times: 3,
    // Three passes of 21 frames come first.
    then: () => {
      // Read when the tries are over, not when the pose is built, so it is the mother of the step
      // then running.
      const { mom } = page.currentStep;
      // Under a label other than "milk" she is left as she is.
      if (mom.currentLabel === "milk") mom.gotoAndStop("vomit");
      // Kept on the page because the sobbing pose, not this one, stops it.
      page.sobbingSND = playSound("SobSound");
      page.currentBaby.gotoAndStop("swingsob");
    },
  }),
});
