import type { Clock } from "../kit/clock.ts";

/** In milliseconds: over how long the pace is taken, and for how long a device has other things to do at the start. */
const stretch = 3000;
const warmingUp = 5000;

/** A longer gap counts no more than that: the page was hidden, a call came, or a level opened. */
const longestGap = 250;

/** To be called in each tick: tells when a device has fallen behind the beat for some seconds. */
export function watchPace(clock: Clock, fallenBehind: () => void): (beat: number) => void {
  let last = clock.now();
  let passed = -warmingUp;
  let played = 0;
  return (beat) => {
    const now = clock.now();
    passed += Math.min(now - last, longestGap);
    last = now;
    if (passed <= 0) return;
    played += beat;
    if (passed < stretch) return;
    if (played < 0.8 * passed) fallenBehind();
    passed = 0;
    played = 0;
  };
}
