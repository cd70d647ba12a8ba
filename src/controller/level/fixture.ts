import { loadPictures } from "../../../tools/canvas.ts";
import { Library } from "../../kit/library.ts";
import { buildLibrary } from "../../library/library.ts";
import type { Game } from "../../page/game.ts";
import { page } from "../../page/record.ts";
import { startedPage } from "../../shell/fixture.ts";
import { resetS, resetScore, state } from "../state.ts";
import { openLevel } from "./open.ts";
import { get } from "./places.ts";
import type { Place } from "./rules.ts";

const people = ["Mc_BabystanStp1", "Mc_Babysitting1", "Mc_Babysofa", "Mc_MomSitting1", "Mc_Crib"];

/** What level 1 shows, with people who do nothing of themselves: only their labels and hit zones are left. */
function quietLibrary(): Library {
  const full = buildLibrary();
  const quiet = new Library();
  const add = (name: string) => {
    if (quiet.has(name)) return;
    const definition = { ...full.get(name) };
    if (people.includes(name) && definition.kind === "clip") {
      definition.layers = definition.layers.filter(({ shows }) => shows === "hit");
      definition.scripts = { 0: (clip) => clip.stop() };
    }
    quiet.add(name, definition);
    for (const shown of quiet.wants(name)) add(shown);
  };
  for (const name of ["Lavendip_latest1", "Level1"]) add(name);
  return quiet;
}

/** Level 1 as the rules alone play it: nobody asks for anything that the test does not ask for. */
export async function openQuietLevel({ device = "" } = {}) {
  const library = quietLibrary();
  const images = await loadPictures(library.names);
  let game!: Game;
  let finished = 0;
  resetScore();
  resetS();
  state.showHand = true;
  const { tick, sounds, ...around } = await startedPage({
    library,
    images,
    userAgent: device,
    startController: (started) => {
      game = started;
      openLevel(game, 1, () => {
        finished++;
        state.levelupDone = true;
      });
    },
  });
  tick(2);
  const scene = page.currentStep;
  const press = (x: number, y: number) => {
    game.stage.pointer.press(x, y);
    game.stage.pointer.release(x, y);
  };
  return {
    ...around,
    game,
    scene,
    sounds,
    tick,
    press,
    /** A tap on the middle of something. */
    tap(place: Place) {
      const { x, y } = get(scene, place).toStage({ x: 0, y: 0 });
      press(x, y);
    },
    /** Lets a bubble pop up with a request. */
    ask(bubble: "hint" | "mhint", request: string) {
      if (bubble === "hint") page.showHint(request);
      else page.showMHint(request);
      tick(bubble === "hint" ? 34 : 4);
    },
    get finished() {
      return finished;
    },
  };
}
