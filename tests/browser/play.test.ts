import type { Browser } from "playwright-core";
import { afterAll, beforeAll, expect, test } from "vitest";
import { launchBrowser } from "../../tools/browser.ts";
import { type BuiltPage, serveBuiltPage } from "./built-page.ts";

let browser: Browser;
let built: BuiltPage;

beforeAll(async () => {
  const rules = new URL("./player-rules.ts", import.meta.url);
  [browser, built] = await Promise.all([launchBrowser(), serveBuiltPage({ rules })]);
});
afterAll(async () => {
  await browser?.close();
  await built?.close();
});

test("a child plays level 1 with the mouse, from the title to the level-up panel", async () => {
  const page = await browser.newPage({ viewport: { width: 800, height: 480 } });
  const errors: unknown[] = [];
  page.on("pageerror", (error) => errors.push(error));
  await page.goto(built.address);
  await page.waitForFunction(() => window.hurry !== undefined);
  const seen = new Set<string>();
  const look = () => page.evaluate(() => window.hurry(12));
  for (let now = await look(); now.screen !== "Levelup"; now = await look()) {
    if (!now.intent) continue;
    seen.add(now.intent.sees);
    await page.mouse.click(now.intent.x, now.intent.y);
  }
  expect(seen.size, "the title, the briefing and eighteen requests").toBe(20);
  expect(errors).toEqual([]);
});
