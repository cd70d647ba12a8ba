import { mkdirSync, mkdtempSync, rmSync } from "node:fs";
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import type { Browser } from "playwright-core";
import { build } from "vite";
import { afterAll, afterEach, beforeAll } from "vitest";
import { launchBrowser } from "../../tools/browser.ts";
import { serveFiles } from "../../tools/serve.ts";

/** Milliseconds in which a page does what it is waited for, also on a machine with much else to do. */
export const patience = 90_000;

/**
 * The page as it ships, and a browser, for all tests of a file. `rules` names the file beside this one that takes the
 * place of the game's own rules.
 */
export function builtPage(rules: string): { readonly browser: Browser; readonly address: string } {
  let browser: Browser;
  let served: Awaited<ReturnType<typeof serve>>;
  beforeAll(async () => {
    [browser, served] = await Promise.all([launchBrowser(), serve(new URL(rules, import.meta.url))]);
  });
  // A page that stays open goes on playing, and slows down all that come after it.
  afterEach(async () => {
    for (const context of browser.contexts()) await context.close();
  });
  afterAll(async () => {
    await browser?.close();
    await served?.close();
  });
  return {
    get browser() {
      return browser;
    },
    get address() {
      return served.address;
    },
  };
}

async function serve(rules: URL) {
  mkdirSync("build", { recursive: true });
  const outDir = mkdtempSync("build/page-");
  const alias = [{ find: "../controller/start.ts", replacement: rules.pathname }];
  await build({ logLevel: "warn", build: { outDir }, resolve: { alias } });
  const answer = serveFiles(outDir, "www");
  const server = createServer((request, response) =>
    answer(request, response, () => {
      response.statusCode = 404;
      response.end();
    }),
  );
  await new Promise<void>((listening) => server.listen(0, "127.0.0.1", listening));
  return {
    address: `http://127.0.0.1:${(server.address() as AddressInfo).port}/`,
    async close() {
      server.closeAllConnections();
      await new Promise((closed) => server.close(closed));
      rmSync(outDir, { recursive: true });
    },
  };
}
