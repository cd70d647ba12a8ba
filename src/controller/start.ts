import type { Game } from "../page/game.ts";
import { page } from "../page/record.ts";
import { Flow } from "./flow.ts";
import { callPause, callUnpause } from "./pause.ts";

/** Brings the game's rules to the page and opens the title. */
export function startController(game: Game): void {
  const { createWelcome, levelupLockUnlock } = new Flow(game);
  Object.assign(page, {
    levelupLockUnlock,
    callPause: () => callPause(game.sounds),
    callUnpause: () => callUnpause(game.sounds),
  });
  createWelcome();
}
