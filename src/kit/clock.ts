/** Time as the game sees it: the page's own, or one that a test moves by hand. */
export interface Clock {
  /** Milliseconds. */
  now(): number;
  /** Does something later; the answer calls it off. */
  after(milliseconds: number, action: () => void): () => void;
}

export const pageClock: Clock = {
  now: () => performance.now(),
  after(milliseconds, action) {
    const timer = setTimeout(action, milliseconds);
    return () => clearTimeout(timer);
  },
};

interface Appointment {
  time: number;
  action: () => void;
}

export class HandClock implements Clock {
  private time = 0;
  private waiting: Appointment[] = [];

  now(): number {
    return this.time;
  }

  after(milliseconds: number, action: () => void): () => void {
    const appointment = { time: this.time + milliseconds, action };
    this.waiting.push(appointment);
    return () => {
      this.waiting = this.waiting.filter((other) => other !== appointment);
    };
  }

  /** Lets time pass; what falls due happens in its order. */
  pass(milliseconds: number): void {
    const until = this.time + milliseconds;
    for (;;) {
      const next = this.waiting.filter(({ time }) => time <= until).sort((a, b) => a.time - b.time)[0];
      if (!next) break;
      this.waiting = this.waiting.filter((other) => other !== next);
      this.time = Math.max(this.time, next.time);
      next.action();
    }
    this.time = until;
  }
}

/** Does something again and again; the answer ends it. */
export function every(clock: Clock, milliseconds: number, action: () => void): () => void {
  let callOff = () => {};
  const arm = () => {
    callOff = clock.after(milliseconds, () => {
      arm();
      action();
    });
  };
  arm();
  return () => callOff();
}
