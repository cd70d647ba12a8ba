import type { World } from "../../src/kit/clip.ts";
import type { Game } from "../../src/page/game.ts";
import { page } from "../../src/page/record.ts";
import { startedPage } from "../../src/shell/fixture.ts";
import { nextTap } from "./child.ts";

/** A child needs a moment to see what is asked and to move. */
const reaction = 12;
/** Longer than any scene between two requests. */
const patience = 24 * 90;

export interface Told {
  tick: number;
  text: string;
}

export interface PlayOptions extends World {
  open(game: Game, finished: () => void): void;
  tell?(line: Told): void;
}

/** Plays a level from its first request to its end, by taps alone. Answers what was asked, in order. */
export async function playLevel({ library, images, open, tell = () => {} }: PlayOptions): Promise<string[]> {
  let finished = false;
  let game!: Game;
  const { tick } = await startedPage({
    library,
    images,
    loadPicture: () => new Promise(() => {}),
    startController(started) {
      game = started;
      open(game, () => {
        finished = true;
      });
    },
  });
  const asked: string[] = [];
  let waited = 0;
  let did = "";
  for (let now = 0; !finished; now += reaction) {
    const intent = nextTap();
    if (intent) {
      const { x, y, request, does } = intent;
      if (asked.at(-1) !== request) {
        asked.push(request);
        waited = 0;
        tell({ tick: now, text: request });
      }
      if (did !== does) tell({ tick: now, text: `  ${does} at ${Math.round(x)},${Math.round(y)}` });
      did = does;
      game.stage.pointer.move(x, y);
      game.stage.pointer.press(x, y);
      game.stage.pointer.release(x, y);
    }
    waited += reaction;
    if (waited > patience) throw new Error(`The level stands still after "${asked.at(-1)}". ${whereAll()}`);
    tick(reaction);
  }
  return asked;
}

/** What everybody does, for the search after a fault. */
function whereAll(): string {
  const scene = page.currentStep;
  const characters = (["pemmi1", "pemmi2", "pemmi3", "pemmi4", "mom", "mom1", "mom2", "mom3", "crib"] as const)
    .filter((name) => name in scene)
    .map((name) => `${name}: ${scene[name].currentLabel}`);
  return characters.join(", ");
}
