import type { Library } from "../../src/kit/library.ts";
import { readCatalogue } from "../pictures/catalogue.ts";
import { drawingsOf, sheetNames } from "../pictures/drawings.ts";
import { readSheet } from "../sheets/sheet.ts";

/** Pictures that a level or screen is to show but no sheet holds, whether a clip shows them yet or not. */
export function missingPictures(library: Library): string {
  const drawings = sheetNames().flatMap((sheet) => drawingsOf(readSheet(sheet), (name) => library.has(name)));
  const drawn = new Set(drawings.map(({ picture }) => picture));
  const byLevel = new Map<string, string[]>();
  const missing = readCatalogue().filter(({ name, levels }) => !drawn.has(name) && levels[0] !== "none");
  for (const { name, levels, sheet } of missing) {
    for (const level of levels) byLevel.set(level, [...(byLevel.get(level) ?? []), `  ${name} (${sheet})`]);
  }
  const title = (level: string) => (/^\d$/.test(level) ? `Level ${level}` : level);
  const lists = [...byLevel].sort().map(([level, lines]) => `${title(level)}: ${lines.length}\n${lines.join("\n")}`);
  return lists.concat(`${missing.length} pictures are not drawn yet.`).join("\n");
}
