/*
 * Plays Pemmi's drinking scene and hands the story on at its end. Glass, arm, mouth and sound
 * share one set of frames: the rim reaches her lips at 11, the juice is gone by 64, and the arm is
 * down again at 71. The glass clip runs along with the pose from frame 0, so a frame moved in one
 * of them has to be moved in the others as well. On the way from 11 to 64 the arm tips the glass
 * further, from 20 to 48.
 */
import { at, clip, gone, type Look, layer, mask, shape, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { playSound } from "../../../page/sound.ts";
import { leftReach } from "../../../rigs/heroine/arms.ts";
import { seatedHeroine } from "../../../rigs/heroine/figures.ts";
import { type Point, turnedPoint } from "../../../words/look.ts";
import { pemmiWaits } from "../../../words/moods.ts";
import { putBack } from "../../../words/props.ts";
import { heard } from "../../../words/scripts.ts";
import { through } from "../../../words/sway.ts";

/**
 * Both juice layers are cut to this form. It is about one unit narrower on either side than the
 * glass drawn over them, so the sinking juice stays within its walls.
 */
const inside = mask("M-17 -33L-13.5 30C-12 35 12 35 13.5 30L17 -33Z");

/** A glass of mango juice that is drunk up. */
export const glass_juicecopy = clip({
  frames: 65,
  layers: [
    layer("_185", { x: -20, y: -45, scale: 0.58 }),
    layer(
      "j_t",
      { y: -24, mask: inside },
      at(11, {}),
      to(40, { y: 33, scale: 0.76 }),
      to(63, { scale: 0.05 }),
      gone(64),
    ),
    layer("j_b", { y: 36, pivot: [0, 36], mask: inside }, at(11, {}), to(40, { scale: [0.95, 0.03] }), gone(41)),
    layer(shape({ d: "M-18 -36L-14.5 32C-12 37 12 37 14.5 32L18 -36Z", fill: "rgba(230,248,255,0.3)" })),
  ],
});

/** The gripping hand is drawn without a wrist: it sits a little further up on her arm. */
const wrist: Point = [3.5, -8.5];

/** The glass in her hand, tipped: its rim comes to a point, and her fingers lie round it. */
function held(rim: Point, tipped: number, elbow?: Point) {
  // The glass is drawn with its rim 36 above its origin, so the origin lies 36 below the rim point
  // as long as the glass is upright.
  const middle: Point = [rim[0], rim[1] + 36];
  // Turning about the rim keeps the rim in place while the rest swings. For a rim at [-26, 66] and
  // no tilt, the glass stands at [-26, 102] and the wrist at [-56, 102].
  const [x, y] = turnedPoint(middle, rim, tipped);
  const { leftHand, ...arm } = leftReach({ elbow, wrist: turnedPoint([middle[0] - 30, middle[1]], rim, tipped) });
  // The two skew angles stay 180 apart, which mirrors the hand, and grow with the tilt: at 20 they
  // are -8 and 172.
  return {
    ...arm,
    leftHand: { ...leftHand, skew: [tipped - 28, tipped + 152], pivot: wrist },
    glass: { x, y, turn: tipped },
  } satisfies Record<string, Look>;
}
const before = held([-26, 66], 0);
const atLips = held([-1, -6], 20, [-72, 66]);
const emptied = held([-2, -8], 48, [-82, 58]);
const after = held([-30, 70], 10);

const drinking = seatedHeroine.first("leftHand", { glass: ["glass_juicecopy", before.glass] }, "leftForearm");

/** She drinks her juice in four gulps. Then her mother comes back. */
export const bodyBabyjuicedrink = drinking.pose({
  frames: 81,
  parts: {
    ...before,
    eyes: [{}, at(64, { follows: 1 }), at(70, { plays: true })],
    mouth: [
      { shows: "Babymouth01", still: 1 },
      at(6, { still: 8 }),
      at(11, { still: 1 }),
      at(64, { still: 8 }),
      at(71, { still: 1 }),
    ],
    face: "Babyface1copy",
    torso: "c_body",
    glass: [{ ...before.glass, follows: 0, once: true }, at(71, { still: 64 })],
    leftHand: { shows: "c_fingercopy2sdfsdf", ...before.leftHand },
  },
  sway: [
    ...through([11, atLips], [64, emptied], [71, after]),
    { there: 11, until: 64, back: 71, moves: { torso: { scale: [1, 1.015] } } },
    ...[17, 29, 41, 53].map((gulp) => ({
      from: gulp - 6,
      there: gulp,
      back: gulp + 6,
      moves: { mouth: { scale: [0.86, 1] as const } },
    })),
  ],
  scripts: {
    ...heard("drinkSND", "DrinkSound", 11, 64, -1),
    // Frame 80 is the last of 81. The clip stops first, so the handover runs once and the scene
    // does not start again.
    80: (clip) => {
      clip.stop();
      const { juice, mom2 } = page.currentStep;
      putBack(juice, 2);
      page.appearSND = playSound("AppearSound");
      mom2.gotoAndStop("comein");
      pemmiWaits("normalsit");
    },
  },
});
