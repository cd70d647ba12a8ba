/** A value at a time in seconds. */
export type Curve = (time: number) => number;

export type Points = [time: number, value: number][];

/** A line through points, easing in and out of each: pitches and levels that move as a body moves. */
export function curve(points: Points): Curve {
  let at = 0;
  return (time) => {
    if (time < points[at][0]) at = 0;
    while (at < points.length - 1 && time >= points[at + 1][0]) at++;
    const [from, value] = points[at];
    if (at === points.length - 1 || time <= from) return value;
    const [to, next] = points[at + 1];
    const way = (time - from) / (to - from);
    return value + (next - value) * way * way * (3 - 2 * way);
  };
}

/** Rises in `attack` seconds and dies away; `decay` is the time in which it falls to a thousandth. */
export function struckLevel(attack: number, decay: number): Curve {
  return (time) => Math.min(1, time / attack) * Math.exp((-6.9 * Math.max(0, time - attack)) / decay);
}

/** Rises, holds and falls to silence at `seconds`. */
export function heldLevel(attack: number, release: number, seconds: number): Curve {
  return curve([
    [0, 0],
    [Math.min(attack, seconds / 2), 1],
    [Math.max(seconds - release, seconds / 2), 1],
    [seconds, 0],
  ]);
}
