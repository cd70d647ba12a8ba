import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import type { Drawn } from "../../src/library/pictures.ts";
import { openGame } from "../game.ts";
import { readSheet } from "../sheets/sheet.ts";
import { drawBoxes } from "./boxes.ts";
import { type CatalogueEntry, readCatalogue } from "./catalogue.ts";
import { type Cut, cut } from "./cut.ts";
import { type Drawing, drawingsOf, sheetNames } from "./drawings.ts";
import { clear, encode } from "./files.ts";
import type { Memory } from "./memory.ts";
import { planner, Unplaced } from "./plan.ts";

const imageFolder = "www/images";
const read = <T>(file: string, other: T): T => (existsSync(file) ? JSON.parse(readFileSync(file, "utf8")) : other);

export async function cutPictures(only: readonly string[], memory: Memory): Promise<void> {
  const catalogue = new Map(readCatalogue().map((entry) => [entry.name, entry]));
  const places = read<Record<string, Drawn>>("build/drawn.json", {});
  const faults: string[] = [];
  const waiting = new Map<string, string[]>();
  mkdirSync(imageFolder, { recursive: true });
  mkdirSync("build", { recursive: true });

  const game = await openGame();
  const { plan } = await planner(game);
  const work: (Cut & { hash: string })[] = [];
  const drawn = new Map<string, string>();
  for (const name of sheetNames()) {
    for (const drawing of drawings(name, catalogue, faults)) {
      const { picture } = drawing;
      const other = drawn.get(picture);
      if (other) faults.push(`art/${name}.svg: ${picture} is drawn in art/${other}.svg too`);
      drawn.set(picture, name);
      if (other || (only.length && !only.includes(name))) continue;
      try {
        const one = plan(drawing, catalogue.get(picture)!);
        if (!memory.knows(fileOf(one.picture), one.hash)) work.push(one);
      } catch (error) {
        const { message } = error as Error;
        if (error instanceof Unplaced) waiting.set(message, [...(waiting.get(message) ?? []), picture]);
        else faults.push(`art/${name}.svg: ${picture}: ${message}`);
      }
    }
  }
  await game.close();

  await inParallel(work, async (one) => {
    const { name } = one.picture;
    try {
      const { pixels, drawn, beyond } = await cut(one);
      writeFileSync(fileOf(one.picture), await encode(one.picture, pixels));
      if (drawn) places[name] = drawn;
      else delete places[name];
      // What is to mend is done again, so that it is said again.
      if (beyond.length) {
        faults.push(`art/${one.sheet.name}.svg: ${name} sticks out by ${beyond.join(", ")}${boxOf(one, catalogue)}`);
      } else memory.keep(fileOf(one.picture), one.hash);
    } catch (error) {
      faults.push(`art/${one.sheet.name}.svg: ${name}: ${(error as Error).message}`);
    }
  });
  const blank = await encode({ format: "png" }, clear);
  for (const entry of catalogue.values()) {
    if (existsSync(fileOf(entry))) continue;
    writeFileSync(fileOf(entry), blank);
    memory.keep(fileOf(entry), "blank");
  }
  const files = new Set([...catalogue.values()].map(fileOf));
  for (const file of readdirSync(imageFolder))
    if (!files.has(`${imageFolder}/${file}`)) rmSync(`${imageFolder}/${file}`);
  writeFileSync("build/drawn.json", JSON.stringify(places));
  report(catalogue, drawn, work.length, game.faults, faults, waiting);
}

/** Shows which part of a sheet each picture takes. */
export async function showBoxes(names: readonly string[]): Promise<void> {
  const catalogue = new Map(readCatalogue().map((entry) => [entry.name, entry]));
  const game = await openGame();
  const places = await planner(game);
  mkdirSync("build/sheets", { recursive: true });
  for (const name of names) console.log(drawBoxes(name, catalogue, places));
  await game.close();
}

function boxOf({ picture: { name, width, height }, clip }: Cut, catalogue: Map<string, CatalogueEntry>): string {
  const larger = catalogue.get(name)?.free ? "; art/pictures.tsv may give it another size" : "";
  return ` of the ${width}x${height} pixels that ${clip ?? "the screen"} places${larger}`;
}

const fileOf = ({ name, format }: CatalogueEntry) => `${imageFolder}/${name}.${format}`;

function drawings(sheet: string, catalogue: Map<string, unknown>, faults: string[]): Drawing[] {
  try {
    return drawingsOf(readSheet(sheet), (name) => catalogue.has(name));
  } catch (error) {
    faults.push(`art/${sheet}.svg: ${(error as Error).message}`);
    return [];
  }
}

async function inParallel<T>(items: readonly T[], work: (item: T) => Promise<void>): Promise<void> {
  const waiting = [...items];
  const worker = async () => {
    for (let item = waiting.shift(); item; item = waiting.shift()) await work(item);
  };
  await Promise.all(Array.from({ length: 12 }, worker));
}

function report(
  catalogue: Map<string, CatalogueEntry>,
  drawn: Map<string, string>,
  made: number,
  clipFaults: string[],
  faults: string[],
  waiting: Map<string, string[]>,
) {
  const list = (title: string, lines: string[]) => lines.length && console.log(`\n${title}\n  ${lines.join("\n  ")}`);
  const listMap = (title: string, map: Map<string, string[]>) =>
    list(
      title,
      [...map].map(([key, names]) => `${key}: ${names.join(" ")}`),
    );
  const open = new Map<string, string[]>();
  for (const { name, sheet } of catalogue.values()) {
    if (!drawn.has(name)) open.set(sheet, [...(open.get(sheet) ?? []), name]);
  }
  listMap("Not drawn yet, by sheet:", open);
  listMap("Drawn, but left out until somebody writes the clip that shows them:", waiting);
  list("Clips that can't be read:", clipFaults);
  list("To mend:", faults.sort());
  console.log(`\n${drawn.size} of ${catalogue.size} pictures are drawn; ${made} made anew, ${faults.length} to mend.`);
  if (faults.length) process.exitCode = 1;
}
