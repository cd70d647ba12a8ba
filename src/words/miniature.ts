import { type Layer, type LayerOptions, type Look, layer, scalesOf } from "../kit/definition.ts";
import type { Figure } from "./figure.ts";

/** A figure's parts, all standing still, as a small picture with the figure's origin on x, y. */
export function miniature<Slot extends string>(
  { slots }: Figure<Slot>,
  { x, y, scale: size }: { x: number; y: number; scale: number },
  options: LayerOptions = {},
): Layer[] {
  const smaller = (look: Look): Look => {
    const [wide, high] = scalesOf(look.scale);
    return { ...look, x: x + (look.x ?? 0) * size, y: y + (look.y ?? 0) * size, scale: [wide * size, high * size] };
  };
  return Object.values<readonly [string, Look]>(slots).map(([shows, look]) =>
    layer(shows, { ...smaller(look), ...options }),
  );
}
