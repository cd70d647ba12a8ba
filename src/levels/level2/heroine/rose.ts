/*
 * Shows Pemmi playing with the rose in the bowl, in two stretches of one clip. Frames 0 to 37 are
 * a round of dipping and lifting, played twice before she laughs; frames 38 to 45 bring her arms
 * down and are entered through the label removehand. Arms, rose and running water are separate
 * layers that meet on the same frames: 8 in the water, 16 to 23 held up, 30 back in. The second
 * stretch ends with a hint and her waiting pose.
 */
import { at, clip, gone, type Layer, type Look, layer, shape, to } from "../../../kit/definition.ts";
import { page } from "../../../page/record.ts";
import { playSound, stopSound } from "../../../page/sound.ts";
import { leftReach, rightReach } from "../../../rigs/heroine/arms.ts";
import { standingHeroine } from "../../../rigs/heroine/figures.ts";
import { headAt } from "../../../rigs/heroine/moves.ts";
import { drawings, during } from "../../../words/drawings.ts";
import { pemmiWaits } from "../../../words/moods.ts";
import { turnTo } from "../../../words/props.ts";
import { heard, repeatLoop, together } from "../../../words/scripts.ts";
import { through } from "../../../words/sway.ts";

/** The rose: floating, and lifted out of the water. */
export const rose = drawings(2, { 0: ["Symbol45", {}], 1: ["Symbol43", {}] });

/**
 * The tint thins from 0.5 to 0.3 over 40 units, the length of the longest stream.
 */
const water = {
  line: [0, 0, 0, 40],
  stops: [
    [0, "rgba(170,225,250,0.5)"],
    [1, "rgba(70,160,220,0.3)"],
  ],
} as const;
/**
 * Here wide is half the width: stream(-12, 4.5, 38) reaches from -16.5 to -7.5. Half circles of
 * that radius round off both ends, beyond the given length, and the sides draw in above and swell
 * below.
 */
const stream = (x: number, wide: number, long: number) => ({
  d: `M${x - wide} 0C${x - wide + 2} ${long * 0.4} ${x - wide - 1} ${long * 0.7} ${x - wide} ${long}A${wide} ${wide} 0 0 0 ${x + wide} ${long}C${x + wide - 2} ${long * 0.7} ${x + wide + 1} ${long * 0.4} ${x + wide} 0A${wide} ${wide} 0 0 0 ${x - wide} 0Z`,
  fill: water,
});
/**
 * The five streams form a single shape, so one scale lengthens and shortens them together.
 */
const streams = shape(
  stream(-24, 3, 30),
  stream(-12, 4.5, 38),
  stream(1, 5, 33),
  stream(14, 4, 40),
  stream(25, 2.6, 28),
);

/** Water runs off the rose. */
export const wtrddd = clip({
  frames: 20,
  layers: [layer(streams, { scale: [1, 0.3] }, to(10, { scale: 1 }), to(19, { scale: [1, 0.3] }))],
});

/**
 * Listed from front to back, so the floating thing shows between the bowl's front and the water.
 * BabyRose takes this list apart by position and relies on the order.
 */
const bowl = (x: number, y: number, floating: Layer) => [
  layer("RbowlF", { x, y }),
  floating,
  layer("wtr", { x, y }),
  layer("RbowlB", { x, y }),
  layer("_9", { x: x - 92, y: y + 34, scale: [1.08, 0.9] }),
];

/** The bowl on the table, with one rose in it. */
export const Rosebowl = clip({ layers: bowl(0, 0, layer("rose", { y: -28.3, still: 0 })) });

/** Both hands at the rose: how far from its middle, how high, and how much their fingers point to each other. */
function reaching(aside: number, y: number, inwards: number) {
  // The middle is 5.5, where the bowl stands in BabyRose. With 48 aside, the wrists come to -42.5
  // and 53.5.
  const left = leftReach({ elbow: [-66, 70], wrist: [5.5 - aside, y] });
  const right = rightReach({ elbow: [67, 71], wrist: [5.5 + aside, y] });
  return {
    ...left,
    ...right,
    leftHand: { ...left.leftHand, skew: [-14 - inwards, 166 - inwards] },
    rightHand: { ...right.rightHand, skew: [inwards, inwards] },
  } satisfies Record<string, Look>;
}
/**
 * From over the bowl to the water the hands close in from 48 to 42 and sink from 60 to 78; lifted,
 * they are highest and turned inwards the most.
 */
const overBowl = reaching(48, 60, 30);
const inWater = reaching(42, 78, 50);
const lifted = reaching(50, 58, 80);

/** Her arms and head on their way; her hands are drawn before the bowl while they play, and behind it as they come down. */
const playing = standingHeroine.pose({
  frames: 46,
  parts: {
    ...overBowl,
    ...headAt(-3),
    eyes: [{ ...headAt(-3).eyes, shows: "Pemmi4st4rtable" }, at(45, { shows: "Pemmi1Eyefrontblink" })],
    mouth: { ...headAt(-3).mouth, shows: "Babymouth01", still: 1 },
    rightHand: { ...overBowl.rightHand, shows: "c_finger" },
    leftHand: { ...overBowl.leftHand, shows: "c_finger" },
    rightForearm: { ...overBowl.rightForearm, shows: "hand", still: 1 },
    leftForearm: { ...overBowl.leftForearm, shows: "hand", still: 1 },
    legs: { shows: "Pemmi_legs", x: 1, y: 148 },
  },
  sway: [
    ...through([8, inWater], [16, lifted], [23, lifted], [30, inWater], [37, overBowl], [38, overBowl]),
    ...through([
      45,
      standingHeroine.places("leftHand", "leftForearm", "leftArm", "rightHand", "rightForearm", "rightArm"),
    ]),
    ...through(
      [8, headAt(-3.7)],
      [16, headAt(0)],
      [30, headAt(0)],
      [37, headAt(-3)],
      [38, headAt(-3)],
      [45, headAt(0)],
    ),
  ],
});

/** Pemmi lifts the rose out of the water and lets it float again, twice, and laughs. When the scent comes she wants back to her mother. */
export const BabyRose = clip({
  frames: 46,
  labels: { removehand: 38 },
  layers: () => {
    // The cut goes by position: the first four layers count as her hands, so a change in the
    // figure's layer order would split her in the wrong place.
    const [hands, body] = [playing.layers.slice(0, 4), playing.layers.slice(4)];
    // The rose starts at 92.2, which is 28.3 above the bowl's 120.5, just as in Rosebowl. It
    // changes to its lifted drawing on 8, and back to the floating one on 24, as it begins to
    // sink.
    const [front, floating, ...behind] = bowl(
      5.5,
      120.5,
      layer(
        "rose",
        { x: 5.5, y: 92.2, still: 0 },
        at(8, { still: 1 }),
        to(16, { y: 57.1 }),
        at(23, {}),
        at(24, { still: 0 }),
        to(30, { y: 92.2 }),
      ),
    );
    // Her hands are listed twice, for 0 to 37 and for 38 to 45. The stretches meet without
    // overlap, so each frame shows them once: first between the bowl's front and the rose, then
    // behind bowl and table.
    return [
      front,
      layer(
        "wtrddd",
        at(8, { x: 5.5, y: 92, scale: 0.6, alpha: 0 }),
        to(16, { y: 66, scale: 1.05, alpha: 1 }),
        at(23, {}),
        to(30, { y: 92, scale: 0.6, alpha: 0 }),
        gone(31),
      ),
      ...during(46, [[0, 37]], ...hands),
      floating,
      ...behind,
      layer("Rosepetal2copy", { x: -64, y: 206, turn: -12 }),
      layer("ftable", { x: 75.2, y: 277.1 }),
      ...during(46, [[38, 45]], ...hands),
      ...body,
    ];
  },
  scripts: together(
    repeatLoop({
      count: "roseCount",
      test: 37,
      times: 2,
      then: () => {
        page.LaughSND = playSound("LaughSound", -1);
        page.currentBaby.gotoAndStop("laugh");
      },
    }),
    {
      // Frame 0 comes round again with the second round, so a petal sound left in the field is
      // ended before frame 8 starts a new one.
      0: () => stopSound(page.removepetalsSND),
      ...heard("removepetalsSND", "RemovePetals", 8, 31),
      // A jump to removehand from the middle of a round skips frame 31, where the sound would have
      // ended, so it is ended here.
      38: () => stopSound(page.removepetalsSND),
      // By now her arms are back at rest, so the change to the waiting pose does not show. The
      // hint is moved and turned before it is shown.
      45: (clip) => {
        clip.stop();
        const { hint } = page.currentStep;
        turnTo(hint, 555, 145);
        page.showHint("h_askmom");
        pemmiWaits("normal");
      },
    },
  ),
});
