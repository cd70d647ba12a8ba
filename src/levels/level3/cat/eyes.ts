import { at, type ClipDefinition, clip, type Look, layer, mask } from "../../../kit/definition.ts";
import { mirrored } from "../../../words/look.ts";
import { circle } from "../../../words/outlines.ts";

/** How the pictures of the left eye lie about the point between both eyes. */
const places = {
  brow: { x: -28, y: -26, scale: 0.4 },
  open: { x: -37.4, y: -16, scale: 0.4 },
  half: { x: -33.4, y: -17.4, scale: 0.4 },
  closed: { x: -33.2, y: -15.6, scale: 0.4 },
  white: { x: -30.8, y: -13.2, scale: 0.4 },
} as const;
const ball = { x: -17.5, y: 0.8 };

interface Variant {
  frames?: number;
  /** Turned over and tilted, the brows show fear; then they don't dip with the blink. */
  afraid?: boolean;
  /** Where the eyes look, from straight ahead. */
  gaze?: readonly [right: number, down: number];
}

/** One of the cat's eyes: it blinks at the start of each loop. Both eyes of a pair stand on one point. */
function eye(side: "left" | "right", { frames = 43, afraid = false, gaze }: Variant = {}): ClipDefinition {
  const across = side === "left" ? 1 : -1;
  const placed = (look: Look) => (side === "left" ? look : mirrored({ ...look, x: -(look.x ?? 0) }));
  const brow: Look = afraid ? { x: -26.3, y: -17.5, scale: [0.4, -0.4], turn: -18 } : places.brow;
  const dips = [at(4, { y: -24.8 }), at(7, { y: -23.6 }), at(11, { y: -24.8 }), at(13, { y: places.brow.y })];
  const [right, down] = gaze ?? [0, 0];
  const looks = { x: ball.x * across + right, y: ball.y + down };
  const dropping = gaze ? [] : [at(4, { y: looks.y + 1.5 }), at(13, { y: looks.y })];
  return clip({
    frames,
    layers: () => [
      layer("_323", placed(brow), ...(afraid ? [] : dips)),
      layer(
        "_319",
        placed(places.open),
        at(4, { shows: "_320", ...placed(places.half) }),
        at(7, { shows: "_321", ...placed(places.closed) }),
        at(11, { shows: "_320", ...placed(places.half) }),
        at(13, { shows: "_319", ...placed(places.open) }),
      ),
      layer("catiball", { ...looks, mask: gaze && mask(circle(-18 * across, 0, 12, 12.5)) }, ...dropping),
      layer("_318", placed(places.white)),
    ],
  });
}

/** Straight ahead. */
export const cateye = eye("left");
export const cateyecopy = eye("right");

/** Down at the milk. */
const down: Variant = { frames: 46, gaze: [-2.5, 5] };
export const cateyedowncopy = eye("left", down);
export const cateyedowncopy2 = eye("right", down);

/** Frightened. */
export const cateyetense = eye("left", { afraid: true });
export const cateyetensecopy2 = eye("right", { afraid: true });
