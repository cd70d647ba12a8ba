import { at, clip, gone, type Key, type Layer, type Look, layer, to } from "../kit/definition.ts";
import { page } from "../page/record.ts";
import { playSound, stopSounds } from "../page/sound.ts";
import { tubHeroine } from "../rigs/heroine/figures.ts";
import type { Point } from "../words/look.ts";

/** Four bounces of ten frames, from how a part stands low to how it stands high. */
const bounces = (low: Look, high: Look): Key[] =>
  [34, 44, 54, 64].flatMap((frame) => [to(frame, high), to(frame + 5, low)]);

/** Her body rests until she bounces. */
const body = (low: Look, high: Look): Key[] => [at(29, low), ...bounces(low, high)];

/** Her head straightens, bounces with the body and tilts again. */
const head = (rest: Look, low: Look, high: Look) =>
  [rest, at(20, {}), to(29, low), ...bounces(low, high), to(77, rest)] as const;

const eyes = { x: 9.9, y: -56.6, scale: 1.387, turn: 4.2 };
const eyesLow = { x: 4.3, y: -56.9, scale: [1.387, 1.39], turn: 0 } as const;
const eyesHigh = { x: 7.7, y: -61.9, scale: [1.387, 1.43], turn: 2.3 } as const;

const forearm = { shows: "hand", still: 1, pivot: [-0.1, -26.7] } as const;

/** Pemmi in her milk bath: petals fall on her, she looks up at her mother and bounces with laughter. */
export const Babybathlaughwelcome = tubHeroine.pose({
  frames: 90,
  parts: {
    eyes: null,
    mouth: head(
      { shows: "Babymouth01", still: 7, x: -0.2, y: -4.6, scale: 0.95, turn: 4.2 },
      { x: -1.9, y: -4.3, scale: 0.95, turn: 0 },
      { x: -0.8, y: -8.7, scale: [0.95, 1.01], turn: 2.3 },
    ),
    face: head(
      { x: -1.1, y: 25.2, scale: 0.966, turn: 4.2, pivot: [-0.8, 110.7] },
      { x: -0.8, y: 25.4, scale: [0.966, 0.97], turn: 0, pivot: [-0.9, 110.7] },
      { x: -1, y: 21.8, scale: [0.966, 0.98], turn: 2.3, pivot: [-1, 110.6] },
    ),
    rightHand: [{ shows: "c_finger" }, ...body({ y: 112.9 }, { y: 110.4 })],
    leftHand: [
      { shows: "c_finger" },
      ...body({ x: -57, y: 118.1, skew: [-14.1, 165.9] }, { x: -56.9, y: 115.7, skew: [-14, 165.8] }),
    ],
    rightForearm: [forearm, ...body({ y: 71.6 }, { y: 69.6 })],
    leftForearm: [forearm, ...body({ y: 71.6 }, { y: 69.6 })],
    rightArm: [{}, ...body({ y: 40.4, skew: [-21.6, -18.3] }, { y: 38.3, skew: [-21.5, -18.4] })],
    leftArm: [{}, ...body({ y: 40.3, skew: [18.1, 13.8] }, { y: 38.3, skew: [18, 13.9] })],
    water: [{}, ...body({ y: 154.7, scale: [1.427, 1.5] }, { y: 154.5, scale: [1.427, 1.56] })],
    suit: [{}, ...body({ y: 130.7 }, { y: 128.9 })],
    torso: [{}, ...body({ y: 41.4, scale: [1.172, 1.05] }, { y: 39.4, scale: [1.172, 1.06] })],
  },
  front: [
    layer("EyefrontblinkRsidemomcopy", eyes, at(20, {}), to(28, { x: 5, y: -56.8, turn: 0.3 }), gone(29), at(77, eyes)),
    layer("Eyefrontblinknormal01", at(29, eyesLow), to(34, eyesHigh), gone(34)),
    layer(
      "Pemmi1Eyefrontblink",
      at(34, eyesHigh),
      ...bounces(eyesLow, eyesHigh).slice(1),
      to(76, { x: 9.3, y: -56.7, scale: 1.39, turn: 3.5 }),
      gone(77),
    ),
  ],
});

/** Between rest and the pose of her laugh, three times. */
const laughs = (rest: Look, laugh: Look): Key[] => [
  at(41, {}),
  ...[48, 62, 76].flatMap((frame) => [to(frame, laugh), to(frame + 7, rest)]),
];

/** A part that only laughs. */
const laughing = (shows: string, rest: Look, laugh: Look) => layer(shows, rest, ...laughs(rest, laugh));

/** A part that throws, to the top and a little back, comes home, and then laughs. */
const throwing = (shows: string, rest: Look, top: Look, after: Look, laugh: Look) =>
  layer(shows, rest, to(7, top), to(11, after), at(24, {}), to(31, rest), ...laughs(rest, laugh));

const eye = (shows: string) =>
  throwing(
    shows,
    { x: 20.6, y: -58.1, scale: 0.597, turn: 7.9 },
    { x: 11.3, y: -59.1, turn: -4 },
    { x: 13.9, y: -58.8, turn: 0 },
    { x: 17.3, y: -59.4, turn: 4.4 },
  );

const handHome = { x: 70.4, y: 46.7, scale: [0.62, 0.64], skew: [-51.5, -51.7] } as const;

const throwingHand = layer(
  "hand_1",
  { x: 70.1, y: 46.6, scale: [0.621, 0.636], skew: [-51.5, -51.7], still: 0 },
  to(3, { x: 78, y: 26, skew: [-87.7, -88] }),
  to(6, { x: 78, y: 5.3, scale: [0.62, 0.64], skew: [-123.8, -124.1] }),
  to(7, { x: 72.3, y: -0.7, scale: [0.65, 0.67], skew: [-159.7, -160], still: 8 }),
  to(11, { x: 77.1, y: 15.2, skew: [-111.1, -111.4], still: 6 }),
  at(24, { x: 76.2, y: 14.7 }),
  to(26, { x: 74.2, y: 24.2, scale: [0.64, 0.66], skew: [-94.5, -94.8], pivot: [-0.1, 0] }),
  to(30, { x: 69.4, y: 39.9, scale: [0.63, 0.64], skew: [-61.4, -61.7] }),
  to(31, { x: 70.1, y: 46.6, scale: [0.62, 0.64], skew: [-51.5, -51.7], pivot: [0, 0], still: 0 }),
  at(41, handHome),
  ...laughs(handHome, { x: 69.8, y: 45, skew: [-51.8, -52] }).slice(1),
);

interface Petal {
  shows: "Rosepetal1" | "Rosepetal2";
  skew: Point;
  /** In the hand on frames 0, 3 and 6; in the air on frames 7, 11, 16, 23 and 30. */
  held: readonly [Point, Point, Point];
  flung: readonly [Point, Point, Point, Point, Point];
}

const petal = (
  shows: Petal["shows"],
  skew: Point,
  held: Petal["held"],
  ...flung: readonly [Point, Point, Point, Point, Point]
): Petal => ({ shows, skew, held, flung });

// biome-ignore format: one petal a line
const petals: readonly Petal[] = [
  petal("Rosepetal1", [-150, -150], [[76.2, 50.2], [84.2, 30.9], [78.9, 9.6]], [73.5, -1.9], [101.5, 17.3], [112, 46.5], [125.2, 104.4], [124.5, 149.4]),
  petal("Rosepetal1", [-30, 150], [[70.3, 49.8], [76.8, 30.1], [71.3, 8.6]], [71.8, -0.6], [92.4, 6.2], [130, -2.2], [142.9, 72.2], [147.1, 136]),
  petal("Rosepetal1", [180, 0], [[70.9, 48], [77.6, 28], [72.1, 6.5]], [72.3, -4.8], [136.4, -15.1], [180.2, 26], [196.9, 77.9], [191.3, 118.1]),
  petal("Rosepetal2", [-165, 15], [[70.2, 47.6], [76.7, 27.4], [71.2, 6]], [72.4, -4.7], [106.8, -12.6], [163.9, -16.7], [180.1, 44.2], [163.3, 120.5]),
  petal("Rosepetal2", [180, 0], [[74.2, 46.1], [81.5, 25.6], [76.4, 4.6]], [73.8, -6.5], [120, 6.5], [143.7, 38.5], [160.6, 100.9], [163.4, 153.6]),
  petal("Rosepetal1", [30, 30], [[78.5, 47.5], [86.8, 27.3], [81.7, 6.3]], [76.3, -5.5], [107.1, -2.2], [157.9, 8.3], [170.8, 71.1], [181.9, 132.1]),
  petal("Rosepetal1", [150, 330], [[70.3, 47.8], [76.9, 27.8], [71.4, 6.3]], [69.2, -4.3], [84.6, 7.1], [108.2, 14], [117.3, 66], [99.9, 119.3]),
  petal("Rosepetal2", [0, 0], [[71.3, 45.8], [78.1, 25.3], [72.6, 3.8]], [70.4, -6.8], [92.5, -5.3], [123.1, -19.2], [131, 35.9], [126.1, 121.4]),
];

const on = ([x, y]: Point, scale: number): Look => ({ x, y, scale });

const inHand = ({ shows, skew, held: [low, rising, high] }: Petal): Layer =>
  layer(shows, { ...on(low, 0.156), skew }, to(3, on(rising, 0.19)), to(6, on(high, 0.19)), gone(7));

const inTheAir = ({ shows, skew, flung: [start, out, top, down, bath] }: Petal): Layer =>
  layer(
    shows,
    at(7, { ...on(start, 0.192), skew }),
    to(11, on(out, 0.26)),
    to(16, on(top, 0.26)),
    to(23, { ...on(down, 0.27), alpha: 1 }),
    to(30, { ...on(bath, 0.27), alpha: 0 }),
    gone(31),
  );

const quiet = () => stopSounds("LaughSND", "momlaughSND");

const bowlHand = { x: 23.6, y: 60.5, scale: [0.649, 0.509], turn: 92.5, pivot: [0.5, 24.2], still: 3 } as const;

/** Her mother throws rose petals over Pemmi, who sits in her bath and laughs; then her mother laughs with her. */
export const Mom_rosedropwel = clip({
  frames: 90,
  layers: [
    ...petals.map(inTheAir),
    throwingHand,
    ...petals.map(inHand),
    throwing(
      "mouthmcopy",
      { x: 18.4, y: -29.2, scale: 0.52, turn: 9.8, still: 2 },
      { x: 15, y: -30.3, turn: -2.1 },
      { x: 15.7, y: -29.9, turn: 1.9 },
      { x: 16.8, y: -30.4, scale: [0.53, 0.55], turn: 6.3 },
    ),
    eye("mom_eye_01lookdowncopy2"),
    eye("mom_eye_01lookdowncopy"),
    throwing(
      "motherfacecopy",
      { x: 9, y: -16.9, scale: 0.569, turn: 6.4, pivot: [2.1, 63.9], still: 0 },
      { x: 8.4, y: -16.3, turn: -5.5 },
      { x: 8.2, y: -16.4, turn: -1.5 },
      { x: 8.2, y: -17.5, turn: 2.9 },
    ),
    layer(
      "mh2",
      bowlHand,
      to(7, { x: 23.2, y: 63.6 }),
      at(24, {}),
      to(31, { x: 23.6, y: 60.5 }),
      at(41, {}),
      to(48, { x: 23.7, y: 59.5, turn: 92.2 }),
      to(55, { x: 23.6, y: 60.5, turn: 92.5 }),
      to(62, { y: 59.6 }),
      to(69, { x: 23.7, y: 60.6, turn: 92.2 }),
      to(76, { x: 23.6, y: 59.6, turn: 92.5 }),
      to(83, { y: 60.5 }),
    ),
    throwing(
      "rosebowll",
      { x: 58.6, y: 57.7, scale: 0.801, turn: 0 },
      { x: 58.1, y: 60.9 },
      {},
      { x: 58.5, y: 56.5, turn: -0.3 },
    ),
    throwing(
      "mh1copy",
      { x: 1.1, y: 49.1, scale: [0.656, 0.713], skew: [107.5, 104.8], pivot: [-0.1, -0.1] },
      { x: 0.2, y: 50, skew: [112, 109.3] },
      {},
      { x: 1, y: 48.2, skew: [107.2, 104.5] },
    ),
    laughing(
      "mh5",
      { x: -14.7, y: -4, scale: 0.59, turn: -40.7, pivot: [31.9, -26] },
      { x: -15.1, y: -4.8, turn: -41 },
    ),
    laughing("mh7", { x: 10.8, y: 28.4, scale: 0.59, turn: 0 }, { x: 10.5, y: 27.4, turn: -0.3 }),
    throwing(
      "mh1copy",
      { x: 45.9, y: 36, scale: [0.643, 0.494], skew: [76.1, 70.3], pivot: [-0.1, -0.3] },
      { x: 56.5, y: 18.8, skew: [18.8, 12.9] },
      { x: 55.3, y: 24.1, skew: [37.5, 31.6] },
      { x: 45.7, y: 34.8, skew: [75.9, 70] },
    ),
    throwing(
      "mh6",
      { x: 28.4, y: -5.1, scale: [0.74, 0.591], turn: 41.2, pivot: [-21.7, -29.1] },
      { turn: 13 },
      { turn: 21 },
      { x: 27.9, y: -6.1, turn: 40.9 },
    ),
    layer("Babybathlaughwelcome", {
      x: 149.2,
      y: 57.3,
      scale: 0.484,
      skew: [0, 180],
      pivot: [0, -0.3],
      follows: 0,
      once: true,
    }),
    throwing(
      "mom_hair_01",
      { x: 7.3, y: -3.7, scale: 0.569, turn: 6.4, pivot: [1.7, 87.2], still: 10 },
      { x: 9.5, y: -3.1, turn: -5.5 },
      { x: 8.2, y: -3.2, turn: -1.5 },
      { x: 7.3, y: -4.3, turn: 2.9 },
    ),
    layer("momleg", { x: 13.2, y: 156.3 }),
  ],
  scripts: {
    0: quiet,
    31: () => {
      page.LaughSND = playSound("LaughSound", -1);
      page.momlaughSND = playSound("MomLaugh");
    },
    89: (clip) => {
      quiet();
      clip.gotoAndPlay(1);
    },
  },
});
