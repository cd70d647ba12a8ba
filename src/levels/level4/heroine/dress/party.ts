/*
 * Fills the stage round her dance with rising notes, shooting paper, swinging lamps, a darkened
 * evening and a ring of stars. Notes and paper play once and stop on their last frame. Lamps,
 * evening and stars instead hold on frame 0 until something plays them; the first two share one
 * set of scripts and then loop over their later frames. What looks random is worked out from each
 * piece's index, so it comes out the same every time.
 */
import { at, clip, gone, type Layer, layer, shape, to } from "../../../../kit/definition.ts";
import { circle, star } from "../../../../words/outlines.ts";
import { letsTapsThrough } from "../../../../words/props.ts";
import { stop, together } from "../../../../words/scripts.ts";

/**
 * The notes pick by position and the paper by remainder, so a new colour in the middle would
 * recolour both.
 */
const colours = ["#ff6fa5", "#ffc93a", "#3fc4ae", "#57b4ff", "#a87af0", "#ff8f4a"];
/**
 * White reaches 5 units beyond the outline and the coloured stroke 1, which leaves a rim of 4. The
 * white must lie underneath.
 */
const rimmed = (d: string, fill: string) =>
  shape({ d, fill: "#ffffff", stroke: "#ffffff", width: 10 }, { d, fill, stroke: fill, width: 2 });

/**
 * Head, stem and flag form one path, so the white rim runs round the whole note and not between
 * its parts.
 */
const quaver = `${circle(-6, 20, 11)}M1 20H6V-10C12 -9 17 -5 19 6C24 -16 8 -18 6 -32H1Z`;
const pair = `${circle(-19, 22, 10)}${circle(15, 14, 10)}M-14 22H-9V-13L20 -19V14H25V-34L-14 -26Z`;

/** A note grows, sways up and outwards, and fades. */
const rising = (d: string, colour: string, side: 1 | -1) =>
  clip({
    frames: 66,
    layers: [
      layer(
        rimmed(d, colour),
        { scale: 0.1, turn: -14, alpha: 1 },
        to(8, { x: 10 * side, y: -34, scale: 1.15, turn: 10 }, 1),
        to(24, { x: 46 * side, y: -104, scale: 1, turn: -10 }),
        to(40, { x: 42 * side, y: -176, turn: 12 }),
        to(52, { x: 66 * side, y: -226, turn: 0 }),
        to(65, { x: 82 * side, y: -272, scale: 0.7, turn: -12, alpha: 0 }),
      ),
    ],
    scripts: { 65: stop },
  });

/**
 * The side must match where `dancenotes` places the note: 1 for those at positive x, -1 for the
 * others, or it would drift across her.
 */
export const notePink = rising(quaver, colours[0], 1);
export const noteYellow = rising(pair, colours[1], 1);
export const noteBlue = rising(quaver, colours[3], -1);
export const noteViolet = rising(pair, colours[4], -1);

/** One sees the music to which Pemmi dances: notes rise at both sides of her. */
export const dancenotes = clip({
  frames: 74,
  layers: [
    layer("notePink", at(2, { x: 118, y: 96 })),
    layer("noteViolet", at(12, { x: -126, y: 90 })),
    layer("noteYellow", at(24, { x: 140, y: 100 })),
    layer("noteBlue", at(34, { x: -138, y: 110 })),
    layer("notePink", at(46, { x: 150, y: 80 })),
    layer("noteViolet", at(55, { x: -118, y: 70 })),
    layer("noteYellow", at(64, { x: 124, y: 70 })),
    layer("noteBlue", at(73, { x: -142, y: 100 })),
  ],
  scripts: { 73: stop },
});

const pieces = ["M-13 -7H13V7H-13Z", circle(0, 0, 9), "M0 -14L4 -4L14 -4L6 3L9 13L0 7L-9 13L-6 3L-14 -4L-4 -4Z"];

/** Numbers from 0 to 1: spread evenly, but in no pattern. */
const spread = (index: number, step: number) => {
  // The fractional part of a hugely enlarged sine: it jumps about from one index to the next, yet
  // is fixed for each.
  const strays = Math.abs(Math.sin(index * 127.1 + step * 311.7) * 43758.5) % 1;
  // Without the stray, step 0.618034 gives 0.618, 0.236, 0.854 for indexes 1 to 3, which fills the
  // range evenly; the last remainder keeps the sum below 1.
  return (index * step + strays * 0.45) % 1;
};

/** In front of her mother's face there is none. */
const besideHerFace = (x: number, y: number) => (x > -270 && x < -40 ? Math.max(y, -250) : y);

/** A piece of paper shoots up at one side, stands in the air, flutters down and lies on the floor. */
function shot(index: number): Layer {
  const side = index % 2 ? 1 : -1;
  // Two different steps are needed: with the same one, `far` and `high` would be equal and the
  // pieces would line up.
  const [far, high] = [spread(index, 0.618034), spread(index, 0.754878)];
  const x = side * (50 + far * 590);
  // The peak lies between -500 and -80. Beside her face it is held down to -250 at the highest: at
  // x -100, a y of -400 becomes -250.
  const y = besideHerFace(x, -500 + high * 420);
  const floor = 130 + spread(index, 0.56984) * 130;
  const size = 1.35 + (index % 3) * 0.3;
  // The scale of one axis while a piece flutters, so that it seems to tip edge-on; every third
  // piece hardly narrows.
  const thin = size * (index % 3 ? 0.3 : 0.9);
  const turn = index * 47;
  const late = index % 5;
  // Part 0 is the peak and 1 the floor: from -300 to 200, a part of 0.42 gives -90.
  const falls = (part: number) => y + (floor - y) * part;
  // Between 66 and 78: after the last flutter key, at most 60, and before the clip stops at 89.
  const down = 66 + late * 3;
  // The last turn is rounded to a half circle so that the piece lies level: index 3 starts at 141
  // and ends at 180 + 360 = 540.
  return layer(
    shape({
      d: pieces[Math.floor(index / 2) % 3],
      fill: colours[(index * 5 + Math.floor(index / 6)) % colours.length],
    }),
    at(late, { x: side * 70, y: 120, scale: size * 0.5, turn, alpha: 1 }),
    to(late + 12, { x, y, scale: size, turn: turn + side * 200 }, 1),
    to(26 + 2 * late, { x: x + 16, y: falls(0.14 + late * 0.02), scale: [size, thin], turn: turn + side * 240 }, -0.4),
    to(40 + 2 * late, { x: x - 10, y: falls(0.42 + late * 0.03), scale: size, turn: turn + side * 290 }),
    to(52 + 2 * late, { x: x + 14, y: falls(0.7 + late * 0.03), scale: [thin, size], turn: turn + side * 340 }),
    to(down, { x: x + 2, y: floor, scale: [size, size * 0.55], turn: Math.round(turn / 180) * 180 + side * 360 }),
  );
}

/** With her pose bright paper shoots up behind her. */
export const paperburst = clip({
  frames: 90,
  layers: () => Array.from({ length: 84 }, (_, index) => shot(index)),
  scripts: { 89: stop },
});

/** A soft beam from a lamp above the stage. */
const beam = (colour: string) =>
  shape({
    d: "M-14 0H14L120 470H-120Z",
    fill: {
      line: [0, 0, 0, 470],
      stops: [
        [0, `rgba(${colour},0.5)`],
        [0.7, `rgba(${colour},0.2)`],
        [1, `rgba(${colour},0)`],
      ],
    },
  });

/**
 * Frames 50 and 97 must show the same angle, because the loop jumps between them. With turn -28
 * and swing -6 both are -22, and the swings between reach -34.
 */
const lamp = (colour: string, x: number, turn: number, swing: number): Layer =>
  layer(
    beam(colour),
    at(1, { x, y: -16, turn: turn * 1.8, alpha: 0 }),
    to(14, { turn, alpha: 1 }, 0.6),
    to(26, { turn: turn + swing }),
    to(50, { turn: turn - swing }),
    to(74, { turn: turn + swing }),
    to(97, { turn: turn - swing }),
  );
/**
 * The entrance up to frame 50 is played only once. The numbers 97 and 50 belong to the keys of
 * `lamp` and to the 98 frames of both clips.
 */
const untilTheEnd = together({ 0: stop }, { 0: letsTapsThrough }, { 97: (clip) => clip.gotoAndPlay(50) });

/** Two lamps that follow Pemmi as she dances. */
export const lamps = clip({
  frames: 98,
  layers: [lamp("255,236,140", 236, -28, -6), lamp("255,160,214", 690, 30, 6)],
  scripts: untilTheEnd,
});

/** Evening falls round her: now she is a star. */
export const evening = clip({
  frames: 98,
  layers: [
    layer(
      shape({
        d: "M0 0H800V480H0Z",
        fill: {
          circle: [450, 265, 520],
          stops: [
            [0, "rgba(66,28,120,0)"],
            [0.42, "rgba(66,28,120,0)"],
            [1, "rgba(58,24,112,0.8)"],
          ],
        },
      }),
      at(1, { alpha: 0 }),
      to(14, { alpha: 1 }),
    ),
  ],
  scripts: untilTheEnd,
});

/** Whatever Pemmi has just put on: stars flash up all around her, once each time. */
export const newsparkles = clip({
  frames: 30,
  layers: Array.from({ length: 12 }, (_, index): Layer => {
    // Steps of 150 degrees visit all twelve places of the ring once, but put successive stars far
    // apart.
    const angle = (index * 5 * Math.PI) / 6 + 0.3;
    const [x, y] = [Math.sin(angle), -Math.cos(angle)];
    // Frame 0 stays free for waiting; the last star starts at 12 and is gone at 29, the final
    // frame.
    const start = 1 + index;
    const size = index % 2 ? 0.7 : 0.95;
    return layer(
      star,
      at(start, { x: x * 58, y: y * 104, scale: 0.1, turn: 0, alpha: 1 }),
      to(start + 5, { x: x * 74, y: y * 124, scale: size, turn: 30 }, 0.8),
      to(start + 16, { x: x * 84, y: y * 134, scale: 0.1, turn: 90, alpha: 0.4 }),
      gone(start + 17),
    );
  }),
  scripts: together({ 0: stop }, { 0: letsTapsThrough }),
});
