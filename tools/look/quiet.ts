import type { Clip } from "../../src/kit/clip.ts";
import type { Library } from "../../src/kit/library.ts";

/** A clip by itself lacks the game round it: its scripts may fail, and it is drawn all the same. */
export function quieten(library: Library): Set<string> {
  const complaints = new Set<string>();
  for (const name of library.names) {
    const definition = library.get(name);
    if (definition.kind !== "clip") continue;
    const scripts = Object.entries(definition.scripts).map(([frame, script]) => [
      frame,
      (clip: Clip) => {
        try {
          script(clip);
        } catch (error) {
          complaints.add(`${name}, frame ${frame}: ${(error as Error).message}`);
        }
      },
    ]);
    definition.scripts = Object.fromEntries(scripts);
  }
  return complaints;
}

/** Takes all scripts away, so that every frame can be shown as it stands. */
export function mute(library: Library): void {
  for (const name of library.names) {
    const definition = library.get(name);
    if (definition.kind === "clip") definition.scripts = {};
  }
}
