import { type Layer, layer, shape } from "../kit/definition.ts";
import { row } from "./lettering.ts";
import { drawnFor } from "./letters.ts";

export interface Paragraph {
  left: number;
  right: number;
  /** Where the first row stands. */
  baseline: number;
  /** From one row to the next. */
  pitch: number;
  size: number;
}

/** Text to be read aloud: its rows reach from edge to edge, but for the last one. */
export function paragraph(rows: readonly string[], { left, right, baseline, pitch, size }: Paragraph): Layer {
  const scale = size / drawnFor;
  const space = row(" ").width;
  let d = "";
  rows.forEach((text, index) => {
    const words = text.split(" ").map(row);
    const taken = words.reduce((sum, { width }) => sum + width, 0);
    const gap = index + 1 < rows.length ? ((right - left) / scale - taken) / (words.length - 1) : space;
    let x = 0;
    for (const { width, path } of words) {
      d += `M${Math.round(x)} ${Math.round((index * pitch) / scale)}${path}`;
      x += width + gap;
    }
  });
  return layer(shape({ d, fill: "#003333" }), { x: left, y: baseline, scale });
}
