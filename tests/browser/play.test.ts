import { expect, test } from "vitest";
import { builtPage } from "./built-page.ts";

const built = builtPage("./player-rules.ts");

test("a child plays level 1 with the mouse, from the title to the level-up panel", async () => {
  const page = await built.browser.newPage({ viewport: { width: 800, height: 480 } });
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
