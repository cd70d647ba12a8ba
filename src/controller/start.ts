import { createClip } from "../kit/clip.ts";
import type { Game } from "../page/game.ts";
import { page } from "../page/record.ts";

/** Puts the first screen on the stage. */
export function startController({ root, world }: Game): void {
  page.Paused = false;
  if (world.library.has("Welcome")) root.add(createClip(world, "Welcome"));
}
