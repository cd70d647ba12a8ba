import { at, clip, gone, type Layer, layer, to } from "../kit/definition.ts";
import { star } from "../words/outlines.ts";
import { letsTapsThrough } from "../words/props.ts";
import { stop, together } from "../words/scripts.ts";

function flyingStar(index: number): Layer {
  const angle = (index * 2 * Math.PI) / 5 - 0.3;
  const [x, y] = [Math.sin(angle), -Math.cos(angle)];
  return layer(
    star,
    at(1, { x: x * 12, y: y * 12, scale: 0.25, turn: 0, alpha: 1 }),
    to(6, { x: x * 40, y: y * 40, scale: 0.62, turn: 50 }, 0.8),
    to(12, { x: x * 50, y: y * 50 + 6, scale: 0.1, turn: 90 }),
    gone(13),
  );
}

/** Where a finger touches, a ring spreads as under the guide hand, and stars fly off. */
export const touched = clip({
  frames: 14,
  layers: [
    ...[0, 1, 2, 3, 4].map(flyingStar),
    layer("mc_wave_handcursor", at(1, { scale: 0.4, alpha: 1 }), to(9, { scale: 1.4, alpha: 0 }, 0.6), gone(10)),
  ],
  scripts: together({ 0: stop }, { 0: letsTapsThrough }),
});
