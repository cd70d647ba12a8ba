import { leftReach, rightReach } from "../../../../rigs/heroine/arms.ts";
import { dressedHeroine } from "../../../../rigs/heroine/dressed.ts";

/** In her party dress; its `face` and `body` show by themselves what she has put on. */
export const inDress = dressedHeroine.with({
  mouth: { still: 1 },
  face: { plays: true },
  dress: { shows: "swimdress01copy4rytr", plays: true },
});

/** With necklace, earrings and roses in her hair. */
export const withRoses = dressedHeroine.with({
  mouth: { still: 1 },
  face: { still: "withband" },
  dress: { still: "withnecklase" },
});

/** She holds the crown that her rabbit has brought her. */
export const withCrown = withRoses
  .first("leftHand", { crown: ["crowncopy", { x: -25, y: 92, scale: 1.528, turn: -4.6 }] }, "leftForearm")
  .with(leftReach({ elbow: [-68, 72], wrist: [-57, 110], hand: -40 }));

export const rabbitOnArm = { x: 20, y: 76, scale: 0.74 } as const;

/** Her rabbit sits on her other arm. */
export const withRabbit = withCrown
  .first("rightHand", "leftHand", "crown", { rabbit: ["Mc_rabbit_normal", rabbitOnArm] })
  .with({
    ...rightReach({ elbow: [76, 82], wrist: [62, 122], hand: 30 }),
    ...leftReach({ elbow: [-74, 84], wrist: [-76, 130], hand: -40 }),
    crown: { x: -45, y: 113 },
  });

/** With her crown on, in socks. */
export const inSocks = dressedHeroine.with({
  mouth: { still: 1 },
  dress: { still: "withnecklase" },
  legs: { shows: "Pemmi_legscopy", x: 0, y: 0 },
});
