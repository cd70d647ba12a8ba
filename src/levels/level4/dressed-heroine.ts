import { clip, layer } from "../../kit/definition.ts";
import { standingHeroine } from "../../rigs/heroine.ts";
import { laughing } from "../../rigs/heroine-moves.ts";

/** Pemmi in her party dress, with crown, earrings and necklace. */
export const dressedHeroine = standingHeroine.with({
  mouth: { shows: "Babymouth01", still: 7 },
  face: { shows: "Babyface1copy8", still: "withcrown" },
  rightHand: "c_finger",
  leftHand: "c_finger",
  rightForearm: { shows: "hand", still: 1 },
  leftForearm: { shows: "hand", still: 1 },
  dress: { shows: "swimdress01copy3", plays: true },
  legs: { shows: "Pemmi_legs", x: 1, y: 148 },
});

/** Her legs in pieces, on feet of `B_leg3`: in shoes (frame 1) or in socks (4). */
export const legsOn = (foot: number) => [
  layer("B_leg3", { x: 38.9, y: 219.8, scale: 1.23, skew: [-22, 158], still: foot }),
  layer("B_leg3", { x: -35.9, y: 219.8, scale: 1.205, turn: 22, still: foot }),
  layer("leg4", { x: 26.3, y: 199.8 }),
  layer("leg2", { x: -22.3, y: 199.7 }),
  layer("leg1", { x: -21.2, y: 152.6 }),
  layer("leg3", { x: 24, y: 152.7 }),
];

/** Her legs in socks. */
export const Pemmi_legscopy = clip({ layers: legsOn(4) });

/** Dressed from crown to shoes, she laughs. */
export const BabylaughNDhart = dressedHeroine.pose({
  frames: 11,
  parts: { legs: null },
  behind: legsOn(1),
  sway: {
    ...laughing,
    moves: {
      ...laughing.moves,
      eyes: { turn: 2.3, right: 3.3, up: 5, scale: [1, 1.031] },
      mouth: { turn: 2.3, right: 1.1, up: 4.4 },
      face: { turn: 2.3, right: 4.3, up: 3.6 },
      rightHand: { up: 2.5 },
    },
  },
});
