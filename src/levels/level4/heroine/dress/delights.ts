import { at, layer } from "../../../../kit/definition.ts";
import { stands, standsBare } from "../../../../rigs/heroine/stance.ts";
import { onTiptoe, turnFrames } from "../../../../rigs/heroine/twirl.ts";
import type { Point } from "../../../../words/look.ts";
import type { Delight } from "./delight.ts";

const looksDown = "Eyefrontblinkbuttom01";
const looksUp = "Pemmi1Eyefrontblink";

/** Her skirt held out at both sides; she leans to one of them. */
const holdsSkirt = (lean: number) =>
  standsBare({
    hip: [-lean * 1.4, 3],
    lean,
    nod: lean * 1.3,
    left: { elbow: [-84, 72], wrist: [-82, 110], hand: 10 },
    right: { elbow: [84, 72], wrist: [82, 110], hand: -10 },
    skirt: [1.16, 1],
  });

/** After this frame she turns round. */
export const dressTurn = 9;

/** Her dress: she catches her breath, turns round in it and lets the skirt swing. */
export const newDress: Delight = {
  sound: "WowSound",
  frames: 40,
  eyes: [at(1, { shows: looksDown }), at(6, { shows: looksUp })],
  mouth: [at(2, { still: 8 }), at(6, { still: 7 })],
  stops: [
    [
      5,
      standsBare({
        hip: [0, 13],
        left: { wrist: [-34, 78] },
        right: { wrist: [34, 78] },
        leftLeg: { knee: [-8, 5] },
        rightLeg: { knee: [8, 5] },
      }),
      0.6,
    ],
    [dressTurn, standsBare(onTiptoe), 0.5],
    [dressTurn + turnFrames + 1, standsBare(onTiptoe)],
    [23, holdsSkirt(0), 0.5],
    [28, holdsSkirt(-6), 0.5],
    [34, holdsSkirt(6), 0.5],
  ],
};

/** Both hands under the heart of her necklace, her head bent to one side. */
const cups = (nod: number, up = 0) =>
  standsBare({
    hip: [0, 2 - up / 3],
    nod,
    left: { elbow: [-66, 78 - up], wrist: [-33, 94 - up], hand: -24 },
    right: { elbow: [66, 78 - up], wrist: [33, 94 - up], hand: 24 },
  });

/** Her necklace: its heart beats between her hands, and she beams. */
export const newNecklace: Delight = {
  sound: "ShortLaugh",
  frames: 36,
  eyes: [at(2, { shows: looksDown }), at(22, { shows: looksUp })],
  mouth: [at(5, { still: 7 })],
  front: [layer("beatingHeart", at(6, { x: 0, y: 64 }))],
  stops: [
    [6, cups(-4), 0.6],
    [13, cups(3, 4), 0.4],
    [20, cups(-3), 0.4],
    [25, standsBare({ hip: [0, -5], nod: 3, left: { wrist: [-108, 20] }, right: { wrist: [108, 20] } }), 0.7],
  ],
};

/** She shows one ear, her hand beside it. */
const showsEar = (side: 1 | -1) => {
  const up = { wrist: [104 * side, 2], hand: 10 * side } as const;
  const hangs = { wrist: [56 * side * -1, 116] } as const;
  return standsBare({
    hip: [-5 * side, 0],
    lean: 2 * side,
    nod: -9 * side,
    left: side < 0 ? up : hangs,
    right: side > 0 ? up : hangs,
  });
};

/** Where her earrings hang. */
const ear = [90, -14] as const satisfies Point;

/** Her earrings: she shakes her head so that they swing and flash, first one, then the other. */
export const newEarrings: Delight = {
  sound: "ShortLaugh",
  frames: 36,
  mouth: [at(3, { still: 7 })],
  front: [
    layer("flash", at(6, { x: ear[0] - 2, y: ear[1] - 14, scale: 1.3 })),
    layer("flash", at(18, { x: -ear[0] + 2, y: ear[1] - 14, scale: 1.3 })),
  ],
  stops: [
    [6, showsEar(1), 0.6],
    [12, showsEar(1)],
    [18, showsEar(-1), 0.4],
    [24, showsEar(-1)],
    [28, standsBare({ nod: -5, left: { wrist: [-57, 118] }, right: { wrist: [55, 113] } }), 0.4],
    [32, standsBare({ nod: 3, left: { wrist: [-57, 118] }, right: { wrist: [55, 113] } })],
  ],
};

/** Both hands at the roses in her hair. */
const touchesHair = (nod: number) =>
  standsBare({
    nod,
    hip: [-nod / 2, 0],
    left: { elbow: [-98, 12], wrist: [-104, -34], hand: 24 },
    right: { elbow: [98, 12], wrist: [104, -34], hand: -24 },
  });

/** Her roses: she feels them with both hands, and petals fall. */
export const newRoses: Delight = {
  sound: "ShortLaugh",
  frames: 34,
  mouth: [at(3, { still: 7 })],
  front: [layer("petalfall", at(4, { x: 0, y: -150 }))],
  stops: [
    [7, touchesHair(-5), 0.6],
    [14, touchesHair(5), 0.4],
    [21, touchesHair(-4), 0.4],
  ],
};

/** One foot lifted, its sock turned to and fro. */
const liftsFoot = (side: 1 | -1, turn: number) => {
  const step = { knee: [14 * side, -16], ankle: [26 * side, -30], foot: turn * side } as const;
  return stands({
    hip: [-7 * side, 0],
    lean: -3 * side,
    nod: 5 * side,
    left: { wrist: [-100, 70] },
    right: { wrist: [100, 70] },
    leftLeg: side < 0 ? step : {},
    rightLeg: side > 0 ? step : {},
  });
};
const onBothFeet = stands({ hip: [0, 5], left: { wrist: [-84, 96] }, right: { wrist: [84, 96] } });

/** Her socks: she wiggles one foot, and then the other. */
export const newSocks: Delight = {
  sound: "ShortLaugh",
  frames: 38,
  eyes: [at(2, { shows: looksDown }), at(33, { shows: looksUp })],
  mouth: [at(4, { still: 7 })],
  stops: [
    [5, liftsFoot(-1, -20), 0.6],
    [9, liftsFoot(-1, 18)],
    [13, liftsFoot(-1, -16)],
    [17, onBothFeet, -0.4],
    [22, liftsFoot(1, -20), 0.6],
    [26, liftsFoot(1, 18)],
    [30, liftsFoot(1, -16)],
    [34, onBothFeet, -0.4],
  ],
};
