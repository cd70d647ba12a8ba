import { readdirSync } from "node:fs";
import { createServer } from "vite";
import type { Library } from "../src/kit/library.ts";
import { fillGaps } from "./gaps.ts";

const root = new URL("..", import.meta.url).pathname;

/** The game's own modules in Node, as the browser would get them. */
export interface Game {
  load<Module>(path: string): Promise<Module>;
  library: Library;
  /** Names that clips show but nobody has written yet, with the clips that show them. */
  missing: Map<string, string[]>;
  /** What is wrong with files that could not be read; the others are there all the same. */
  faults: string[];
  close(): Promise<void>;
}

export async function openGame(): Promise<Game> {
  const server = await createServer({
    root,
    configFile: `${root}vite.config.ts`,
    server: { middlewareMode: true, hmr: false, ws: false, watch: null },
    appType: "custom",
    logLevel: "silent",
    optimizeDeps: { noDiscovery: true, include: [] },
  });
  const load = <Module>(path: string) => server.ssrLoadModule(path) as Promise<Module>;
  await load("/tools/canvas.ts");
  const faults: string[] = [];
  const { gather } = await load<typeof import("../src/library/gather.ts")>("/src/library/gather.ts");
  const files: Record<string, Record<string, unknown>> = {};
  const taken = new Map<string, string>();
  for (const path of clipFiles()) {
    try {
      const exported = await load<Record<string, unknown>>(path);
      files[path] = { ...exported };
      for (const [name, value] of Object.entries(exported)) {
        if (typeof value !== "object" || !value || !("kind" in value)) continue;
        const other = taken.get(name);
        if (other) {
          faults.push(`${path} exports "${name}", which ${other} exports too`);
          delete files[path][name];
        } else taken.set(name, path);
      }
    } catch (error) {
      faults.push(`${path}: ${String(error).split("\n")[0]}`);
    }
  }
  const library = gather(files);
  return { load, library, missing: fillGaps(library), faults, close: () => server.close() };
}

function clipFiles(): string[] {
  const paths = readdirSync(`${root}src`, { recursive: true }) as string[];
  return paths
    .filter((path) => /^(library|rigs|dialogue|screens|levels)\/.*(?<!\.test|\.d)\.ts$/.test(path))
    .filter((path) => path !== "library/library.ts")
    .sort()
    .map((path) => `/src/${path}`);
}
