import type { Game } from "../page/game.ts";

/** Milliseconds that a slow phone can spare in each tick. */
const spare = 6;

/** Works out all that a screen is going to show, a little in each tick, so that nothing stutters when it comes. */
export function getReady({ stage, world: { library } }: Game, screen: string): void {
  const names = new Set([screen]);
  const waiting = names.values();
  const end = stage.everyTick(() => {
    for (const start = performance.now(); performance.now() - start < spare; ) {
      const { value: name, done } = waiting.next();
      if (done) return end();
      if (!library.has(name)) continue;
      if (library.get(name).kind === "clip") library.track(name);
      // They come up later in this very round.
      for (const shown of library.wants(name)) names.add(shown);
    }
  });
}
