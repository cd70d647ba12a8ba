import { at } from "../../kit/definition.ts";
import { page } from "../../page/record.ts";
import { limb } from "../../words/limb.ts";
import { pemmiWaits, wetCheck } from "../../words/moods.ts";
import { repeatLoop, together } from "../../words/scripts.ts";
import { leftReach, rightReach } from "./arms.ts";
import { enjoying } from "./enjoying.ts";
import { seatedHeroine } from "./figures.ts";
import { fist } from "./holding.ts";
import { bobbing, breathing, heaving, laughing, sobbingMouth } from "./moves.ts";

/** On the bed and the chair her face and torso can be wet. */
export const canBeWet = { names: { face: "face", torso: "body" }, scripts: wetCheck("face", "body") };

/** Pemmi sits calmly. While her cheeks are massaged she enjoys it. */
export const bodyBabynormal03 = seatedHeroine.pose({
  frames: 25,
  names: { ...canBeWet.names, ...enjoying.names },
  scripts: together(canBeWet.scripts, enjoying.scripts),
  parts: { mouth: { shows: "Babymouth01", still: 1 } },
  sway: breathing,
});

/** She watches. */
export const bodyBabyhappysitcopy = seatedHeroine.pose({
  frames: 25,
  ...canBeWet,
  parts: { eyes: "Babyst4happy", mouth: "Babymouth01copy32" },
  sway: bobbing,
});

/** She is tense. */
export const bodyBabytense = seatedHeroine.pose({
  frames: 25,
  ...canBeWet,
  parts: { eyes: "Babyst4tense", mouth: "Babymouth01copy3000" },
  sway: bobbing,
});

/** She sobs, and blinks once with each sob. */
export const bodyBabysobbingsitcopy = seatedHeroine.pose({
  frames: 19,
  ...canBeWet,
  parts: {
    eyes: [{ shows: "Babycrysobing", follows: 0, once: true }, at(9, { still: 0 })],
    mouth: { shows: "Babymouth01", scale: sobbingMouth },
  },
  sway: heaving,
});

/** She laughs. After four passes her mother wants to massage her face. */
export const bodyBabynormal03copy = seatedHeroine.pose({
  frames: 11,
  parts: {
    eyes: { still: 0 },
    mouth: { shows: "Babymouth01copy32", scale: [0.966, 0.801] },
    face: "Babyface1copy",
    torso: "c_body",
  },
  sway: {
    ...laughing,
    moves: { ...laughing.moves, mouth: { turn: 1.5, right: 0.8, up: 2, scale: [1, 1.211] } },
  },
  scripts: repeatLoop({
    count: "laughCount",
    test: 10,
    times: 4,
    then: () => {
      page.showMHint("h_face");
      pemmiWaits("normalsit");
    },
  }),
});

const up = {
  ...leftReach({ elbow: [-84, 16], wrist: [-110, -20], hand: -40 }),
  ...rightReach({ elbow: [85, 20], wrist: [109, -18], hand: 40 }),
};

/** Her left arm is the right one's drawing turned over. */
const turnedOver = limb({ joint: [-4.5, -20.5], end: [4.6, 16.4], across: 1, mirrored: true }, [-43, 40], [-84, 16]);

/** Twice in a loop her arms pump and her hands flap. */
const flailing = [0, 8].map((from) => ({
  from,
  there: from + 4,
  back: from + 8,
  moves: {
    leftHand: { turn: 84, up: 5 },
    rightHand: { turn: -84, up: 5 },
    leftForearm: { up: 4, turn: 4 },
    rightForearm: { up: 4, turn: -4 },
    leftArm: { up: 1.5, turn: 3 },
    rightArm: { up: 1.5, turn: -3 },
    torso: { up: 1.5, scale: [1, 1.009] as const },
  },
}));

/** She cries, her arms in the air. */
export const crying = {
  frames: 17,
  parts: {
    eyes: "Babycryexpression",
    mouth: { shows: "Babymouth01", still: 4 },
    leftHand: { shows: "c_finger", ...up.leftHand, ...fist },
    rightHand: { shows: "c_finger", ...up.rightHand, ...fist },
    leftForearm: { shows: "hand", ...up.leftForearm, still: 4 },
    rightForearm: { shows: "hand", ...up.rightForearm, still: 4 },
    leftArm: { shows: "Babyhand01a", ...turnedOver },
    rightArm: up.rightArm,
  },
  sway: [
    {
      there: 8,
      back: 16,
      moves: {
        eyes: { turn: 2.2, right: 3.2 },
        mouth: { turn: 2.2, right: 1.1 },
        face: { turn: 2.2, right: 4.1 },
      },
    },
    ...flailing,
  ],
} as const;
export const bodyBabycrysitcopy = seatedHeroine.pose({ ...crying, ...canBeWet });
