import { startController } from "../../src/controller/start.ts";
import type { World } from "../../src/kit/clip.ts";
import type { Point } from "../../src/kit/spot.ts";
import type { Game } from "../../src/page/game.ts";
import { page } from "../../src/page/record.ts";
import { type PageOptions, startedPage } from "../../src/shell/fixture.ts";

interface RoomOptions extends PageOptions {
  /** Which one will be played. */
  level?: number;
}

/** The whole game without a browser, at its title, and somebody who can tap. */
export async function openRoom(world: World, { level = 1, ...options }: RoomOptions = {}) {
  let game!: Game;
  const around = await startedPage({
    ...world,
    ...options,
    startController(started) {
      game = started;
      startController(started);
    },
  });
  around.tick();
  page.currentLevel = level;
  return {
    ...around,
    game,
    /** What goes on sounding until somebody stops it. */
    loops: () => around.sounds.playing.filter(({ loop }) => loop).map(({ id }) => id),
    tap(x: number, y: number) {
      const { pointer } = game.stage;
      pointer.finger = true;
      pointer.move(x, y);
      pointer.press(x, y);
      pointer.release(x, y);
    },
    /** A finger goes from point to point, one in each tick. */
    rub([first, ...others]: readonly Point[]) {
      const { pointer } = game.stage;
      pointer.finger = true;
      pointer.press(first.x, first.y);
      for (const { x, y } of others) {
        this.tick();
        pointer.move(x, y);
      }
      pointer.release(pointer.x, pointer.y);
    },
  };
}

export type Room = Awaited<ReturnType<typeof openRoom>>;
