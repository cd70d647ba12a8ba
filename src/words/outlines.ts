import { shape } from "../kit/definition.ts";

/** The path of a circle or an ellipse about x, y. */
export const circle = (x: number, y: number, rx: number, ry = rx): string =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 0 ${2 * rx} 0a${rx} ${ry} 0 1 0 ${-2 * rx} 0Z`;

/** The path of a star with four rays. */
const ray = "M0 -24C3 -6 6 -3 24 0C6 3 3 6 0 24C-3 6 -6 3 -24 0C-6 -3 -3 -6 0 -24Z";

/** A golden star with a white rim. */
export const star = shape({ d: ray, fill: "#ffffff", stroke: "#ffffff", width: 7 }, { d: ray, fill: "#ffc526" });
