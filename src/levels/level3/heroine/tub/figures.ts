import { page } from "../../../../page/record.ts";
import type { Reach } from "../../../../rigs/arms.ts";
import { leftReach, rightReach } from "../../../../rigs/heroine/arms.ts";
import { tubHeroine } from "../../../../rigs/heroine/figures.ts";
import { tilted } from "../../../../rigs/heroine/moves.ts";
import { figure } from "../../../../words/figure.ts";
import { type Move, type Point, turnedAbout, turnedPoint } from "../../../../words/look.ts";
import { wetCheck } from "../../../../words/moods.ts";
import { type Scripts, together } from "../../../../words/scripts.ts";

/** Pemmi in either tub. Her parts can be wet, and what hides her lap can be milk. What she lifts is before her face. */
export const bathing = tubHeroine.first("rightHand", "rightForearm", "leftHand", "leftForearm").with({
  face: "bathingface",
  torso: "c_bodycopy2",
  water: { plays: true },
});

/** In the second tub: always wet, in milk. */
export const inMilk = bathing.with({
  face: { still: "wet" },
  torso: "c_bodycopy3S",
  water: { still: "milk" },
});

const { eyes, mouth, face, rightArm, water, leftArm, suit, torso } = bathing.slots;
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
  suit,
  torso,
});

export const tubNames = { face: "face", torso: "body", water: "patch" } as const;

/** As wet as she is by now, and in milk if it is the second tub. Looks anew at the start of each pass. */
export const tubCheck: Scripts = together(wetCheck("face", "body"), {
  0: (clip) => {
    if (page.isMilk) clip.part("patch").gotoAndStop("milk");
  },
});

const hips = [0, 135] as const;
const shoulders = { left: [-34.9, 30.2], right: [35.8, 36.5] } as const;

/** She leans from her hips, to the viewer's right if the turn is clockwise, and tilts her head further. */
export function leaning(turn: number, head = 0) {
  const rests = Object.entries(bathing.places("torso", "suit"));
  const body = rests.map(([part, look]) => [part, turnedAbout(hips, look, { turn })]);
  const neck = shiftedBy([0, 25], turn);
  const { eyes, mouth, face } = tilted(turn + head, { right: neck[0], up: -neck[1] });
  return { ...(Object.fromEntries(body) as Record<"torso" | "suit", Move>), eyes, mouth, face };
}

/** How far a point of her body goes as she leans. */
function shiftedBy(point: Point, turn: number): Point {
  const [x, y] = turnedPoint(point, hips, turn);
  return [x - point[0], y - point[1]];
}

/** Where her hands are while she leans. */
export const handsAt = (left: Omit<Reach, "shoulder">, right: Omit<Reach, "shoulder">, turn = 0) => ({
  ...leftReach({ ...left, shoulder: shiftedBy(shoulders.left, turn) }),
  ...rightReach({ ...right, shoulder: shiftedBy(shoulders.right, turn) }),
});
