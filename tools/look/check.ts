import { readdirSync, readFileSync } from "node:fs";
import { createCanvas } from "@napi-rs/canvas";
import { Clip, create, type World } from "../../src/kit/clip.ts";
import { type Context, draw } from "../../src/kit/draw.ts";
import type { Library } from "../../src/kit/library.ts";
import { identity } from "../../src/kit/spot.ts";
import { muted } from "./quiet.ts";

/** Builds and draws every clip on every frame, looks for the labels that scripts send, and says what is wrong. */
export function check(library: Library): string[] {
  const lost = lostNames(library);
  if (lost.length) return lost;
  const faults = new Set<string>();
  const context = createCanvas(8, 8).getContext("2d") as unknown as Context;
  const world: World = { library: muted(library), images: {} };
  for (const name of library.names) {
    try {
      const shown = create(world, name);
      if (!(shown instanceof Clip)) continue;
      for (let frame = 0; frame < shown.track.frames; frame++) {
        shown.gotoAndStop(frame);
        draw(context, shown, identity);
      }
    } catch (error) {
      // A fault inside a clip comes up in all that show it: once is enough.
      faults.add((error as Error).message);
    }
  }
  return [...faults, ...lostLabels(library)];
}

function lostNames(library: Library): string[] {
  return library.names.flatMap((name) =>
    library
      .wants(name)
      .filter((shown) => !library.has(shown))
      .map((shown) => `"${name}" shows "${shown}", which the library does not hold`),
  );
}

/** Labels that scripts jump to and no clip has: a misspelt one would do nothing at all. */
function lostLabels(library: Library): string[] {
  const labels = new Set<string>();
  for (const name of library.names) {
    const definition = library.get(name);
    if (definition.kind === "clip") for (const label of Object.keys(definition.labels)) labels.add(label);
  }
  const files = (readdirSync("src", { recursive: true }) as string[]).filter((file) => /(?<!\.test)\.ts$/.test(file));
  return files.flatMap((file) => {
    const text = readFileSync(`src/${file}`, "utf8");
    const sent = [...text.matchAll(/gotoAnd(?:Stop|Play)\("([^"]+)"\)/g)].map(([, label]) => label);
    return [...new Set(sent)]
      .filter((label) => !labels.has(label))
      .map((label) => `src/${file} jumps to "${label}", a label that no clip has`);
  });
}
