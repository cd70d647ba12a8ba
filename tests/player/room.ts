import { readFileSync } from "node:fs";
import { type Level, openLevel } from "../../src/controller/level/open.ts";
import { resetScore, state } from "../../src/controller/state.ts";
import type { World } from "../../src/kit/clip.ts";
import type { Game } from "../../src/page/game.ts";
import { page } from "../../src/page/record.ts";
import { startedPage } from "../../src/shell/fixture.ts";

interface Listed {
  id: string;
  src: string;
}

/** The whole page with one level on it, which begins again when it is done. */
export async function openRoom(world: World, number: number) {
  let game!: Game;
  let level!: Level;
  let finished = 0;
  const build = () => {
    resetScore();
    page.currentLevel = number;
    level = openLevel(game, number, () => {
      finished++;
      state.levelupDone = true;
    });
  };
  const around = await startedPage({
    ...world,
    loadPicture: () => new Promise(() => {}),
    startController(started) {
      game = started;
      build();
    },
  });
  const { manifest } = JSON.parse(readFileSync("www/manifest.json", "utf8")) as { manifest: Listed[] };
  for (const { id, src } of manifest) if (src.endsWith(".mp3")) around.sounds.register(id, 1500);
  page.callPause = () => {
    page.Paused = true;
    page.showBlackPatch(2);
  };
  page.callUnpause = () => {
    page.Paused = false;
  };
  around.tick();
  return {
    ...around,
    game,
    tap(x: number, y: number) {
      const { pointer } = game.stage;
      pointer.move(x, y);
      pointer.press(x, y);
      pointer.release(x, y);
    },
    again() {
      level.close();
      build();
    },
    get finished() {
      return finished;
    },
  };
}

export type Room = Awaited<ReturnType<typeof openRoom>>;
