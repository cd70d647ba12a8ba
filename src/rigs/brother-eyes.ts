import { at, clip, gone, type Layer, type Look, layer, mask, shape } from "../kit/definition.ts";
import { onlyOn } from "../words/drawings.ts";

/** He lies, so one eye stands above the other. Both clips of a pair stand on one point between them. */
interface Eye {
  brow: Look;
  lash: Look;
  open: Look;
  half: Look;
  closed: Look;
  crying: Look;
  fold: Look;
  iris: Look;
  white: Look;
  tear: Look;
  /** How far the brow and the iris go with the half-closed and the closed lid. */
  browSteps: readonly [Step, Step];
  irisSteps: readonly [Step, Step];
  opening: string;
}

type Step = readonly [number, number];

const upper: Eye = {
  brow: { x: -29, y: -50, scale: 0.46 },
  lash: { x: 24.4, y: -41.3, scale: [0.294, 0.3], skew: [-80.9, 99.1] },
  open: { x: -20, y: -59.5, scale: 0.46, skew: [0, 0] },
  half: { x: -2.4, y: -60.2, scale: 0.47, skew: [-79.8, 100.8] },
  closed: { x: -3.1, y: -57.7, scale: 0.472, skew: [-79.8, 100.8] },
  crying: { x: -3.5, y: -51.2, scale: [0.331, 0.327], skew: [-79.8, 100.8] },
  fold: { x: -14, y: -51, scale: 0.46 },
  iris: { x: -3.9, y: -43.3, scale: 0.4 },
  white: { x: -19.4, y: -58.3, scale: 0.46 },
  tear: { x: 30, y: -28.9, scale: [0.722, 0.648], skew: [-88.2, 91.8] },
  browSteps: [
    [0.9, 0.3],
    [2.2, 0.4],
  ],
  irisSteps: [
    [1.7, 0.3],
    [1.7, 0.3],
  ],
  opening: "M-7 -30C-9 -42 2 -55 13 -54C24 -52 25 -35 20 -24C12 -14 -3 -18 -7 -30Z",
};

const lower: Eye = {
  brow: { x: -45.6, y: 35.5, scale: 0.46, skew: [-158, 22] },
  lash: { x: 7.1, y: 47.4, scale: [0.294, 0.3], turn: -77.1 },
  open: { x: -40.8, y: 47.7, scale: 0.46, skew: [-158, 22] },
  half: { x: -24.8, y: 54.9, scale: 0.47, skew: [-78.2, -78.8] },
  closed: { x: -24.5, y: 52.3, scale: 0.472, skew: [-78.2, -78.8] },
  crying: { x: -22.5, y: 46.1, scale: [0.331, 0.327], skew: [-78.2, -78.8] },
  fold: { x: -32.1, y: 42, scale: 0.46, skew: [-158, 22] },
  iris: { x: -16.3, y: 18.3, scale: 0.4 },
  white: { x: -39.8, y: 46.8, scale: 0.46, skew: [-158, 22] },
  tear: { x: 21.8, y: 28.5, scale: 0.806, turn: -80 },
  browSteps: [
    [2.1, 0.4],
    [3.5, 0.4],
  ],
  irisSteps: [
    [1.3, 0.5],
    [1.6, 0.3],
  ],
  opening: "M-21 25C-18 13 -6 8 5 14C14 22 12 38 2 45C-10 50 -24 38 -21 25Z",
};

const stepped = (rest: Look, [x, y]: Step = [0, 0]): Look => ({ x: (rest.x ?? 0) + x, y: (rest.y ?? 0) + y });

/** Half closed from frame 4, closed from 7, open again from 10. */
const blinkOf = (rest: Look, [half, closed]: readonly [Step, Step]) => [
  at(4, stepped(rest, half)),
  at(7, stepped(rest, closed)),
  at(10, stepped(rest)),
];

const brow = ({ brow: rest, browSteps }: Eye) => layer("_77", rest, ...blinkOf(rest, browSteps));
const lid = ({ open, half, closed }: Eye) =>
  layer(
    "_78",
    open,
    at(4, { shows: "_19", ...half }),
    at(7, { shows: "_20", ...closed }),
    at(10, { shows: "_78", ...open }),
  );
const lash = ({ lash: rest }: Eye) => layer("_21", rest, gone(7), at(10, rest));
/** On the closed frames the lash line lies under the lid. */
const lashUnderLid = ({ lash: rest }: Eye) => layer("_21", at(7, rest), gone(10));
const inside = ({ iris, irisSteps, opening, white }: Eye): Layer[] => [
  { ...layer("_76", iris, ...blinkOf(iris, irisSteps)), mask: mask(opening) },
  layer("_75", white),
];

/** Calm. */
export const bro_side_baby_eye_blink = clip({
  frames: 35,
  layers: [brow(upper), lash(upper), lid(upper), layer("Symbol72", at(7, { follows: 0 }), gone(10)), ...inside(upper)],
});
export const bro_side_baby_eye_blinkcopy = clip({
  frames: 35,
  layers: [
    layer("Symbol11", {}, at(4, { shows: "Symbol29" }), at(7, { shows: "Symbol31" }), at(10, { shows: "Symbol32" })),
    lash(lower),
    lid(lower),
    layer("Symbol71", at(7, { follows: 0 }), gone(10)),
    ...inside(lower),
  ],
});

/** Sobbing, with a tear. */
export const bro_side_baby_eye_blinksobbing = clip({
  frames: 25,
  layers: [
    layer("teardropqqqq", upper.tear),
    brow(upper),
    lid(upper),
    lashUnderLid(upper),
    lash(upper),
    ...inside(upper),
  ],
});
/** His lower lid hangs heavier. */
const heavy: Eye = { ...lower, open: { ...lower.open, x: -40, y: 49.2, skew: [-154, 26] } };
export const bro_side_baby_eye_blinksobbingcopy = clip({
  frames: 25,
  layers: [
    layer("teardropqqqq", lower.tear),
    brow(heavy),
    lash(heavy),
    lid(heavy),
    lashUnderLid(heavy),
    ...inside(heavy),
  ],
});

/** Squeezed shut, with tears springing from it. */
const crying = ({ crying: shutLid, fold, white, opening }: Eye, tears: Look) => [
  layer("eyedrops", { scale: 0.55, ...tears }),
  layer("_34", shutLid),
  layer("_99", fold),
  layer(shape({ d: opening, fill: "#FFD6C2" })),
  layer("_75", white),
];
export const bro_side_baby_eye_blinkcry = clip({
  frames: 35,
  layers: crying(upper, { x: 16, y: -48, skew: [90, -90] }).map((child) => onlyOn(child, 0, 35)),
});
export const bro_side_baby_eye_blinkcrycopy = clip({ frames: 35, layers: crying(lower, { x: 2, y: 44, turn: 90 }) });
