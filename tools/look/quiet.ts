import type { Clip } from "../../src/kit/clip.ts";
import { Library } from "../../src/kit/library.ts";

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

/** The same library without scripts, so that every frame can be shown as it stands. */
export function muted(library: Library): Library {
  const mute = new Library();
  for (const name of library.names) {
    const definition = library.get(name);
    mute.add(name, definition.kind === "clip" ? Object.create(definition, { scripts: { value: {} } }) : definition);
  }
  return mute;
}
