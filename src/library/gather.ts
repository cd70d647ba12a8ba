import type { CopyDefinition, Definition } from "../kit/definition.ts";
import { Library } from "../kit/library.ts";
import { pictures } from "./pictures.ts";

/** All pictures, and every exported clip of the files under the name of its constant. */
export function gather(files: Record<string, Record<string, unknown>>): Library {
  const library = new Library();
  for (const [name, picture] of pictures) library.add(name, picture);
  for (const [path, file] of Object.entries(files)) {
    for (const [name, value] of Object.entries(file)) {
      if (!isClip(value)) continue;
      if (library.has(name)) throw new Error(`${path} exports "${name}", which another file exports too`);
      library.add(name, value);
    }
  }
  return library;
}

const kinds = new Set(["clip", "shape", "copy"]);

function isClip(value: unknown): value is Definition | CopyDefinition {
  return typeof value === "object" && value !== null && kinds.has((value as Definition).kind);
}
