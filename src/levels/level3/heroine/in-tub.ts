import { page } from "../../../page/record.ts";
import { tubHeroine } from "../../../rigs/heroine.ts";
import { figure } from "../../../words/figure.ts";
import { wetCheck } from "../../../words/moods.ts";
import { type Scripts, together } from "../../../words/scripts.ts";

/** Pemmi in either tub. Her parts can be wet, and what hides her lap can be milk. */
export const bathing = tubHeroine.with({
  face: { shows: "Babyface1copy9" },
  torso: { shows: "c_bodycopy2" },
  water: { plays: true },
});

/** In the second tub: always wet, in milk. */
export const inMilk = bathing.with({
  face: { still: "wet" },
  torso: { still: "wet" },
  water: { still: "milk" },
});

const { eyes, mouth, face, rightArm, water, leftArm, nappy, torso } = bathing.slots;
const forearms = ["Symbol60", { x: -1.1, y: 110.5 }] as const;

/** With both forearms resting in the bath. */
export const restingInTub = figure({
  eyes,
  mouth,
  face,
  forearms,
  rightArm,
  water,
  leftArm,
  nappy,
  torso,
});

export const tubNames = { face: "face", torso: "body", water: "patch" } as const;

/** As wet as she is by now, and in milk if it is the second tub. Looks anew at the start of each pass. */
export const tubCheck: Scripts = together(wetCheck("face", "body"), {
  0: (clip) => {
    if (page.isMilk) clip.part("patch").gotoAndStop("milk");
  },
});
