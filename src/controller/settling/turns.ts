import type { Matrix, Point } from "../../kit/spot.ts";

export const turnedAbout = ({ x, y }: Point, turn: number): Matrix => {
  const [sin, cos] = [Math.sin(turn), Math.cos(turn)];
  return [cos, sin, -sin, cos, x - x * cos + y * sin, y - x * sin - y * cos];
};

/** By how much what a matrix places is turned. */
export const turnOf = ([, , c, d]: Matrix) => Math.atan2(-c, d);

/** The same turn the short way round. */
export const shortWay = (turn: number) => turn - 2 * Math.PI * Math.round(turn / (2 * Math.PI));

/** How many times its own area something covers: less than nothing where it stands mirrored. */
export const areaOf = ([a, b, c, d]: Matrix) => a * d - b * c;
