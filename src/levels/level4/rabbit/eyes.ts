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

/** How far brow and lashes reach beyond the places told below. */
const pivots = { brow: [0, 6], open: [4, 36], closed: [5, 6] } as const;

/** The pupil is large: where it looks away it lags a little, so that its light stays in sight. */
const pupil = (x: number, y: number, scale: Look["scale"], lag = 0): Look => ({ x, y, scale, pivot: [14 - lag, 13] });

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
function eye(side: Eye, looks: Look, [x, y]: Point, tears: readonly Layer[] = []) {
  const brow = side.brow.y ?? 0;
  const open = { ...side.open, pivot: pivots.open };
  const closed = { ...side.closed, pivot: pivots.closed };
  return clip({
    frames: 40,
    layers: () => [
      layer("_350", { ...side.brow, pivot: pivots.brow }, at(4, { y: brow + 1.6 }), at(7, { y: brow })),
      ...tears,
      layer("_349", open, at(4, { shows: "_352", ...closed }), at(7, { shows: "_349", ...open })),
      layer("_348", { ...looks, mask: mask(ellipse, { x, y, scale: side.opening }) }, gone(4), at(7, looks)),
      layer("_351", side.ball),
      layer("_347", side.back),
    ],
  });
}

const small = [0.303, 0.305] as const;
const aside = (tears?: readonly Layer[]): ClipDefinition => eye(left, pupil(-30, -5.4, small, 7), [-19.3, 6.3], tears);

/** Straight ahead. */
export const Mc_Rabbit_eyes = eye(left, pupil(-24.1, -3.2, small), [-19.3, 5]);
export const Mc_Rabbit_eyescopy = eye(right, pupil(11.4, -3.8, 0.344), [17.4, 5.3]);

/** Aside, at Pemmi. */
export const Mc_Rabbit_eyesside = aside();
export const Mc_Rabbit_eyessidecopy = eye(right, pupil(4.7, -5.8, 0.344, 7), [17.4, 6.5]);

/** Down. */
export const Mc_Rabbit_eyesbottum = eye(left, pupil(-29.4, 2.3, small, 7), [-19.1, 6]);
export const Mc_Rabbit_eyesbottumcopy = eye(right, pupil(6.7, 2.8, 0.337, 7), [17.1, 6.5]);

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
