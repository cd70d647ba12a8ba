import type { Game } from "../page/game.ts";

/** Milliseconds that a slow phone can spare in each tick. */
const spare = 6;

let stop = () => {};

/**
 * Works out all that the next screens are going to show, a little in each tick, so that nothing stutters when they come.
 * Whatever was being worked out until then waits for its own turn.
 */
export function getReady({ stage, world: { library } }: Game, ...screens: readonly string[]): void {
  const names = new Set(screens);
  const waiting = names.values();
  stop();
  stop = stage.everyTick(() => {
    for (const start = performance.now(); performance.now() - start < spare; ) {
      const { value: name, done } = waiting.next();
      if (done) return stop();
      if (!library.has(name)) continue;
      if (library.get(name).kind === "clip") library.track(name);
      // They come up later in this very round.
      for (const shown of library.wants(name)) names.add(shown);
    }
  });
}
