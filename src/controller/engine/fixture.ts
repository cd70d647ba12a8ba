import { loadPictures } from "../../../tools/canvas.ts";
import type { Layer } from "../../kit/definition.ts";
import { Library } from "../../kit/library.ts";
import { buildLibrary } from "../../library/library.ts";
import type { Game } from "../../page/game.ts";
import { page } from "../../page/record.ts";
import type { ScenePart } from "../../page/scene.ts";
import { startedPage } from "../../shell/fixture.ts";
import { resetS, resetScore, state } from "../state.ts";
import { openLevel } from "./open.ts";
import { get } from "./places.ts";
import type { Place } from "./rules.ts";

const isPerson = ({ name = "" }: Layer) => /^(pemmi|mom|dad|crib|cat|bunny)\d?$/.test(name);
const isZone = ({ shows }: Layer) => shows === "hit";

/** What a level shows, with people who do nothing of themselves: only their labels and hit zones are left. */
function quietLibrary(level: string, awake: readonly string[]): Library {
  const full = buildLibrary();
  const scene = full.get(level);
  const layers = scene.kind === "clip" ? scene.layers : [];
  const people = new Set(
    layers.filter((layer) => isPerson(layer) && !awake.includes(layer.name!)).map(({ shows }) => shows),
  );
  const quiet = new Library();
  const add = (name: string) => {
    if (quiet.has(name)) return;
    const definition = { ...full.get(name) };
    if (people.has(name) && definition.kind === "clip") {
      definition.layers = definition.layers.filter(isZone);
      definition.scripts = { 0: (clip) => clip.stop() };
    }
    quiet.add(name, definition);
    for (const shown of quiet.wants(name)) add(shown);
  };
  for (const name of ["Lavendip_latest1", level]) add(name);
  return quiet;
}

interface Quiet {
  level?: number;
  device?: string;
  /** People of the scene whose inner life the rules work with. */
  awake?: readonly ScenePart[];
}

/** A level as the rules alone play it: nobody asks for anything that the test does not ask for. */
export async function openQuietLevel({ level = 1, device = "", awake = [] }: Quiet = {}) {
  const library = quietLibrary(`Level${level}`, awake);
  const images = await loadPictures(library.names);
  let game!: Game;
  let finished = 0;
  resetScore();
  resetS();
  page.currentLevel = level;
  state.showHand = true;
  const { tick, sounds, ...around } = await startedPage({
    library,
    images,
    userAgent: device,
    startController: (started) => {
      game = started;
      openLevel(game, level, () => {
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
