import type { Library } from "../../src/kit/library.ts";
import { readCatalogue } from "../pictures/catalogue.ts";
import { drawingsOf, sheetNames } from "../pictures/drawings.ts";
import { readSheet } from "../sheets/sheet.ts";

/** Pictures that some clip shows but no sheet holds, by level and screen. */
export function missingPictures(library: Library): string {
  const shown = new Set(library.names.flatMap((name) => library.wants(name)));
  const drawings = sheetNames().flatMap((sheet) => drawingsOf(readSheet(sheet), (name) => library.has(name)));
  const drawn = new Set(drawings.map(({ picture }) => picture));
  const byLevel = new Map<string, string[]>();
  for (const { name, levels, sheet } of readCatalogue()) {
    if (drawn.has(name) || !shown.has(name)) continue;
    for (const level of levels) byLevel.set(level, [...(byLevel.get(level) ?? []), `  ${name} (${sheet})`]);
  }
  const title = (level: string) => (/^\d$/.test(level) ? `Level ${level}` : level);
  const lists = [...byLevel].sort().map(([level, lines]) => `${title(level)}: ${lines.length}\n${lines.join("\n")}`);
  return lists.join("\n") || "Every picture that is shown is drawn.";
}
