import { parseArgs } from "node:util";
import type { Page } from "playwright-core";
import { build, createServer } from "vite";
import type { Bench } from "./bench/page.ts";
import { launchBrowser } from "./browser.ts";
import { answerHelp } from "./help.ts";
import "./mistakes.ts";

answerHelp("npm run bench                measures a tick, drawing, memory, and how long the library takes to be built");
parseArgs();

declare const window: { bench: Bench };

const server = await createServer({
  server: { port: 0, hmr: false },
  logLevel: "error",
  optimizeDeps: { noDiscovery: true },
});
await server.listen();
const browser = await launchBrowser();
try {
  const page = await browser.newPage();
  page.on("pageerror", (error) => console.error(error));
  await page.goto(`${server.resolvedUrls?.local[0]}tools/bench/page.html`);
  await page.waitForFunction(() => "bench" in window);

  const tick = await page.evaluate(() => window.bench.tick());
  print("One tick of 150 clips and 400 pictures", `${tick.toFixed(3)} ms`, "at most 1 ms");

  for (const painted of [true, false]) {
    const { pictures, kit, bare } = await page.evaluate((painted) => window.bench.draw(16, painted), painted);
    const what = painted ? `Drawing ${pictures} pictures` : "The same without the canvas's own painting";
    print(what, `${kit.toFixed(2)} ms`, "");
    print("  to bare drawImage calls", `${(kit / bare).toFixed(2)} times`, painted ? "" : "at most 1.2 times");
  }

  const session = await page.context().newCDPSession(page);
  const heap = async () => {
    await session.send("HeapProfiler.collectGarbage");
    return (await session.send("Runtime.getHeapUsage")).usedSize;
  };
  const before = await heap();
  await page.evaluate(() => window.bench.ticks(10_000));
  print("Memory kept by 10,000 ticks", `${((await heap()) - before) / 1000} kB`, "none");

  const script = await libraryScript();
  const times: number[] = [];
  for (let round = 0; round < 9; round++) times.push(await libraryTime(await browser.newPage(), script));
  print("Building the library", `${times.sort((a, b) => a - b)[4].toFixed(1)} ms`, "at most 50 ms");
} finally {
  await browser.close();
  await server.close();
}

async function libraryScript(): Promise<string> {
  const lib = { entry: "src/library/library.ts", formats: ["es" as const], fileName: "library" };
  const built = await build({ logLevel: "error", build: { lib, write: false, minify: true } });
  const [{ output }] = built as { output: { code: string }[] }[];
  return output[0].code;
}

/** From the script's first line to the whole library, in a page that has not seen it: browsers read scripts ahead. */
async function libraryTime(page: Page, script: string): Promise<number> {
  const time = await page.evaluate(async (text) => {
    const timed = `export const start = performance.now();\n${text}`;
    const { start, buildLibrary } = await import(URL.createObjectURL(new Blob([timed], { type: "text/javascript" })));
    buildLibrary();
    return performance.now() - start;
  }, script);
  await page.close();
  return time;
}

function print(what: string, measured: string, goal: string) {
  console.log(`${what.padEnd(46)}${measured.padStart(16)}   ${goal}`);
}
