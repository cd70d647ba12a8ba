import type { Page } from "playwright-core";
import { loopPoints } from "../../src/kit/loop-points.ts";
import { launchBrowser } from "../browser.ts";
import { readSound } from "./make.ts";

export interface Decoded {
  samples: Float32Array;
  rate: number;
  /** Seconds. */
  loop?: { start: number; end: number };
}

/** Runs in the page: what the game's player gets, as text. */
async function decodeInPage(file: string): Promise<string> {
  const bytes = Uint8Array.from(atob(file), (letter) => letter.charCodeAt(0));
  const context = new OfflineAudioContext(1, 1, 48000);
  const sound = await context.decodeAudioData(bytes.buffer);
  if (sound.numberOfChannels !== 1) throw new Error("not mono");
  const decoded = new Uint8Array(sound.getChannelData(0).slice().buffer);
  let text = "";
  for (let at = 0; at < decoded.length; at += 0x6000) {
    text += btoa(String.fromCharCode(...decoded.subarray(at, at + 0x6000)));
  }
  return text;
}

async function decode(page: Page, id: string): Promise<Decoded> {
  const file = readSound(id);
  const text = await page.evaluate(decodeInPage, file.toString("base64"));
  const bytes = Uint8Array.from(Buffer.from(text, "base64"));
  const loop = loopPoints(Uint8Array.from(file).buffer);
  return { samples: new Float32Array(bytes.buffer), rate: 48000, loop };
}

/** Decodes the made files in the browser that plays them. */
export async function decodeSounds(ids: string[]): Promise<Decoded[]> {
  const browser = await launchBrowser();
  try {
    const page = await browser.newPage();
    // The bundler that runs this tool names functions with a helper that the page lacks.
    await page.evaluate("globalThis.__name = (thing) => thing");
    const decoded: Decoded[] = [];
    for (const id of ids) decoded.push(await decode(page, id));
    return decoded;
  } finally {
    await browser.close();
  }
}

/** What is heard once: without the stretches that a loop's file holds beyond its ends. */
export function heard({ samples, rate, loop }: Decoded): Float32Array {
  return loop ? samples.subarray(Math.round(loop.start * rate), Math.round(loop.end * rate)) : samples;
}
