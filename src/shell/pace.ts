import type { Clock } from "../kit/clock.ts";

/** Ticks over which the pace is taken, and those at the start in which the device still has other things to do. */
const stretch = 72;
const warmingUp = 240;

/** A tick that comes so late was no slow one: the page was hidden, or a call came. */
const away = 500;

/** To be called in each tick: tells when a device falls behind the beat for some seconds. */
export function watchPace(clock: Clock, fallenBehind: () => void): (beat: number) => void {
  let [last, ticks, passed] = [clock.now(), -warmingUp, 0];
  return (beat) => {
    const took = clock.now() - last;
    last += took;
    if (took > away) return;
    ticks++;
    if (ticks > 0) passed += took;
    if (ticks < stretch) return;
    if (passed > 1.25 * beat * stretch) fallenBehind();
    ticks = passed = 0;
  };
}
