import { createServer, type Server } from "node:http";
import type { AddressInfo } from "node:net";
import { buffer } from "node:stream/consumers";
import { loopPoints } from "../../src/kit/loop-points.ts";
import { launchBrowser } from "../browser.ts";
import { readSound } from "./make.ts";

export interface Decoded {
  samples: Float32Array<ArrayBuffer>;
  rate: number;
  /** Seconds. */
  loop?: { start: number; end: number };
}

const RATE = 48000;

/** Runs in the page: fetches files as the game does and sends back what its player gets. */
async function decodeInPage({ ids, rate }: { ids: string[]; rate: number }): Promise<void> {
  for (const id of ids) {
    const file = await (await fetch(`/${id}`)).arrayBuffer();
    const sound = await new OfflineAudioContext(1, 1, rate).decodeAudioData(file);
    if (sound.numberOfChannels !== 1) throw new Error(`${id} is not mono`);
    // The browser sends a blob several times faster than the bare samples.
    await fetch(`/${id}`, { method: "POST", body: new Blob([sound.getChannelData(0) as Float32Array<ArrayBuffer>]) });
  }
}

/** Hands out the files and takes in what the page made of them. */
async function exchange(decoded: Map<string, Float32Array<ArrayBuffer>>): Promise<Server> {
  const server = createServer(async (request, response) => {
    const id = request.url?.slice(1) ?? "";
    if (request.method === "POST") {
      decoded.set(id, new Float32Array(new Uint8Array(await buffer(request)).buffer));
      response.end();
    } else if (id === "page") response.setHeader("Content-Type", "text/html").end("<title>sounds</title>");
    else response.end(readSound(id));
  });
  return new Promise((resolve) => server.listen(0, "127.0.0.1", () => resolve(server)));
}

/** Decodes the made files in the browser that plays them. */
export async function decodeSounds(ids: string[]): Promise<Decoded[]> {
  const decoded = new Map<string, Float32Array<ArrayBuffer>>();
  const [browser, server] = await Promise.all([launchBrowser(), exchange(decoded)]);
  try {
    const page = await browser.newPage();
    await page.goto(`http://127.0.0.1:${(server.address() as AddressInfo).port}/page`);
    await page.evaluate(decodeInPage, { ids, rate: RATE });
  } finally {
    await browser.close();
    server.close();
  }
  return ids.map((id) => ({
    samples: decoded.get(id)!,
    rate: RATE,
    loop: loopPoints(new Uint8Array(readSound(id)).buffer),
  }));
}

/** What is heard once: without the stretches that a loop's file holds beyond its ends. */
export function heard({ samples, rate, loop }: Decoded): Float32Array<ArrayBuffer> {
  return loop ? samples.subarray(Math.round(loop.start * rate), Math.round(loop.end * rate)) : samples;
}
