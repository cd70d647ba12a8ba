import { layer, to } from "../../../../kit/definition.ts";
import { page } from "../../../../page/record.ts";
import { leftReach, rightReach } from "../../../../rigs/heroine/arms.ts";
import { breathing, tilted } from "../../../../rigs/heroine/moves.ts";
import { dryOnChair, lap, moodsOnChair, wetOnChair } from "./figures.ts";
import { holdingLoofah } from "./loofah.ts";

/** She holds the loofah. Once she has rubbed herself with it there is foam on her tummy. */
export const [bodyBabynormalloofah, bodyBabytenseloofah, bodyBabysobloofah] = moodsOnChair(holdingLoofah, {
  along: { loofah: "leftHand" },
  before: { suit: [layer("Mc_bodyfomecopy2", { ...lap, name: "srfoam" })] },
  scripts: {
    0: (clip) => {
      clip.part("srfoam").visible = page.isLoophDone;
    },
  },
});

/** Her tummy is wet under the foam, and has no drops. */
const foamy = wetOnChair.with({ torso: "c_body" });
const onTummy = { suit: [layer("Mc_bodyfomecopy2", lap)] };

/** The loofah is in the child's hand. It tickles; where it has been rubbed over her, `bfoam` shows foam. */
export const bodyBabynormalwithfoam = foamy.pose({
  frames: 25,
  before: { rightHand: [layer("bodyfomedisappear", { ...lap, name: "bfoam" })] },
  parts: { mouth: { shows: "Babymouth01", still: 7 } },
  sway: breathing,
});

export const [, bodyBabytensewithfoam, bodyBabysobbingsitwithfosm] = moodsOnChair(foamy, { before: onTummy });

/** Foam all over her. */
export const [bodyBabynormalwithfullfoam, bodyBabytensewithfullfoam, bodyBabysobbingsitwithfullfosm] = moodsOnChair(
  foamy,
  {
    before: { rightHand: [layer("fullfoam", lap)] },
  },
);

/** She waits with the pack on her cheeks and forehead. */
export const [bodyBabynormalfacepack, bodyBabytensefacepack, bodyBabysobfacepack] = moodsOnChair(
  dryOnChair.with({ face: "Babyface1copy2" }),
  { sobbing: "Babycrysobing" },
);

/** It comes out of the tap, a little to the left of her. */
const tap = { x: -26, skew: [-8, 180] } as const;
const falling = layer(
  "water_fall",
  { ...tap, y: -230, scale: [2.1, 1.597] },
  to(12, { skew: [-6, 180.6] }),
  to(24, tap),
);

/** Water falls on her. */
const showered = dryOnChair.with({ eyes: { still: 7 } });
export const [bodyBabyshawore] = moodsOnChair(showered, { front: [falling] });

/** The water takes the foam with it: `bodyfoam`. */
export const [bodyBabyshaworewithfoam] = moodsOnChair(showered, {
  front: [falling],
  before: { rightHand: [layer("bodyfomedisappear", { ...lap, name: "bodyfoam" })] },
});

const atCheeks = {
  ...leftReach({ elbow: [-74, 66], wrist: [-52, 24] }),
  ...rightReach({ elbow: [74, 66], wrist: [52, 24] }),
};
const higher = {
  ...leftReach({ elbow: [-76, 60], wrist: [-46, 10] }),
  ...rightReach({ elbow: [76, 60], wrist: [46, 10] }),
};

/** She rubs her face under the water. */
export const bodyBabyfacewash = showered.pose({
  frames: 25,
  front: [falling],
  parts: {
    ...atCheeks,
    mouth: { shows: "Babymouth01", still: 1 },
    leftHand: { shows: "c_fingercopy000078", ...atCheeks.leftHand },
    rightHand: { shows: "c_fingercopy000078", ...atCheeks.rightHand },
  },
  sway: [
    { there: 12, back: 24, moves: tilted(1.7) },
    { there: 12, back: 24, parts: higher },
  ],
});
