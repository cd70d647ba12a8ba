import { expect, test } from "vitest";
import { builtPage, patience } from "./built-page.ts";

const built = builtPage("./player-rules.ts");

/** How often a child is asked for something in each level. */
const requests = { Level1: 18, Level2: 25, Level3: 38, Level4: 23 };

test("a child plays the whole game with the mouse, through all levels and the win screen back to the title", async () => {
  const page = await built.browser.newPage({ viewport: { width: 800, height: 480 } });
  page.setDefaultTimeout(patience);
  const errors: unknown[] = [];
  page.on("pageerror", (error) => errors.push(error));
  await page.goto(built.address);
  await page.waitForFunction(() => window.hurry !== undefined);
  /** Time passes at once until the child knows what to do. */
  const look = () =>
    page.evaluate(() => {
      for (let tries = 0; tries < 180; tries++) {
        const { screen, intent } = window.hurry(12);
        if (intent) return { screen, intent };
      }
      throw new Error("The game stands still.");
    });

  const screens: string[] = [];
  const seen: Record<string, Set<string>> = {};
  while (screens.at(-2) !== "YouWinScreen") {
    const { screen, intent } = await look();
    if (screens.at(-1) !== screen) screens.push(screen);
    seen[screen] ??= new Set();
    seen[screen].add(intent.sees);
    await page.mouse.move(intent.x, intent.y);
    await page.mouse.down();
    for (const to of intent.along ?? []) await page.mouse.move(to.x, to.y);
    await page.mouse.up();
  }
  const levels = Object.keys(requests).flatMap((level) => ["LevelInstruction", level, "Levelup"]);
  expect(screens).toEqual(["Welcome", ...levels, "YouWinScreen", "Welcome"]);
  for (const [level, count] of Object.entries(requests)) expect([level, seen[level].size]).toEqual([level, count]);
  expect(errors).toEqual([]);
});
