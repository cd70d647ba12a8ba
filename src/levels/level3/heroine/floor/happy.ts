import { at, clip, gone, type Layer, layer, scalesOf, shape, to } from "../../../../kit/definition.ts";
import { robedLeftReach, robedRightReach } from "../../../../rigs/heroine/arms.ts";
import { robedHeroine } from "../../../../rigs/heroine/figures.ts";
import { hearts } from "../../../../rigs/heroine/hearts.ts";
import { tilted } from "../../../../rigs/heroine/moves.ts";
import { circle } from "../../../../words/outlines.ts";

const arms = (up: number) => ({
  ...robedLeftReach({ wrist: [-112, 44 - up] }),
  ...robedRightReach({ wrist: [112, 44 - up] }),
});
const [low, high] = [arms(0), arms(56)];

/** In her white robe she laughs and throws up her arms. */
export const robedcheer = robedHeroine.pose({
  frames: 11,
  parts: {
    ...low,
    eyes: "Pemmi1Eyefrontblink",
    mouth: { shows: "Babymouth01", still: 7 },
    leftHand: { shows: "c_finger", ...low.leftHand, still: 6 },
    rightHand: { shows: "c_finger", ...low.rightHand, still: 6 },
  },
  sway: [
    { there: 5, back: 10, parts: high, ease: 0.6 },
    { there: 5, back: 10, moves: tilted(2, { up: 2 }) },
  ],
});

/** A soap bubble in the colours of the rainbow. */
export const soapbubble = clip({
  layers: [
    layer(
      shape(
        { d: circle(0, 0, 24), fill: "rgba(255,255,255,0.4)", stroke: "#7cc8ee", width: 2.4 },
        { d: "M-16 9A18.500 18.500 0 0 0 14 12", stroke: "#f48fc2", width: 3.6 },
        { d: "M17 -7A18.500 18.500 0 0 1 17 6", stroke: "#ffd75e", width: 3.2 },
        { d: circle(-8, -9, 5.5, 4), fill: "#ffffff" },
      ),
    ),
  ],
});

const bubbles = 26;

/** They rise from the floor and the tubs all over the bathroom, sway and burst. */
export const risingbubbles = clip({
  frames: 82,
  layers: Array.from({ length: bubbles }, (_, bubble) => {
    const frame = (bubble * 7) % 39;
    const part = ((bubble * 11) % bubbles) / bubbles;
    // Near her they leave her face free.
    const x = -950 + 1220 * part + (Math.abs(part - 0.78) < 0.08 ? 150 : 0);
    const y = 130 + ((bubble * 53) % 110);
    const scale = 0.7 + ((bubble * 5) % 8) / 10;
    const aside = bubble % 2 ? 16 : -16;
    return layer(
      "soapbubble",
      at(frame, { x, y, scale: 0.2 * scale }),
      to(frame + 5, { y: y - 44, scale }, 0.6),
      to(frame + 16, { x: x + aside, y: y - 150 }),
      to(frame + 28, { x: x - aside, y: y - 270 }),
      to(frame + 38, { x, y: y - 370 }),
      to(frame + 41, { scale: 1.4 * scale, alpha: 0 }),
      gone(frame + 42),
    );
  }),
});

const larger = ({ keys: [{ frame, look = {} }, ...keys], ...heart }: Layer): Layer => {
  const [wide, high] = scalesOf(look.scale);
  const away = { x: 1.12 * (look.x ?? 0), scale: [1.6 * wide, 1.6 * high] as const };
  return { ...heart, keys: [{ frame, look: { ...look, ...away } }, ...keys] };
};

const floor = { y: 250, pivot: [0, 250] } as const;

/** Her bath is over: in her robe she hops for joy, among hearts and soap bubbles. */
export const Babylaughharttowel = clip({
  frames: 11,
  layers: [
    ...hearts.map(larger),
    layer(
      "robedcheer",
      { ...floor, scale: [1.03, 0.96] },
      to(2, { scale: [0.98, 1.03] }, -0.5),
      to(5, { y: 222, scale: 1 }, 0.8),
      to(8, { y: 250 }, -0.8),
      to(10, { scale: [1.03, 0.96] }),
    ),
    layer("risingbubbles"),
  ],
});
