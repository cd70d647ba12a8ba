import { at, type Look } from "../../../../kit/definition.ts";
import { page } from "../../../../page/record.ts";
import { leftReach } from "../../../../rigs/heroine/arms.ts";
import { tilted } from "../../../../rigs/heroine/moves.ts";
import { pemmiWaits } from "../../../../words/moods.ts";
import { heard } from "../../../../words/scripts.ts";
import { through } from "../../../../words/sway.ts";
import { dialogue } from "../../../../words/talk.ts";
import { listensTo } from "../listening.ts";
import { bathing, inMilk, leaning } from "./figures.ts";

/** The bubble pops out of her head to the viewer's right. */
export const fromHead = { x: 60, y: -150, scale: 0.224, skew: [0, 180] } as const;

/** She looks aside at her mother. */
export const toMother: Look = { shows: "EyefrontblinkRsidemomcopy", follows: 23, once: true };

const leftAtRest = bathing.places("leftHand", "leftForearm", "leftArm");
const lifting = leftReach({ wrist: [-88, 92] });
const open = leftReach({ wrist: [-98, 44], hand: 10 });
const openHand = { shows: "c_finger", still: 13 };

/** "Mommy, it's so warm in the chocolate!" Her mother answers. */
export const Babyd3 = bathing.pose({
  ...dialogue({
    frames: 80,
    says: ["texbpemmi", 5],
    small: fromHead,
    popped: 7,
    full: { x: 206, y: -212, scale: 0.9 },
    leaves: 72,
    step: { x: 201, y: -208 },
    loop: { from: 39, test: 71, times: 3 },
    voice: true,
    then: () => listensTo("mom2", "knowtalk"),
  }),
  parts: {
    eyes: [{ follows: 2, once: true }, at(7, toMother), at(79, { still: 0 })],
    mouth: [{ shows: "lipsing1", still: 0 }, at(7, { follows: 0 }), at(72, { follows: 23 }), at(79, { still: 0 })],
    leftHand: [{}, at(4, openHand), at(76, { shows: "c_fingercopyddd", still: 0 })],
  },
  sway: [
    { there: 7, until: 72, back: 79, moves: tilted(5) },
    ...through([4, lifting], [7, open], [72, open], [76, lifting], [79, leftAtRest]),
  ],
});

const cheering = leftReach({ elbow: [-86, 14], wrist: [-118, -24], hand: 10 });
const leansBack = { ...leaning(-2), rightHand: { up: 2 }, rightForearm: { up: 2 }, rightArm: { up: 1.5 } };

/** "Wow!" She throws up an arm. Then her mother wants to carry her into the milk. */
export const BabyBathwtrwaitcopy = bathing.pose({
  ...dialogue({
    frames: 49,
    says: ["texbpemmi", 11],
    small: fromHead,
    popped: 7,
    full: { x: 200, y: -196, scale: 0.95 },
    leaves: 41,
    scripts: heard("wowSND", "WowSound", 7, 48),
    then: () => {
      page.showMHint("h_askpemmi1");
      page.currentBaby.gotoAndStop("normal");
    },
  }),
  parts: {
    face: { still: "wet" },
    torso: { shows: "c_bodycopy3S" },
    eyes: [{}, at(7, toMother), at(41, { follows: 1, once: true }), at(48, { shows: "Pemmi1Eyefrontblink", still: 2 })],
    mouth: [{ shows: "lipsing1", still: 0 }, at(7, { follows: 0 }), at(41, { still: 0 })],
    leftForearm: { shows: "hand", still: 1 },
    leftHand: [{ shows: "c_finger", still: 0 }, at(3, { still: 16 }), at(45, { still: 0 })],
  },
  sway: [
    { there: 6, until: 41, back: 48, moves: leansBack },
    ...through([3, open], [6, cheering], [41, cheering], [45, open], [48, leftAtRest]),
  ],
});

/** A bubble that pops out of her head to the viewer's left, away from her mother. */
export const besideHead = (scale: number) => ({
  small: { x: -60, y: -150, scale: 0.17 },
  full: { x: -200, y: -190, scale },
  end: { x: -60, y: -150, scale: 0.19 },
});

const waving = leftReach({ wrist: [-104, 50], hand: -20 });

/** "Yes, Mom!" Her mother asks for music. */
export const Babyyes = inMilk.pose({
  ...dialogue({
    frames: 45,
    says: ["texbpemmi", 8],
    ...besideHead(0.9),
    popped: 7,
    leaves: 37,
    scripts: heard("sayyesSND", "YesSound", 7, 44),
    then: () => {
      page.showMHint("h_music");
      pemmiWaits("normal");
    },
  }),
  parts: {
    eyes: [{ follows: 2, once: true }, at(7, toMother), at(44, { shows: "Pemmi1Eyefrontblink", still: 0 })],
    mouth: [{ shows: "lipsing1", still: 0 }, at(7, { follows: 0 }), at(44, { still: 0 })],
    leftHand: [{}, at(4, openHand), at(41, { shows: "c_fingercopyddd", still: 0 })],
  },
  sway: [
    { there: 7, until: 37, back: 44, moves: tilted(5.2) },
    ...through([4, lifting], [7, waving], [37, waving], [41, lifting], [44, leftAtRest]),
  ],
});
