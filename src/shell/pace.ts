import type { Clock } from "../kit/clock.ts";

/** In milliseconds: over how long the pace is taken, and for how long a device has other things to do at the start. */
const stretch = 3000;
const warmingUp = 5000;

/** After a gap like that the page was hidden, or a call came. */
const away = 2000;

/** To be called in each tick: tells when a device has fallen behind the beat for some seconds. */
export function watchPace(clock: Clock, fallenBehind: () => void): (beat: number) => void {
  let last = clock.now();
  let begun = last + warmingUp;
  let ticks = 0;
  const beginAnew = (from: number) => {
    begun = from;
    ticks = 0;
  };
  return (beat) => {
    const now = clock.now();
    if (now - last > away) beginAnew(now);
    last = now;
    if (now <= begun) return;
    ticks++;
    if (now - begun < stretch) return;
    if (ticks * beat < 0.8 * (now - begun)) fallenBehind();
    beginAnew(now);
  };
}
