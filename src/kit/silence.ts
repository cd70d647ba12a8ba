import type { Clock } from "./clock.ts";
import type { Speaker, Voice } from "./sound.ts";

/** Plays nothing, but for as long as the real thing would. A recording is its length in milliseconds. */
export class Silence implements Speaker<number> {
  master = 1;
  private readonly clock: Clock;

  constructor(clock: Clock) {
    this.clock = clock;
  }

  start(length: number, { loop, ended }: { loop: boolean; ended: () => void }): Voice {
    const callOff = loop ? () => {} : this.clock.after(length, ended);
    return { volume: 1, stop: callOff };
  }
}
