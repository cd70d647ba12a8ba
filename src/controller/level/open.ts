import { createClip } from "../../kit/clip.ts";
import type { Game } from "../../page/game.ts";
import { page } from "../../page/record.ts";
import type { Scene } from "../../page/scene.ts";

/** A level that stands on the stage. */
export interface Level {
  /** Takes the scene off the stage, with all that listens to it. */
  close(): void;
}

const untilHappy = 5000;

/** Builds a level's scene and lets it be played; `finished` is called when Pemmi has been happy for long enough. */
export function openLevel({ root, world, clock }: Game, number: number, finished: () => void): Level {
  const name = `Level${number}`;
  const scene = createClip(world, world.library.has(name) ? name : "Lavendip_latest1") as Scene;
  scene.stop();
  root.add(scene);
  page.currentStep = scene;
  page.currentScreen = scene;
  const callOff = clock.after(untilHappy, finished);
  return {
    close() {
      callOff();
      root.remove(scene);
      Object.assign(page, { currentStep: undefined });
    },
  };
}
