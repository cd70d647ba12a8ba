import {
  at,
  type ClipDefinition,
  clip,
  gone,
  type Key,
  type Layer,
  type Look,
  layer,
  mask,
} from "../../../../kit/definition.ts";

/** Where Pemmi's eyes stand while she is turned aside: each clip holds one, and poses mirror the one at their right. */
const opening = mask(
  "M-42.6 9.5C-42.6 1 -36.5 -2.8 -28.8 -2.8C-20.6 -2.8 -14.8 1.6 -14.8 8.8C-14.8 16 -20 20.4 -28 20.4C-36.6 20.4 -42.6 17 -42.6 9.5Z",
);
const brow = { x: -29.4, y: -21.9 };
const lashLine = { x: -28.2, y: 19.9, turn: 1.9 };
const plainLashLine = layer("_21", { x: -37.6, y: 17.3, scale: [0.226, 0.231], turn: 1.9 });
const white = layer("_16", { x: -47.7, y: -13.6, scale: 0.354 });
const tear = layer("sobingdrop", { x: -27.2, y: 20.5, scale: 0.57 });

/** A step of the iris: the frame, how far it then stands from its place, and how wide it is. */
type Step = readonly [frame: number, right: number, down: number, width?: number];

interface SwingEye {
  frames?: number;
  /** The brow with open, half closed and closed lids, and open again. */
  brow: Layer | readonly [string, string, string, string];
  /** The lower lash line over the open lid, before and after the blink, and that under the closed lid. */
  over?: readonly [string, string];
  under?: string;
  iris: readonly Step[];
  sobs?: boolean;
  laughs?: boolean;
}

function swingEye({ frames = 40, brow: shown, over, under, iris, sobs, laughs }: SwingEye): ClipDefinition {
  const browLayer = Array.isArray(shown) ? swapped(shown) : (shown as Layer);
  return clip({
    frames,
    layers: () => [
      ...(sobs ? [tear] : []),
      browLayer,
      ...(laughs ? [layer("shutForJoy", at(7, {}), gone(10))] : overLid(over)),
      layer(
        "_18",
        { x: -48.4, y: -10.2, scale: 0.352 },
        at(4, { shows: "_19", x: -48.1, y: -5.7, scale: 0.361 }),
        at(7, { shows: "_20", x: -46.1, y: -5.8, scale: 0.363 }),
        at(10, { shows: "_18", x: -48.4, y: -10.2, scale: 0.352 }),
      ),
      ...(laughs ? [layer("raisedLid")] : []),
      under ? layer(under, at(7, lashLine), gone(10)) : onlyClosed(plainLashLine),
      { ...layer("iball3_4", ...irisKeys(iris)), mask: opening },
      white,
    ],
  });
}

function swapped([open, half, closed, again]: readonly string[]): Layer {
  return layer(open, brow, at(4, { shows: half }), at(7, { shows: closed }), at(10, { shows: again }));
}

/** The closed lid covers the lash line. */
function overLid(over: readonly [string, string] | undefined): Layer[] {
  if (!over)
    return [{ ...plainLashLine, keys: [...plainLashLine.keys, gone(7), at(10, plainLashLine.keys[0].look ?? {})] }];
  const [before, after] = over;
  return [layer(before, lashLine, gone(7)), layer(after, at(10, lashLine))];
}

const onlyClosed = (line: Layer): Layer => ({ ...line, keys: [at(7, line.keys[0].look ?? {}), gone(10)] });

const irisPlace = [-28.7, 8.4] as const;

function irisKeys(steps: readonly Step[]): [Look, ...Key[]] {
  const [first, ...later] = steps.map(([frame, right, down, width = 1]) => ({
    frame,
    look: { x: irisPlace[0] + right, y: irisPlace[1] + down, scale: [width, 1], pivot: irisPlace } satisfies Look,
  }));
  return [first.look, ...later];
}

/** A glance to one side and to the other, by how far the iris goes: near, far, and the same on the other side. */
const glance = ([near, far, otherNear, otherFar]: readonly (readonly [number, number])[], rest: Step): Step[] => {
  const [, restX, restY, width] = rest;
  return [
    [16, ...near, width],
    [19, ...far, width],
    [29, ...near, width],
    [32, restX, restY, width],
    [42, ...otherNear, width],
    [46, ...otherFar, width],
    [57, ...otherNear, width],
  ];
};

const leftBlink: Step[] = [
  [0, 0, 0, 1.083],
  [4, 1.7, 1.5, 1.02],
  [10, 1.4, 0, 1.02],
];
const rightBlink: Step[] = [
  [0, 0, 0],
  [4, 0, 1.5],
  [10, 0, 0],
];
const levelBrow = ["Symbol113", "Symbol114", "Symbol115", "Symbol116"] as const;
const leftTenseBrow = ["Symbol110", "Symbol111", "Symbol112", "Symbol110"] as const;
const rightTenseBrow = ["Symbol107", "Symbol108", "Symbol109", "Symbol107"] as const;

const browAt = (right: number, down: number): Look => ({ x: -38 + right, y: -24.7 + down });
const watchingBrow = (half: Look, closed: Look) =>
  layer("_17", { ...browAt(0, 0), scale: [0.298, 0.309] }, at(4, half), at(7, closed), at(10, browAt(0, 0)));

/** Calm. */
const calmLeft: SwingEye = {
  brow: levelBrow,
  over: ["Symbol120", "Symbol121"],
  under: "Symbol50",
  iris: [
    [0, 0, 0, 1.083],
    [4, 0.8, 1.6, 1.02],
    [7, 1.7, 1.5, 1.02],
    [10, 1.4, 0, 1.02],
  ],
};
export const Eyebkink001 = swingEye(calmLeft);
export const swingLaughsLeft = swingEye({ ...calmLeft, laughs: true });
const calmRight: SwingEye = { brow: levelBrow, under: "Symbol70", iris: rightBlink };
export const Eyeblink002 = swingEye(calmRight);
export const swingLaughsRight = swingEye({ ...calmRight, laughs: true });

/** She looks up at her mother. */
export const Eyebkink001momL = swingEye({
  brow: levelBrow,
  over: ["Symbol118", "Symbol119"],
  under: "Symbol50",
  iris: [[0, -2.1, -2.6, 1.02]],
});
export const Eyeblink002momL = swingEye({ brow: levelBrow, under: "Symbol70", iris: [[0, 4.4, -1.7]] });

/** Watching: both eyes glance to one side and to the other. */
const watchingLeft: SwingEye = {
  frames: 75,
  brow: watchingBrow(browAt(0, 1), browAt(0, 4)),
  over: ["Symbol124", "Symbol125"],
  iris: [
    ...leftBlink,
    ...glance(
      [
        [-2.4, -0.4],
        [-5.2, -0.6],
        [5.8, 0.4],
        [9.7, 0.7],
      ],
      leftBlink[2],
    ),
    [60, 0, 0, 1.08],
  ],
};
export const Eyebkinkwatch = swingEye(watchingLeft);
export const swingLaughsAtAllLeft = swingEye({ ...watchingLeft, laughs: true });
const watchingRight: SwingEye = {
  frames: 75,
  brow: watchingBrow(browAt(-0.1, 1.1), browAt(-0.1, 3.5)),
  under: "Symbol70",
  iris: [
    ...rightBlink,
    ...glance(
      [
        [2.8, 0],
        [7.6, 0],
        [-4, 0],
        [-9.8, 0],
      ],
      rightBlink[2],
    ),
    [60, 0, 0],
  ],
};
export const Eyeblinkwacth1 = swingEye(watchingRight);
export const swingLaughsAtAllRight = swingEye({ ...watchingRight, laughs: true });

/** Watching tensely. */
export const Eyebkinkwatchtense = swingEye({
  frames: 75,
  brow: leftTenseBrow,
  over: ["Symbol122", "Symbol123"],
  under: "Symbol50",
  iris: [
    ...leftBlink,
    ...glance(
      [
        [-1.3, -0.3],
        [-3.5, -0.5],
        [4.2, 0.2],
        [8, 0.6],
      ],
      leftBlink[2],
    ),
    [60, 0, 0, 1.08],
  ],
});
export const Eyeblinkwacthtense1 = swingEye({
  frames: 75,
  brow: rightTenseBrow,
  under: "Symbol70",
  iris: [
    ...rightBlink,
    ...glance(
      [
        [1.8, 0],
        [4.7, 0],
        [-3.1, 0],
        [-7.9, 0],
      ],
      rightBlink[2],
    ),
    [60, 0, 0],
  ],
});

/** Sobbing, with a tear on the lower lid. */
export const Eyebkinksobbing = swingEye({
  brow: leftTenseBrow,
  under: "Symbol50",
  iris: [[0, 0, 0, 1.083]],
  sobs: true,
});
export const Eyeblinksobbing1 = swingEye({ brow: rightTenseBrow, under: "Symbol70", iris: [[0, 0, 0]], sobs: true });

/** What stands in an eyelid's own coordinates, put where the lids of this eye are. */
const inLid = (picture: string, x: number, y: number, scale: readonly [number, number]) =>
  layer(picture, { x: -30.6 + 0.678 * x, y: 4.5 + 0.678 * y, scale: [0.678 * scale[0], 0.678 * scale[1]] });
const shut = inLid("_34", -15.5, -14.3, [0.376, 0.371]);
const behindShut = inLid("_36", -19.9, -25.6, [0.302, 0.333]);
const tears = layer("eyedrops", { x: -41.2, y: 16.6, scale: 0.525, skew: [20.3, -159.7] });
const raisedBrow = layer("_17", { x: -36.3, y: -18.2, scale: [0.298, 0.309], turn: 24 });

/** Crying: an eye squeezed shut, with tears springing from it. */
export const Eye02copy = clip({ layers: [tears, raisedBrow, plainLashLine, shut, behindShut] });
export const Eye01copy = clip({ layers: [raisedBrow, tears, plainLashLine, shut, behindShut] });
