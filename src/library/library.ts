import type { Definition } from "../kit/definition.ts";
import { Library } from "../kit/library.ts";

/** Every clip is an exported constant whose name is its library name: to add one, write it. */
const files = import.meta.glob<Record<string, unknown>>(
  ["../{library,rigs,dialogue,screens,levels}/**/*.ts", "!../**/*.test.ts", "!./library.ts"],
  { eager: true },
);

export function buildLibrary(): Library {
  const library = new Library();
  for (const file of Object.values(files)) {
    for (const [name, value] of Object.entries(file)) {
      if (isDefinition(value)) library.add(name, value);
    }
  }
  return library;
}

const kinds = new Set(["clip", "picture", "shape"]);

function isDefinition(value: unknown): value is Definition {
  return typeof value === "object" && value !== null && kinds.has((value as Definition).kind);
}
