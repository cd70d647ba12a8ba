import { openGame } from "../game.ts";

/** The whole game in Node, at its title, and a child that will play one level. */
export async function openLevel(level: number) {
  const game = await openGame();
  for (const fault of game.faults) console.log(`! ${fault}`);
  if (game.missing.size) console.log(`${game.missing.size} clips are not written yet, and stand empty here.`);
  const { loadPictures } = await game.load<typeof import("../canvas.ts")>("/tools/canvas.ts");
  const { openRoom } = await game.load<typeof import("../../tests/player/room.ts")>("/tests/player/room.ts");
  const { playLevel } = await game.load<typeof import("../../tests/player/play.ts")>("/tests/player/play.ts");
  const { page } = await game.load<typeof import("../../src/page/record.ts")>("/src/page/record.ts");
  const { seed } = await game.load<typeof import("../../src/kit/chance.ts")>("/src/kit/chance.ts");

  const room = await openRoom({ library: game.library, images: await loadPictures(game.library.names) });
  page.currentLevel = level;
  return {
    room,
    /** The same luck every time, so that what is changed can be compared. */
    seed,
    play: (tell?: Parameters<typeof playLevel>[1]) => playLevel(room, tell),
    /** Looks or listens after each tick. */
    afterTicks(look: (tick: number) => void) {
      const { tick } = room;
      let now = 0;
      room.tick = (times = 1) => {
        for (let done = 0; done < times; done++, now++) {
          tick();
          look(now);
        }
      };
    },
    close: game.close,
  };
}
