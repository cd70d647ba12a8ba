import type { CopyDefinition, Definition } from "../kit/definition.ts";
import { Library } from "../kit/library.ts";
import { pictures } from "./pictures.ts";

/** Every clip is an exported constant whose name is its library name: to add one, write it. */
const files = import.meta.glob<Record<string, unknown>>(
  ["../{library,rigs,dialogue,screens,levels}/**/*.ts", "!../**/*.test.ts", "!./library.ts", "!**/*.d.ts"],
  { eager: true },
);

export function buildLibrary(): Library {
  const library = new Library();
  for (const [name, picture] of pictures) library.add(name, picture);
  for (const file of Object.values(files)) {
    for (const [name, value] of Object.entries(file)) {
      if (isDefinition(value)) library.add(name, value);
    }
  }
  return library;
}

const kinds = new Set(["clip", "shape", "copy"]);

function isDefinition(value: unknown): value is Definition | CopyDefinition {
  return typeof value === "object" && value !== null && kinds.has((value as Definition).kind);
}
