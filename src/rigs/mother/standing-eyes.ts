import { at, type ClipDefinition, clip, type Look, layer, mask, shape } from "../../kit/definition.ts";

/** The opening of her left eye; the right one is the same, turned over and a little narrower. */
const opening =
  "M-41.9 6.5C-39.5 .5 -33 -1.8 -26 -1.8C-17.5 -1.8 -11.5 2.2 -9.5 8.5C-13 12.6 -18.5 14 -26 14C-33.5 14 -39 11.8 -41.9 6.5Z";

interface Eye {
  brow: readonly [string, Look];
  lids: Readonly<Record<"open" | "half" | "closed", Look>>;
  /** Close under the white: any lower it would give her bags under her eyes. */
  lash: Look;
  white: Look;
  back: readonly Look[];
  iris: Look;
  mask: ReturnType<typeof mask>;
  /** Where the lower lid lies as she laughs. */
  raised: Look;
  /** How far the brow dips at last, before it rises. */
  lastDip: number;
}

export const left: Eye = {
  brow: ["_53", { x: -45.2, y: -21.6, scale: 0.377 }],
  lids: {
    open: { x: -49.2, y: -8.5, scale: [0.483, 0.401], skew: [3.6, 2.9] },
    half: { x: -47.4, y: -7.4, scale: [0.341, 0.359], skew: [-0.6, -1.2] },
    closed: { x: -48.7, y: -7.8, scale: [0.369, 0.362], skew: [0, 0] },
  },
  lash: { x: -11.8, y: 10.6, scale: [0.36, 0.353], skew: [-0.7, 179.3] },
  white: { x: -42.3, y: -2, scale: [0.341, 0.337] },
  back: [
    { x: -48.3, y: -18.5, scale: [0.443, 0.449] },
    { x: -48.3, y: -18.5, scale: [0.443, 0.449] },
  ],
  iris: { x: -14.8, y: -0.5, scale: 0.372, skew: [0, 180] },
  mask: mask(opening),
  raised: {},
  lastDip: 0.5,
};

const otherSide = { x: 8.5, y: 1, scale: [0.831, 0.989], skew: [0, 180] } as const;

const right: Eye = {
  brow: ["_53", { x: 45.6, y: -20.8, scale: [0.308, 0.374], skew: [0, 180] }],
  lids: {
    open: { x: 49, y: -7.7, scale: 0.401, skew: [-3.6, 176.4] },
    half: { x: 47.9, y: -6.5, scale: [0.284, 0.354], skew: [-0.2, -178.8] },
    closed: { x: 50.1, y: -6.7, scale: [0.319, 0.361], skew: [0, 180] },
  },
  lash: { x: 18.5, y: 10.9, scale: [0.295, 0.383], skew: [4.4, 1.7] },
  white: { x: 43.8, y: -1, scale: [0.285, 0.335], skew: [0, 180] },
  back: [{ x: 48.8, y: -17.4, scale: [0.368, 0.445], skew: [0, 180] }],
  iris: { x: 40.1, y: 1.3, scale: 0.348, skew: [0, 180] },
  mask: mask(opening, otherSide),
  raised: otherSide,
  lastDip: 0.5,
};

interface Variant {
  frames?: number;
  gaze?: Look;
  /** What shows from the end of the blink on, if the lid doesn't open fully again. */
  lowered?: readonly [string, Look];
  /** Her cheeks push the lower lid up. */
  laughs?: boolean;
  /** How far the brow goes down with the blink. */
  dips?: readonly [number, number, number];
}

/** One of her eyes: it blinks soon after the start of each loop. Both eyes of a pair stand on one point. */
export function eye(
  side: Eye,
  { frames = 40, gaze = {}, lowered, laughs, dips = [0.5, 1, 1.5] }: Variant = {},
): ClipDefinition {
  const [brow, rest] = side.brow;
  const down = (by: number) => ({ y: (rest.y ?? 0) + by });
  const { open, half, closed } = side.lids;
  const [last, standing] = lowered ?? ["R_0789", open];
  return clip({
    frames,
    layers: () => [
      layer(
        brow,
        rest,
        at(3, down(dips[0])),
        at(4, down(dips[1])),
        at(6, down(dips[2])),
        at(9, down(side.lastDip)),
        at(10, down(0)),
      ),
      layer(
        "R_0789",
        open,
        at(4, { shows: "_50", ...half }),
        at(6, { shows: "_51", ...closed }),
        at(9, { shows: "_50", ...half }),
        at(10, { shows: last, ...standing }),
      ),
      ...(laughs ? [layer("momRaisedLid", side.raised)] : []),
      layer("_52", { ...side.iris, ...gaze, mask: side.mask }),
      layer("_21", side.lash),
      layer("_55", side.white),
      ...side.back.map((look) => layer("_54", look)),
    ],
  });
}

/** Straight ahead. */
export const mom_eye_01copy = eye(left);
export const mom_eye_01 = eye({ ...right, lastDip: 1 });

/** Sad and tense: her brows' outer ends hang. */
const sad: Variant = { dips: [0.8, 2, 2.8] };
export const mom_eye_01sadcopy = eye(
  { ...left, brow: ["_67", { x: -4.8, y: -24.4, scale: [0.345, 0.327], skew: [-6.7, 173.3] }], lastDip: 0.8 },
  sad,
);
export const mom_eye_01sad = eye(
  { ...right, brow: ["_67", { x: 15.7, y: -22.5, scale: [0.26, 0.327], turn: 6.7 }], lastDip: 0.8 },
  sad,
);

/** Looking down. */
const down: Record<"left" | "right", Variant> = {
  left: { frames: 45, gaze: { x: -15.4, y: 3 } },
  right: {
    frames: 45,
    gaze: { x: 39.4, y: 4.7 },
    lowered: ["_49", { x: 49.7, y: -6.8, scale: [0.281, 0.346], skew: [0, 180] }],
  },
};
export const mom_eye_01lookdowncopy2 = eye(left, down.left);
export const mom_eye_01lookdowncopy = eye(right, down.right);

/** To the right. */
const aside = { left: { gaze: { x: -10.1, y: -0.5 } }, right: { gaze: { x: 44.4, y: 1.3 } } };
export const mom_eye_01sideRcopy = eye(left, aside.left);
export const mom_eye_01sideR = eye(right, aside.right);

/** And as she laughs. */
const laughs = true;
export const momLaughsLeft = eye(left, { laughs });
export const momLaughsRight = eye({ ...right, lastDip: 1 }, { laughs });
export const momLaughsDownLeft = eye(left, { ...down.left, laughs });
export const momLaughsDownRight = eye(right, { ...down.right, laughs });
export const momLaughsAsideLeft = eye(left, { ...aside.left, laughs });
export const momLaughsAsideRight = eye(right, { ...aside.right, laughs });

export const momRaisedLid = shape(
  { d: "M-43.5 14C-39 11.6 -33 10.8 -26 11C-19 11.2 -13 12.6 -8.5 15V18.5H-43.5Z", fill: "#FFD6C2" },
  { d: "M-41 12.8C-37 11.3 -32 10.8 -26 11C-20 11.2 -15 12.2 -11 13.8", stroke: "#DE9478", width: 1.1 },
);
