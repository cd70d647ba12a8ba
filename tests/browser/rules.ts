import type { Game } from "../../src/page/game.ts";
import { page } from "../../src/page/record.ts";
import { loud, silent } from "../../src/page/volume.ts";

declare global {
  interface Window {
    game: Game;
    page: typeof page;
    presses: string[];
  }
}

/** The least that a game's rules do: they pause, go on, and note where the stage is pressed. */
export function startController(game: Game): void {
  const presses: string[] = [];
  Object.assign(window, { game, page, presses });
  const { press } = game.stage.pointer;
  game.stage.pointer.press = (x, y) => {
    presses.push(`${Math.round(x)},${Math.round(y)}`);
    press.call(game.stage.pointer, x, y);
  };
  page.callPause = () => {
    page.Paused = true;
    game.sounds.volume = silent;
    page.showBlackPatch(2);
  };
  page.callUnpause = () => {
    page.Paused = false;
    game.sounds.volume = loud;
  };
  page.levelupLockUnlock = () => {};
}
