import { at, type ClipDefinition, clip, gone, type Look, layer, type Mask } from "../../kit/definition.ts";
import { movedAsOne, type Point } from "../../words/look.ts";

/** The lower lash lines of both eyes. */
export const Symbol81 = clip({
  layers: [
    layer("A013", { x: -43.5, y: -4, scale: [0.21, 0.244] }),
    layer("A013", { x: 15.2, y: -2.9, scale: [0.21, 0.244], turn: 1.5 }),
  ],
});

const wide =
  "M-41.9 6.5C-39.5 .5 -33 -1.8 -26 -1.8C-17.5 -1.8 -11.5 2.2 -9.5 8.5C-13 12.6 -18.5 14 -26 14C-33.5 14 -39 11.8 -41.9 6.5Z" +
  "M43.3 7.4C41.3 1.5 35.9 -0.8 30.1 -0.8C23 -0.8 18.1 3.2 16.4 9.4C19.3 13.5 23.9 14.8 30.1 14.8C36.3 14.8 40.9 12.7 43.3 7.4Z";
const narrow =
  "M-42 7.2C-39 3.6 -33 1.7 -26 1.7C-18 1.7 -12.6 4.7 -9.3 9.4C-13 12.6 -18.5 14 -26 14C-33.5 14 -39 11.8 -42 7.2Z" +
  "M43.4 8.1C40.9 4.6 35.9 2.7 30.1 2.7C23.5 2.7 19 5.6 16.2 10.3C19.3 13.5 23.9 14.8 30.1 14.8C36.3 14.8 40.9 12.7 43.4 8.1Z";
const place = { x: 24.3, y: 1.2, scale: 1.065, turn: -1.4 };

/** What she looks at through: the openings, narrower while she blinks. */
const openings: Mask = {
  keys: [
    { frame: 0, d: wide, look: place },
    { frame: 3, d: narrow },
    { frame: 6 },
    { frame: 9, d: narrow },
    { frame: 13, d: wide },
  ],
};

/** On the half-closed and on the closed frames. */
type Brows = { picture: string; left: Look; right: Look; half: readonly [Look, Look]; closed: readonly [Look, Look] };

const level: Brows = {
  picture: "Symbol74",
  left: { x: -1, y: -13.5, scale: 1.1, skew: [0, 180] },
  right: { x: 60, y: -12.5 },
  half: [
    { x: -1.1, y: -12.8 },
    { x: 59.9, y: -11.8 },
  ],
  closed: [
    { x: -1.4, y: -10.7 },
    { x: 59.6, y: -9.7 },
  ],
};

const knit: Brows = {
  picture: "Symbol82",
  left: { x: -1, y: -12.5, scale: 1.1, skew: [0, 180] },
  right: { x: 60, y: -11.5 },
  half: [{ skew: [4.9, 184.9] }, { turn: -4.7 }],
  closed: [
    { skew: [8.9, 188.9], y: -11 },
    { turn: -10, y: -9.8 },
  ],
};

/** While she blinks they are shut with the eyes. */
const raisedLids = [{}, { x: 8.5, y: 1, scale: [0.831, 0.989], skew: [0, 180] } as const].map((look) => {
  const lies = movedAsOne({ lid: look }, [0, 0], { scale: 1.065, turn: -1.4, right: 24.3, up: -1.2 }).lid;
  return layer("momRaisedLid", lies, gone(6), at(9, lies));
});

interface Gaze {
  frames?: number;
  /** How far the irises stand from straight ahead. */
  left?: Point;
  right?: Point;
  brows?: Brows;
  /** Her cheeks push the lower lids up. */
  laughs?: boolean;
}

/** Both eyes of the sitting mother. She blinks soon after the start of each loop. */
export function sittingEyes({
  frames = 40,
  left = [0, 0],
  right = left,
  brows = level,
  laughs,
}: Gaze = {}): ClipDefinition {
  const { half, closed } = brows;
  const brow = (side: 0 | 1, rest: Look) =>
    layer(
      brows.picture,
      rest,
      at(3, half[side]),
      at(6, closed[side]),
      at(9, { ...rest, ...half[side] }),
      at(13, { skew: [0, 0], ...rest }),
    );
  const iris = (rest: Look, [x, y]: Point) => {
    const stands = { ...rest, x: (rest.x ?? 0) + x, y: (rest.y ?? 0) + y };
    return { ...layer("Symbol75", stands, gone(6), at(9, stands)), mask: openings };
  };
  const lashes = { x: 30.7, y: 20.2 };
  return clip({
    frames,
    layers: () => [
      brow(0, brows.left),
      brow(1, brows.right),
      layer("Symbol81", lashes, gone(6), at(9, lashes)),
      ...(laughs ? raisedLids : []),
      iris({ y: 10, skew: [0, 180] }, left),
      iris({ x: 59, y: 10, scale: 0.95 }, right),
      layer(
        "Symbol76",
        {},
        at(3, { shows: "Symbol77" }),
        at(6, { shows: "Symbol78" }),
        at(9, { shows: "Symbol79" }),
        at(13, { shows: "Symbol80" }),
      ),
      layer("Symbol81", at(6, lashes), gone(9)),
    ],
  });
}

/** Straight ahead. */
export const Bmomeye_R = sittingEyes();
/** Straight ahead, knitting her brows with each blink. */
export const Bmomeye_tense = sittingEyes({ frames: 55, brows: knit });
/** To the right. */
export const Bmomeye_sideR = sittingEyes({ left: [4.8, 0.8], right: [5.9, 2.5] });
/** To the left and down. */
export const Bmomeye_side = sittingEyes({ frames: 55, left: [-7.4, 2.2], right: [-6.6, 2] });
/** Down. */
export const Bmomeye_bottum = sittingEyes({ frames: 55, left: [-1.5, 5], right: [-2, 4.8] });
/** Down at her son. */
export const Bmomeye_bottumkobbi = sittingEyes({ left: [-1.5, 3], right: [-2.6, 2.9] });
/** Straight ahead and down at her son, as she laughs. */
export const momLaughs = sittingEyes({ laughs: true });
export const momLaughsAtHim = sittingEyes({ left: [-1.5, 3], right: [-2.6, 2.9], laughs: true });
