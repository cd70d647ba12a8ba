import { clip, layer, shape, to } from "../../../kit/definition.ts";
import { onlyOn } from "../../../words/drawings.ts";
import type { Point } from "../../../words/look.ts";
import { circle } from "../../../words/outlines.ts";

/** Water runs from the tap or the hand shower: it swells a little and glitters. Its upper end lies on the origin. */
export const waterflow_side = clip({
  frames: 16,
  layers: [
    layer("Symbol59", { x: -3, y: 1, scale: [0.4, 1], alpha: 0.8 }, to(7, { x: 2, y: 3 }), to(15, { x: -3, y: 1 })),
    ...[0, 1, 2, 3, 4, 5].map((line) =>
      layer("water_side", { x: (line % 2) * 2 - 1, y: line * 0.8, scale: [0.8 + line * 0.04, 0.9], alpha: 0.35 }),
    ),
    layer("Symbol12", {}, to(7, { scale: [1.04, 1.14], skew: [-1.5, 0] }), to(15, { scale: 1, skew: [0, 0] })),
  ],
});

/** Between the shower and the bath, from 0 to 1: the streams draw apart. */
const below = (lane: number, part: number): Point => [lane * (17 + 40 * part ** 0.8), 193 * part];

const lanes = [-1, -0.8, -0.6, -0.4, -0.2, 0, 0.2, 0.4, 0.6, 0.8, 1];
/** In front of her face no drop falls: those from above it end on her hair. */
const ends = (lane: number) => (Math.abs(lane) > 0.65 ? 0.94 : 0.2 + 0.1 * Math.abs(lane));

/** Drops that fall one after the other: pointed above, round below. */
const drops = (step: number, length: number, half: number): string =>
  lanes
    .flatMap((lane, index) =>
      [0, 1, 2, 3].map((drop) => {
        const part = (drop + step / 6 + ((index * 0.37) % 1)) / 4;
        if (part < length || part > ends(lane)) return "";
        const [[x, y], tail] = [below(lane, part), below(lane, part - length)];
        return `M${tail.join(" ")}L${x + half} ${y}A${half} ${half} 0 0 1 ${x - half} ${y}Z`;
      }),
    )
    .join("");

/** Drops leap up from her hair, and fall beside her. */
const leaping = (step: number): string =>
  [-34, -20, -6, 8, 21, 33]
    .map((x, drop) => {
      const part = ((step + 2 * drop) % 6) / 6;
      const [right, up] = [x * (1 + 0.7 * part), 30 * part * (1 - part) * 2.2];
      return circle(right, 32 + Math.abs(x) * 0.35 - up, 2.6 - part);
    })
    .join("");

/** Water falls on Pemmi's hair in many drops, leaps up there and runs down beside her face. */
export const water_fall = clip({
  frames: 6,
  layers: () => [
    ...[0, 1, 2, 3, 4, 5].map((step) =>
      onlyOn(
        layer(
          shape(
            { d: drops(step, 0.13, 2.8), fill: "#7fd0f0" },
            { d: drops(step, 0.08, 1.3), fill: "#ffffff" },
            { d: leaping(step), fill: "#e9f9ff", stroke: "rgba(122,206,240,0.9)", width: 1 },
          ),
        ),
        step,
        6,
      ),
    ),
    layer("_258", { x: -62.5, y: -2, scale: 0.53 }),
  ],
});
