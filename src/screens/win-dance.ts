import { clip, type Key, layer, to } from "../kit/definition.ts";
import { shodHeroine } from "../rigs/heroine/dressed.ts";
import { stands } from "../rigs/heroine/stance.ts";
import { onTiptoe, turnFrames, turnsRound } from "../rigs/heroine/twirl.ts";
import { through } from "../words/sway.ts";

/** On the floor, knees bent, her arms out: up she goes again. */
const low = stands({
  hip: [0, 13],
  nod: 1.1,
  left: { wrist: [-96, 62] },
  right: { wrist: [96, 62] },
  leftLeg: { knee: [-9, 6] },
  rightLeg: { knee: [9, 6] },
});

/** In the air, both arms up, one leg kicked out to the side. */
const leaping = (side: 1 | -1) => {
  const kicks = { knee: [10 * side, -38], ankle: [24 * side, -50], foot: -18 * side } as const;
  const hangs = { knee: [-3 * side, -28], ankle: [-4 * side, -26], foot: 8 * side } as const;
  return stands({
    hip: [-6 * side, -30],
    lean: -5 * side,
    nod: -7 * side,
    left: { wrist: [-112 - 8 * side, -62] },
    right: { wrist: [112 - 8 * side, -62] },
    leftLeg: side < 0 ? kicks : hangs,
    rightLeg: side > 0 ? kicks : hangs,
    skirt: [1.1, 0.98],
  });
};

/** After this frame she turns round. */
const turn = 30;

/** Pemmi leaps for joy, from one foot to the other, and turns round on her toes, a star from crown to shoes. */
export const Babydancewin = turnsRound(
  shodHeroine.pose({
    frames: 50,
    parts: {
      ...low,
      mouth: { ...low.mouth, still: 7 },
      dress: { ...low.dress, still: "withnecklase" },
      leftHand: { ...low.leftHand, still: 8 },
      rightHand: { ...low.rightHand, still: 8 },
    },
    sway: through(
      [6, leaping(1), 0.8],
      [12, low, -0.8],
      [18, leaping(-1), 0.8],
      [24, low, -0.8],
      [turn, stands(onTiptoe), 0.6],
      [turn + turnFrames + 1, stands(onTiptoe)],
      [45, low, 0.5],
      [49, low],
    ),
  }),
  "starTwirl",
  turn,
);

const onFloor = (frame: number): Key => to(frame, { scale: 1, alpha: 1 }, -0.8);
const inTheAir = (frame: number): Key => to(frame, { scale: 0.72, alpha: 0.65 }, 0.8);

/** Her shadow grows small while she is in the air. */
export const leapshadow = clip({
  frames: 50,
  layers: [
    layer("shadow0001", { scale: 1, alpha: 1 }, inTheAir(6), onFloor(12), inTheAir(18), onFloor(24), onFloor(49)),
  ],
});
