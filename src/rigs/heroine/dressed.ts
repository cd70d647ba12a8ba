import { figure } from "../../words/figure.ts";
import { movedAsOne, type Point } from "../../words/look.ts";
import { standingHeroine } from "./figures.ts";
import { openHands } from "./holding.ts";
import { shodLegs } from "./legs.ts";

/** Pemmi in her party dress, with crown, earrings and necklace. */
export const dressedHeroine = standingHeroine.with({
  mouth: { shows: "Babymouth01", still: 7 },
  face: { shows: "Babyface1copy8", still: "withcrown" },
  rightHand: "c_finger",
  leftHand: "c_finger",
  ...openHands,
  dress: { shows: "swimdress01copy3", plays: true },
  legs: { shows: "Pemmi_legs", x: 1, y: 148 },
});

/** Her legs in socks. */
export const Pemmi_legscopy = shodLegs.pose({ parts: { leftFoot: { still: 4 }, rightFoot: { still: 4 } } });

/** Pemmi dressed from crown to shoes. Her legs can take steps. */
export const shodHeroine = figure({ ...dressedHeroine.with({ legs: null }).slots, ...shodLegs.slots });

const trunk = shodHeroine.places("dress", "torso");
const head = shodHeroine.places("eyes", "mouth", "face");
const waist: Point = [0, 125];
const neck: Point = [0, 25];

/** Her hips go aside and down, her trunk leans on them and her head nods on its neck. Also tells where her shoulders are. */
export function body([right, down]: Point, lean: number, nod: number) {
  const shoulders: Point = [right + lean * 1.6, down];
  const looks = {
    ...movedAsOne(trunk, waist, { turn: lean, right, up: -down }),
    ...movedAsOne(head, neck, { turn: nod, right: shoulders[0], up: -down }),
  };
  return { looks, shoulders };
}
