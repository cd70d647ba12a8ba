import { expect, test } from "vitest";
import { builtPage } from "./built-page.ts";

const built = builtPage("./player-rules.ts");

test.each([
  [1, 18],
  [2, 25],
  [3, 38],
  [4, 23],
])(
  "a child plays level %i with the mouse, from the title through %i requests to the level-up panel",
  async (level, requests) => {
    const page = await built.browser.newPage({ viewport: { width: 800, height: 480 } });
    const errors: unknown[] = [];
    page.on("pageerror", (error) => errors.push(error));
    await page.goto(built.address);
    await page.waitForFunction(() => window.hurry !== undefined);
    await page.evaluate((level) => {
      window.page.currentLevel = level;
    }, level);
    const seen = new Set<string>();
    const look = () => page.evaluate(() => window.hurry(12));
    for (let now = await look(); now.screen !== "Levelup"; now = await look()) {
      if (!now.intent) continue;
      seen.add(now.intent.sees);
      const { x, y, along = [] } = now.intent;
      await page.mouse.move(x, y);
      await page.mouse.down();
      for (const to of along) await page.mouse.move(to.x, to.y);
      await page.mouse.up();
    }
    expect(seen.size, "with the title and the briefing").toBe(requests + 2);
    expect(errors).toEqual([]);
  },
);
