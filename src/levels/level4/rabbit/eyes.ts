import {
  at,
  type ClipDefinition,
  clip,
  gone,
  type Layer,
  type Look,
  layer,
  mask,
  to,
} from "../../../kit/definition.ts";
import type { Point } from "../../../words/look.ts";
import { circle } from "../../../words/outlines.ts";

interface Eye {
  brow: Look;
  open: Look;
  closed: Look;
  ball: Look;
  back: Look;
  opening: readonly [number, number];
}

const ellipse = circle(0, 0, 9.8, 10.8);

const left: Eye = {
  brow: { x: -13, y: -15.3, scale: 0.334, skew: [0, 180] },
  open: { x: -8.1, y: -4.9, scale: [0.15, 0.148], skew: [0, 180] },
  closed: { x: -8.3, y: -5.9, scale: [0.414, 0.423], skew: [0, 180] },
  ball: { x: -29.7, y: -6.5, scale: [0.229, 0.235] },
  back: { x: -29.7, y: -6.4, scale: [0.34, 0.37] },
  opening: [1, 1],
};

const right: Eye = {
  brow: { x: 9.4, y: -17.9, scale: 0.378 },
  open: { x: 5.5, y: -5.7, scale: [0.168, 0.166] },
  closed: { x: 5.4, y: -6.3, scale: [0.461, 0.471] },
  ball: { x: 5.7, y: -7.1, scale: [0.257, 0.253] },
  back: { x: 5.5, y: -7.6, scale: [0.385, 0.412] },
  opening: [1.12, 1.08],
};

/** One eye of the toy rabbit, which blinks soon after the start of each loop. Both eyes of a pair stand on one point. */
function eye(side: Eye, [x, y]: Point, scale: Look["scale"], [middleX, middleY]: Point, tears: readonly Layer[] = []) {
  const pupil = { x, y, scale };
  const brow = side.brow.y ?? 0;
  return clip({
    frames: 40,
    layers: () => [
      layer("_350", side.brow, at(4, { y: brow + 1.6 }), at(7, { y: brow })),
      ...tears,
      layer("_349", side.open, at(4, { shows: "_352", ...side.closed }), at(7, { shows: "_349", ...side.open })),
      layer(
        "_348",
        { ...pupil, mask: mask(ellipse, { x: middleX, y: middleY, scale: side.opening }) },
        gone(4),
        at(7, pupil),
      ),
      layer("_351", side.ball),
      layer("_347", side.back),
    ],
  });
}

const small = [0.303, 0.305] as const;
const aside = (tears?: readonly Layer[]): ClipDefinition => eye(left, [-30, -5.4], small, [-19.3, 6.3], tears);

/** Straight ahead. */
export const Mc_Rabbit_eyes = eye(left, [-24.1, -3.2], small, [-19.3, 5]);
export const Mc_Rabbit_eyescopy = eye(right, [11.4, -3.8], 0.344, [17.4, 5.3]);

/** Aside, at Pemmi. */
export const Mc_Rabbit_eyesside = aside();
export const Mc_Rabbit_eyessidecopy = eye(right, [4.7, -5.8], 0.344, [17.4, 6.5]);

/** Down. */
export const Mc_Rabbit_eyesbottum = eye(left, [-29.4, 2.3], small, [-19.1, 6]);
export const Mc_Rabbit_eyesbottumcopy = eye(right, [6.7, 2.8], 0.337, [17.1, 6.5]);

/** Sad: a tear under each eye. */
export const Mc_Rabbit_eyessadlookpemmi = aside([
  layer("Eyedroprabbit", { x: -18.3, y: 15.6, scale: [1, 1.208] }),
  layer("Eyedroprabbit", { x: 13.8, y: 16.5, scale: [1.16, 1.329], skew: [9, 189] }),
]);

/** A tear swells and shrinks. */
export const Eyedroprabbit = clip({
  frames: 30,
  layers: [
    layer(
      "Symbol168",
      { x: 0.1, y: 0.1 },
      to(14, { x: -0.3, y: 0.3, scale: [1, 1.34], skew: [5.1, 6.2] }),
      to(29, { x: 0.1, y: 0.1, scale: 1, skew: [0, 0] }),
    ),
  ],
});
