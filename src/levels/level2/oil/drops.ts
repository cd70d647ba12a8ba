import type { Clip } from "../../../kit/clip.ts";
import { gone, type Look, layer, to } from "../../../kit/definition.ts";
import { shadow } from "../../../kit/effects.ts";
import { page } from "../../../page/record.ts";
import { type Pouring, pouring } from "../../../words/pouring.ts";
import { putBack } from "../../../words/props.ts";
import { stop } from "../../../words/scripts.ts";
import { stateClip } from "../../../words/states.ts";

const mirrored = { skew: [0, 180] } as const;

interface Drop extends Pick<Pouring, "frames" | "until" | "leaves" | "length" | "labels" | "scripts"> {
  bottle: Look;
  tipped: Look["skew"];
  /** How far above the spot it is tipped. */
  high?: number;
}

/** A bottle lets one drop of oil fall on a spot. */
const drop = ({ bottle, tipped, high = 84, ...others }: Drop) =>
  pouring({
    bottle: "massagebottul",
    stands: { x: 27, y: -52, scale: 1.959, ...bottle },
    tips: { y: -high, skew: tipped },
    drop: "oildrop",
    rim: { x: -36, y: -high - 2, pivot: [0, -7], ...mirrored },
    spreads: ["oilpatch", { scale: 1.507, ...mirrored }, { scale: [4.85, 3.7] }],
    sounds: [11, 28],
    ...others,
  });

/** A drop on the chest, from below her chin. After the first the bottle is for the child again, after the second the hands are. */
const chestDrop = (bottle: Look, tipped: Look["skew"]) =>
  drop({
    frames: 35,
    bottle,
    tipped,
    high: 44,
    length: 4.8,
    until: 33,
    leaves: [gone(34)],
    scripts: {
      34: (clip) => {
        clip.stop();
        if (page.oilCount < 2) {
          page.attachOilBottle();
          return;
        }
        page.oilCount = 0;
        putBack(page.currentStep.oil);
        page.currentStep.mhint.visible = false;
        page.attachMoveHand();
      },
    },
  });

export const conditionerdrop2 = chestDrop({}, [-86.7, -86.7]);
/** The same for the other side, where all stands mirrored but the bottle's label. */
export const conditionerdrop2copy2 = chestDrop(mirrored, [-90.6, 89.4]);

/** The drop on the stomach. */
export const conditionerdrop2copy = drop({
  frames: 41,
  labels: { end: 40 },
  bottle: {},
  tipped: [-90.2, -90.2],
  until: 34,
  leaves: [to(38, { x: 40, y: -92, skew: [0, 0] }), gone(39)],
  scripts: {
    39: (clip) => {
      clip.stop();
      putBack(page.currentStep.oil);
      page.attachMoveHand();
    },
    40: stop,
  },
});

/** None of them shows until somebody chooses. */
const hides =
  (...names: readonly string[]) =>
  (clip: Clip) => {
    for (const name of names) clip.part(name).visible = false;
  };

const patches = (effects?: Parameters<typeof layer>[1]) => [
  layer("oilpatchcopy", { name: "o11", x: -9.5, y: -4, scale: [1.6, 1.5], ...effects }),
  layer("oilpatchcopy", { name: "o22", x: 9.5, y: -4, scale: [1.6, 1.5], ...mirrored, ...effects }),
  layer("oilpatchcopy", { name: "o33", x: 0.2, y: 18, scale: [2, 1.727], ...mirrored, ...effects }),
];

/** The spots on Pemmi that want oil, or the drops on them. */
export const conditionerdroping = stateClip({
  states: [
    { label: "blank" },
    {
      label: "dropoil",
      shows: [
        layer("conditionerdrop2copy2", { name: "o1", x: -24, y: -14, scale: 0.444, ...mirrored }),
        layer("conditionerdrop2", { name: "o2", x: 24, y: -14, scale: 0.444 }),
        layer("conditionerdrop2copy", { name: "o3", x: 15.5, y: 7.2, scale: 0.467 }),
      ],
      enter: hides("o1", "o2", "o3"),
    },
    { label: "spreadoil", shows: patches(), enter: hides("o11", "o22", "o33") },
    {},
  ],
});

/** The oil that spreads while it is rubbed in. */
export const conditionerspreading = stateClip({
  states: [
    { label: "blank" },
    {
      label: "spreadoil",
      shows: patches({ effects: [shadow("#ffff3330", 0, 0, 5)] }),
      enter: hides("o11", "o22", "o33"),
    },
  ],
});
