import type { Page } from "playwright-core";
import type { BridgeEvent } from "../../src/platform/bridge.ts";

declare global {
  interface Window {
    tell(event: BridgeEvent): void;
    greet(word: string): void;
    endAd(word: string): void;
  }
}

/** A phone whose app and ads do nothing before the test says so. Runs in the page, before its own script. */
export function asPhone(): void {
  const handlers: [BridgeEvent, () => void][] = [];
  window.phoneBridge = { device: {}, on: (event, handler) => void handlers.push([event, handler]) };
  window.tell = (event) => {
    for (const [wanted, handler] of handlers) if (wanted === event) handler();
  };
  window.adPlugin = {
    initialise(_, success) {
      window.greet = success;
    },
    load() {},
    show(_, success) {
      window.endAd = success;
    },
  };
}

/** App and ads are ready: the page goes on to its title. */
export async function begin(page: Page): Promise<void> {
  await page.waitForFunction(() => window.tell !== undefined);
  await page.evaluate(() => window.tell("ready"));
  await page.waitForFunction(() => window.greet !== undefined);
  await page.evaluate(() => window.greet("sdk initialized"));
  await page.waitForFunction(() => window.page?.gameMode === "landscape");
}
