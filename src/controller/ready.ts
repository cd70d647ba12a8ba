import type { Library } from "../kit/library.ts";
import type { Game } from "../page/game.ts";

/** Milliseconds that a slow phone can spare in each tick. */
const spare = 6;

/** Ticks in which the screen that has just come has the device for itself. */
const arrival = 12;

let stop = () => {};

/**
 * Works out all that the next screens are going to show, a little in each tick, so that nothing stutters when they come.
 * Whatever was being worked out until then waits for its own turn.
 */
export function getReady({ stage, world: { library } }: Game, ...screens: readonly string[]): void {
  const steps = stepsTo(screens, library);
  stop();
  let ticks = 0;
  stop = stage.everyTick(() => {
    if (ticks++ < arrival) return;
    for (const start = performance.now(); performance.now() - start < spare; ) if (steps.next().done) return stop();
  });
}

/** First everything is found, then it is worked out: a clip that shows many others would take too long at once. */
function* stepsTo(screens: readonly string[], library: Library): Generator<undefined, void> {
  const names = new Set(screens);
  for (const name of names) {
    if (library.has(name)) for (const shown of library.wants(name)) names.add(shown);
    yield;
  }
  for (const name of names) {
    if (library.has(name) && library.get(name).kind === "clip") library.track(name);
    yield;
  }
}
