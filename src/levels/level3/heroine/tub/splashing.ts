import { at, gone, layer } from "../../../../kit/definition.ts";
import { through } from "../../../../words/sway.ts";
import { bathing, handsAt, inMilk, leaning } from "./figures.ts";

const ready = handsAt({ wrist: [-74, 96] }, { wrist: [74, 92] });
const raisedLeft = handsAt({ wrist: [-98, 44] }, { wrist: [72, 104] }, -3);
const slapsLeft = handsAt({ wrist: [-84, 124] }, { wrist: [84, 76] }, -5);
const raisedRight = handsAt({ wrist: [-72, 106] }, { wrist: [98, 42] }, 3);
const slapsRight = handsAt({ wrist: [-84, 78] }, { wrist: [84, 122] }, 5);

/** The crown that rises under her hand, two frames for each of its drawings. */
const crown = (frame: number, x: number, y: number) =>
  [0, 1, 2, 3].map((still) => at(frame + 2 * still, { x, y, scale: 2.3, still }));

/** She slaps the chocolate with one hand and then with the other, and it splashes. */
export const BabyBathsplasing = bathing.pose({
  frames: 25,
  front: [
    layer("chocolatespray", at(5, { x: -90, y: 104 }), gone(17), at(17, { x: 92, y: 102 })),
    layer("mc_watersplash", ...crown(5, -90, 88), gone(13), ...crown(17, 92, 86)),
  ],
  parts: {
    ...ready,
    eyes: "Pemmi4st4rtable",
    mouth: { shows: "Babymouth01", still: 7 },
    face: "splashedface",
    leftHand: { shows: "c_finger", ...ready.leftHand, still: 1 },
    rightHand: { shows: "c_finger", ...ready.rightHand, still: 1 },
  },
  sway: [
    ...through([3, raisedLeft], [5, slapsLeft], [7, slapsLeft], [12, ready]),
    ...through([15, raisedRight], [17, slapsRight], [19, slapsRight], [24, ready]),
    { there: 6, back: 12, moves: leaning(-5, -3) },
    { from: 12, there: 18, back: 24, moves: leaning(5, 3) },
  ],
});

const inside = handsAt({ wrist: [-26, 118] }, { wrist: [26, 116] });
const outside = handsAt({ wrist: [-86, 112] }, { wrist: [86, 108] });

/** She sweeps her hands through the milk, out and in. */
export const BabyBathmovehand = inMilk.pose({
  frames: 25,
  front: [layer("mc_watersplashcopyfghgf", { x: 0, y: 106, scale: 2, follows: 0, once: true })],
  parts: {
    ...inside,
    eyes: "Pemmi4st4rtable",
    mouth: { shows: "Babymouth01", still: 7 },
    leftHand: { shows: "c_fingercopy000078", ...inside.leftHand },
    rightHand: { shows: "c_fingercopy000078", ...inside.rightHand },
  },
  sway: [
    ...through([12, outside], [24, inside]),
    { there: 6, back: 12, moves: leaning(2, 2) },
    { from: 12, there: 18, back: 24, moves: leaning(-2, -2) },
  ],
});
