import { mkdirSync, mkdtempSync, rmSync } from "node:fs";
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { build } from "vite";
import { serveFiles } from "../../tools/serve.ts";

export interface BuiltPage {
  address: string;
  close(): Promise<void>;
}

/**
 * Builds the page as it ships and serves it. `rules` names a file that takes the place of the game's own rules, for
 * tests of the page alone.
 */
export async function serveBuiltPage({ rules }: { rules?: URL } = {}): Promise<BuiltPage> {
  mkdirSync("build", { recursive: true });
  const outDir = mkdtempSync("build/page-");
  const alias = rules && [{ find: "../controller/start.ts", replacement: rules.pathname }];
  await build({ logLevel: "warn", build: { outDir }, resolve: { alias } });
  const serve = serveFiles(outDir, "www");
  const server = createServer((request, response) =>
    serve(request, response, () => {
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
