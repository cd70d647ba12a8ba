import type { CopyDefinition, Definition } from "../kit/definition.ts";
import { Library } from "../kit/library.ts";
import { once } from "../kit/once.ts";
import { pictures } from "./pictures.ts";

/** All pictures, and every exported clip of the files under the name of its constant. No export is looked at before it is wanted. */
export function gather(files: Record<string, Record<string, unknown>>): Library {
  const library = new Library();
  for (const [name, picture] of pictures) library.add(name, picture);
  const homes = new Map<string, string[]>();
  for (const [path, file] of Object.entries(files)) {
    for (const name of Object.keys(file)) homes.set(name, [...(homes.get(name) ?? []), path]);
  }
  for (const [name, paths] of homes) {
    library.addLater(name, () => {
      const clips = paths.map((path) => files[path][name]).filter(isClip);
      if (clips.length > 1) throw new Error(`More than one of ${paths.join(", ")} exports a clip "${name}"`);
      return clips[0];
    });
  }
  return library;
}

/** Stands for a file of clips, which runs when one of them is asked for: so it is on the built page. */
export function whenAsked(names: readonly string[], run: () => Record<string, unknown>): Record<string, unknown> {
  const exports = once(run);
  const file = {};
  for (const name of names) Object.defineProperty(file, name, { enumerable: true, get: () => exports()[name] });
  return file;
}

const kinds = new Set(["clip", "shape", "copy"]);

function isClip(value: unknown): value is Definition | CopyDefinition {
  return typeof value === "object" && value !== null && kinds.has((value as Definition).kind);
}
