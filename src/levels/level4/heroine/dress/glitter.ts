/*
 * Short, self-drawn effects: a flashing star, a beating heart with small ones flying off, falling
 * petals, and golden light. Each timed clip runs through once and holds on its last frame by a
 * `stop` there, so a longer movement needs more `frames` and a later stop. `glory` places `beams`
 * by its name as a string, and the delights place `flash`, `beatingHeart` and `petalfall` in the
 * same way, so renaming an export means changing those strings too.
 */
import { at, clip, gone, type Layer, layer, shape, to } from "../../../../kit/definition.ts";
import { circle, ray, star } from "../../../../words/outlines.ts";
import { stop } from "../../../../words/scripts.ts";

const whiteStar = shape({ d: ray, fill: "#ffffff", stroke: "#ffd65c", width: 3 });

/** A star that flashes up large, with a small one after it. */
export const flash = clip({
  frames: 16,
  layers: [
    layer(whiteStar, { scale: 0.1, turn: -20 }, to(4, { scale: 1.7, turn: 10 }, 0.8), to(12, { scale: 0.1, turn: 50 })),
    layer(
      star,
      at(5, { x: 26, y: -20, scale: 0.1 }),
      to(9, { scale: 0.8, turn: 20 }, 0.8),
      to(15, { scale: 0.1, turn: 60 }),
    ),
  ],
  scripts: { 15: stop },
});

/**
 * Drawn round the origin, from y -18 to its tip at 16, so scaling makes the heart swell on the
 * spot instead of drifting.
 */
const heartPath = "M0 16C-24 0 -20 -18 -9 -18C-4 -18 -1 -14 0 -10C1 -14 4 -18 9 -18C20 -18 24 0 0 16Z";
/**
 * The white copy has to come first: half of its 7 wide stroke, 3.5 units, sticks out as a rim, and
 * the coloured heart covers the rest.
 */
const heart = (fill: string) =>
  shape({ d: heartPath, fill: "#ffffff", stroke: "#ffffff", width: 7 }, { d: heartPath, fill });

/** A small heart flies off in a direction. */
const off = (from: number, x: number, y: number, fill: string): Layer =>
  layer(
    heart(fill),
    at(from, { x: x * 0.2, y: y * 0.2, scale: 0.1, alpha: 1 }),
    to(from + 5, { x: x * 0.7, y: y * 0.7, scale: 0.75 }, 0.7),
    to(from + 13, { x, y: y - 14, scale: 0.5, alpha: 0 }),
    gone(from + 14),
  );

/** The heart of her necklace beats twice, large, and small hearts fly off. */
export const beatingHeart = clip({
  frames: 28,
  layers: [
    layer(
      heart("#ff3f7f"),
      { scale: 0.4, alpha: 1 },
      to(3, { scale: 1.45 }, 0.6),
      to(7, { scale: 0.95 }),
      to(10, { scale: 1.6 }, 0.6),
      to(16, { scale: 0.9 }),
      to(20, { scale: 0.4, alpha: 0 }),
      gone(21),
    ),
    off(2, -78, -30, "#ff8fb7"),
    off(3, 80, -26, "#ff8fb7"),
    off(9, -62, 44, "#ffc526"),
    off(10, 66, 40, "#ffc526"),
    off(11, -98, 6, "#ff5c93"),
    off(12, 98, 8, "#ff5c93"),
  ],
  scripts: { 27: stop },
});

const petal = shape({ d: "M0 -13C11 -11 13 3 3 12C0 14 -3 13 -5 10C-13 1 -11 -11 0 -13Z", fill: "#f2557f" });
const palePetal = shape({ d: "M0 -13C11 -11 13 3 3 12C0 14 -3 13 -5 10C-13 1 -11 -11 0 -13Z", fill: "#ff9dba" });

/** Rose petals sail down at both sides of her. */
export const petalfall = clip({
  frames: 40,
  layers: Array.from({ length: 10 }, (_, index): Layer => {
    // Odd petals fall on the right and even ones on the left, five on each side.
    const side = index % 2 ? 1 : -1;
    // One petal starts per frame. Multiplying by 37 scatters the distances between 62 and 110
    // without randomness: index 1 lands at 99, index 4 at -110.
    const [start, x] = [index, side * (62 + ((index * 37) % 50))];
    // The last petal starts at frame 9 and is gone at 39, just where the clip stops; an eleventh
    // would be cut short.
    return layer(
      index % 3 ? petal : palePetal,
      at(start, { x: x * 0.7, y: 10, scale: 0.2, turn: index * 40, alpha: 1 }),
      to(start + 5, { x, y: -6 - (index % 3) * 12, scale: 1.1, turn: index * 40 + 40 * side }, 0.6),
      to(start + 14, { x: x + 16 * side, y: 90, scale: [1.1, 0.4], turn: index * 40 + 130 * side }),
      to(start + 22, { x: x + 2 * side, y: 180, scale: 1.1, turn: index * 40 + 210 * side }),
      to(start + 29, { x: x + 14 * side, y: 260, scale: [0.5, 1], turn: index * 40 + 290 * side, alpha: 0 }),
      gone(start + 30),
    );
  }),
  scripts: { 39: stop },
});

/**
 * The wedge has its point at the origin, so `turn` alone fans the beams out: twelve steps of 30
 * degrees close the circle. The gradient runs out to nothing at `long`, which hides the flat outer
 * edge.
 */
const beam = (turn: number, wide: number, long: number): Layer =>
  layer(
    shape({
      d: `M0 0L${-wide} ${-long}H${wide}Z`,
      fill: {
        line: [0, 0, 0, -long],
        stops: [
          [0, "rgba(255,205,66,0.95)"],
          [0.55, "rgba(255,219,112,0.7)"],
          [1, "rgba(255,232,150,0)"],
        ],
      },
    }),
    { turn },
  );

/** Twelve beams of golden light round a glow. */
export const beams = clip({
  layers: [
    layer(
      shape({
        d: circle(0, 0, 150),
        fill: {
          circle: [0, 0, 150],
          stops: [
            [0, "rgba(255,246,200,0.95)"],
            [0.6, "rgba(255,226,130,0.45)"],
            [1, "rgba(255,226,130,0)"],
          ],
        },
      }),
    ),
    ...Array.from({ length: 12 }, (_, index) => (index % 2 ? beam(index * 30, 22, 210) : beam(index * 30, 36, 270))),
  ],
});

/** Golden light shines up behind her new crown, turns, and fades. */
export const glory = clip({
  frames: 42,
  layers: [
    layer(
      "beams",
      { scale: 0.2, turn: -20, alpha: 0 },
      to(6, { scale: 1.08, turn: 0, alpha: 1 }, 0.7),
      to(31, { scale: 1, turn: 34 }),
      to(39, { scale: 0.6, turn: 46, alpha: 0 }),
    ),
  ],
  scripts: { 41: stop },
});
