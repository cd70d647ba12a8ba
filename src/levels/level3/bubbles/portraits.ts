import { clip } from "../../../kit/definition.ts";
import { bust, pictured, portrait } from "../../../rigs/heroine/portraits.ts";
import { sittingMother } from "../../../rigs/mother/figures.ts";
import { figure } from "../../../words/figure.ts";
import { miniature } from "../../../words/miniature.ts";

/** Pemmi, dry. */
export const pemmimskcopy7 = portrait(pictured);

/** Pemmi, wet from her bath. */
export const pemmimskcopy2 = portrait(pictured.with({ face: { still: "wet" }, torso: { still: "wet" } }));

/** Pemmi with the face pack on, her eyes shut. */
export const pemmimskcopy6 = portrait(
  pictured.with({
    eyes: { shows: "Eyefrontblink", still: 9 },
    mouth: null,
    face: { shows: "Babyface1copy2", still: 0 },
    torso: { shows: "c_body", still: 0 },
  }),
);

const { eyes, face, body, farArm, nearArm, hair } = sittingMother.slots;
const mother = figure({
  leftSlice: ["cucumberslicecopy", { x: -11, y: -108, scale: 0.44 }],
  rightSlice: ["cucumberslicecopy", { x: 16, y: -108, scale: 0.44 }],
  ...{ eyes, face, nearArm, body, farArm, hair },
});

/** Her mother with a slice of cucumber on each eye. */
export const hcfghgh = clip({ layers: () => miniature(mother, { x: 0, y: 51, scale: 0.56 }, { mask: bust }) });
