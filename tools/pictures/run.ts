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
import { Report } from "./report.ts";

const imageFolder = "www/images";
const placesFile = "build/drawn.json";

type Catalogue = ReadonlyMap<string, CatalogueEntry>;
type Planned = Cut & { hash: string };

/** Makes the files of all pictures, or of those on some sheets, where anything changed. */
export async function cutPictures(only: readonly string[], memory: Memory): Promise<void> {
  const catalogue: Catalogue = new Map(readCatalogue().map((entry) => [entry.name, entry]));
  const report = new Report();
  const { drawn, work } = await planWork(catalogue, only, memory, report);
  for (const folder of [imageFolder, "build"]) mkdirSync(folder, { recursive: true });
  const places: Record<string, Drawn> = existsSync(placesFile) ? JSON.parse(readFileSync(placesFile, "utf8")) : {};
  await inParallel(work, async (one) => {
    const { name } = one.picture;
    try {
      const { pixels, drawn, beyond } = await cut(one);
      writeFileSync(fileOf(one.picture), await encode(one.picture, pixels));
      if (drawn) places[name] = drawn;
      else delete places[name];
      // What is to mend is done again, so that it is said again.
      memory.keep(fileOf(one.picture), beyond.length ? "to mend" : one.hash);
      if (beyond.length)
        report.faults.push(
          `art/${one.sheet.name}.svg: ${name} sticks out by ${beyond.join(", ")}${boxOf(one, catalogue)}`,
        );
    } catch (error) {
      report.faults.push(`art/${one.sheet.name}.svg: ${name}: ${(error as Error).message}`);
    }
  });
  await fillFolder(catalogue, memory);
  writeFileSync(placesFile, JSON.stringify(places));
  report.print(catalogue.values(), drawn, work.length);
  if (report.faults.length) process.exitCode = 1;
}

/** Which sheet draws each picture, and which pictures have to be cut. */
async function planWork(catalogue: Catalogue, only: readonly string[], memory: Memory, report: Report) {
  const game = await openGame();
  const { plan } = await planner(game);
  report.faults.push(...game.faults);
  const work: Planned[] = [];
  const drawn = new Map<string, string>();
  for (const name of sheetNames()) {
    for (const drawing of drawings(name, catalogue, report.faults)) {
      const { picture } = drawing;
      const other = drawn.get(picture);
      if (other) report.faults.push(`art/${name}.svg: ${picture} is drawn in art/${other}.svg too`);
      drawn.set(picture, name);
      if (other || (only.length && !only.includes(name))) continue;
      try {
        const one = plan(drawing, catalogue.get(picture)!);
        if (!memory.knows(fileOf(one.picture), one.hash)) work.push(one);
      } catch (error) {
        const { message } = error as Error;
        if (error instanceof Unplaced) report.wait(message, picture);
        else report.faults.push(`art/${name}.svg: ${picture}: ${message}`);
      }
    }
  }
  await game.close();
  return { drawn, work };
}

/** Every picture has a file, if only a clear one, and no file is left of pictures that are no more. */
async function fillFolder(catalogue: Catalogue, memory: Memory): Promise<void> {
  const blank = await encode({ format: "png" }, clear);
  const files = new Set([...catalogue.values()].map(fileOf));
  for (const file of files) {
    if (existsSync(file)) continue;
    writeFileSync(file, blank);
    memory.keep(file, "blank");
  }
  for (const file of readdirSync(imageFolder).map((name) => `${imageFolder}/${name}`)) {
    if (!files.has(file)) rmSync(file);
  }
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

function boxOf({ picture: { name, width, height }, clip }: Cut, catalogue: Catalogue): string {
  const larger = catalogue.get(name)?.free ? "; art/pictures.tsv may give it another size" : "";
  return ` of the ${width}x${height} pixels that ${clip ?? "the screen"} places${larger}`;
}

const fileOf = ({ name, format }: CatalogueEntry) => `${imageFolder}/${name}.${format}`;

function drawings(sheet: string, catalogue: Catalogue, faults: string[]): Drawing[] {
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
