import { at, clip, gone, type Layer, type Look, layer, mask, shape } from "../../kit/definition.ts";
import { onlyOn } from "../../words/drawings.ts";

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
  /** Where the outline of the opening lies. */
  opening: Look;
}

type Step = readonly [number, number];

const upper: Eye = {
  brow: { x: -29, y: -50, scale: 0.46 },
  lash: { x: 22.7, y: -39.4, scale: [0.294, 0.3], skew: [-80.9, 99.1] },
  open: { x: -20, y: -59.5, scale: 0.46, skew: [0, 0] },
  half: { x: -4.1, y: -58.3, scale: 0.47, skew: [-79.8, 100.8] },
  closed: { x: -4.8, y: -55.8, scale: 0.472, skew: [-79.8, 100.8] },
  crying: { x: -5.2, y: -49.2, scale: [0.331, 0.327], skew: [-79.8, 100.8] },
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
  opening: { x: -8.7, y: 4.3, scale: 1.3, skew: [-79, 101] },
};

const lower: Eye = {
  brow: { x: -45.6, y: 35.5, scale: 0.46, skew: [-158, 22] },
  lash: { x: 6.3, y: 45, scale: [0.294, 0.3], turn: -77.1 },
  open: { x: -40.8, y: 47.7, scale: 0.46, skew: [-158, 22] },
  half: { x: -25.7, y: 52.5, scale: 0.47, skew: [-78.2, -78.8] },
  closed: { x: -25.3, y: 49.9, scale: 0.472, skew: [-78.2, -78.8] },
  crying: { x: -23.3, y: 43.7, scale: [0.331, 0.327], skew: [-78.2, -78.8] },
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
  opening: { x: -6.5, y: -7.3, scale: 1.3, turn: -79 },
};

const outline =
  "M-42.2 9.5C-42.2 1 -36.5 -3.5 -28.7 -3.5C-20.6 -3.5 -15 1.6 -15 9C-15 16 -20 19.8 -28.4 19.8C-36.8 19.8 -42.2 16.5 -42.2 9.5Z";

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
  { ...layer("_76", iris, ...blinkOf(iris, irisSteps)), mask: mask(outline, opening) },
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
  layer("eyedrops", { scale: 0.75, ...tears }),
  layer("_34", shutLid),
  layer("_99", fold),
  layer(shape({ d: outline, fill: "#FFD6C2", stroke: "#FFD6C2", width: 2 }), opening),
  layer("_75", white),
];
export const bro_side_baby_eye_blinkcry = clip({
  frames: 35,
  layers: crying(upper, { x: 16, y: -48, skew: [90, -90] }).map((child) => onlyOn(child, 0, 35)),
});
export const bro_side_baby_eye_blinkcrycopy = clip({ frames: 35, layers: crying(lower, { x: 2, y: 44, turn: 90 }) });
