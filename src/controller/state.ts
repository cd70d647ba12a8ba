import type { Clip } from "../kit/clip.ts";
import { counters } from "../page/counters.ts";
import { flags } from "../page/flags.ts";
import { page } from "../page/record.ts";

/** The level loop, with the requests that wait to be asked. */
const loop = {
  /** The level-up panel lies over the level: nothing in it can be done any more. */
  levelupDone: false,
  /** The level has been built and waits for its opening. */
  canShow: false,
  timeCounter1: 0,
  timeCounter2: 0,
  timeCounter3: 0,
  timeCounter4: 0,
  /** A request of the heroine waits to pop up, and for how many ticks it has waited. */
  hintBubble: false,
  hintCount: 0,
  /** The heroine's request has popped up and waits for the child. */
  pemmiHintCalled: false,
  /** Level 1: the toys that have been played with. */
  totalToyCount: 0,
};

/** What the pointer carries. */
const carrying = {
  dragObject: undefined as Clip | undefined,
};

/** Level 2: the oil spots on her chest. */
const oil = {
  hitoilleft: false,
  hitoilright: false,
};

/** Level 3: taps on the water, and how far she has been rubbed. */
const bath = {
  tapCount: 0,
  closetapCount: 0,
  dropCount: 0,
  /** Ticks in which a rub has been asked for. */
  rubTicks: 0,
  rubTimer1: 0,
  rubTimer2: 0,
  rubTimer3: 0,
  moveleft: false,
  movetop: false,
  moveright: false,
  rubfaceleft: false,
  rubfaceright: false,
};

/** What a new start leaves as it is; each level sets it when it needs it. */
const kept = {
  /** The pointer hand may follow the pointer. */
  showHand: true,
  /** Level 1: the toys that have not been asked for yet. */
  orderArray: [] as string[],
  /** Where the pointer is, or was when it left. */
  pointer: { x: 0, y: 0 },
};

const forgotten = { ...loop, ...carrying, ...oil, ...bath };

/** What the game's rules remember for themselves. What clips see too is in `page`. */
export const state = { ...forgotten, ...kept };

/** Forgets all that has been played; the level number stays. */
export function resetScore(): void {
  Object.assign(state, forgotten);
  Object.assign(page, flags, counters, {
    Paused: false,
    responseTime: 0,
    currentStep: undefined,
    currentBaby: undefined,
  });
}

/** The next level is the first. */
export function resetS(): void {
  page.currentLevel = 1;
  Object.assign(page, { currentStep: undefined });
}

/** A level's repeated animations begin with their first pass, whatever the level before has left. */
export function resetCounters(): void {
  Object.assign(page, counters);
}
