import { startController as start } from "../../src/controller/start.ts";
import type { Game } from "../../src/page/game.ts";
import { page } from "../../src/page/record.ts";
import { type Intent, inFront, nextTap } from "../player/child.ts";

declare global {
  interface Window {
    /** Lets a while pass at once; answers which screen is in front and where a child would tap. */
    hurry(ticks: number): { screen: string; intent?: Intent };
  }
}

/** The game's own rules, with a child beside them. */
export function startController(game: Game): void {
  Object.assign(window, { game, page });
  start(game);
  window.hurry = (ticks) => {
    for (let done = 0; done < ticks; done++) game.stage.tick(1000 / 24);
    return { screen: inFront(game).track.name, intent: nextTap(game, "BtnNext") };
  };
}
