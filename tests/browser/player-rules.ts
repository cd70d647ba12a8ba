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
  const { stage } = game;
  const { draw } = stage;
  const screen = () => inFront(game).track.name;
  let painted = "";
  // Nobody looks, and painting takes most of the time: each screen is painted once when it comes.
  stage.draw = (...to) => {
    if (painted === screen()) return;
    painted = screen();
    draw.apply(stage, to);
  };
  window.hurry = (ticks) => {
    for (let done = 0; done < ticks; done++) stage.tick(1000 / 24);
    // The screen before has faded by now.
    for (const last of document.querySelectorAll(".last")) last.remove();
    return { screen: screen(), intent: nextTap(game, "BtnNext") };
  };
}
