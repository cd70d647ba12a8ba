import type { Page } from "playwright-core";
import { expect, test } from "vitest";
import { builtPage, patience } from "./built-page.ts";
import { asPhone, begin } from "./phone.ts";

const built = builtPage("./player-rules.ts");
let page: Page;

/** Where the buttons are on the stage, for a finger. */
const buttons = {
  play: [192, 342],
  gear: [733, 428],
  credits: [733, 349],
  "how to play": [733, 276],
  sound: [733, 203],
  "back from how to play": [682, 122],
  "back from the credits": [741, 427],
  start: [731, 420],
  next: [515, 415],
  replay: [425, 430],
  home: [313, 396],
  "play again": [741, 403],
} as const;

/** Lets half a second of the game pass at once: a press is over, a fan is open. */
const settle = () => page.evaluate(() => window.hurry(12).screen);

async function tap(button: keyof typeof buttons): Promise<string> {
  const [x, y] = buttons[button];
  const stage = (await page.locator("#canvas").boundingBox())!;
  await page.touchscreen.tap(stage.x + (x * stage.width) / 800, stage.y + (y * stage.height) / 480);
  return settle();
}

const volume = () => page.evaluate(() => window.game.sounds.volume);
const silent = expect.closeTo(0.0001);

/** Pemmi has been happy for long enough, and the panel has come down. */
const finishLevel = () =>
  page.evaluate(() => {
    const { currentStep } = window.page;
    // Not every place of hers is one where a level ends.
    const places = [currentStep.pemmi1, currentStep.pemmi2, currentStep.pemmi3, currentStep.pemmi4];
    window.page.currentBaby = places.find((place) => place && "happy" in place.track.labels) ?? places[0];
    window.page.currentBaby.gotoAndStop("happy");
    return window.hurry(160).screen;
  });

async function openOnPhone(): Promise<string[]> {
  const context = await built.browser.newContext({
    viewport: { width: 844, height: 390 },
    hasTouch: true,
    isMobile: true,
  });
  page = await context.newPage();
  page.setDefaultTimeout(patience);
  const errors: string[] = [];
  page.on("pageerror", ({ message }) => errors.push(message));
  await page.addInitScript(asPhone);
  await page.goto(built.address);
  await begin(page);
  return errors;
}

test("a finger finds every way through the screens; a call, a turn and the sound switch on the way", async () => {
  const errors = await openOnPhone();
  expect(await settle()).toBe("Welcome");

  await tap("gear");
  expect(await tap("how to play")).toBe("InstructionScreen");
  expect(await tap("back from how to play")).toBe("Welcome");
  await tap("gear");
  expect(await tap("credits")).toBe("CreditScreen");
  expect(await tap("back from the credits")).toBe("Welcome");
  await tap("gear");
  await tap("sound");
  expect(await volume()).toEqual(silent);
  await tap("sound");
  expect(await volume()).toBe(1);

  expect(await tap("play")).toBe("LevelInstruction");
  expect(await tap("start")).toBe("Level1");

  await page.evaluate(() => window.tell("pause"));
  await page.evaluate(() => window.tell("resume"));
  const curtain = page.locator("#blackpatch");
  expect([await curtain.isVisible(), await volume()]).toEqual([true, silent]);
  await curtain.tap();
  expect([await curtain.isVisible(), await volume()]).toEqual([false, 1]);

  const hint = page.locator("#portraitHint");
  await page.setViewportSize({ width: 390, height: 844 });
  await expect.poll(() => hint.isVisible()).toBe(true);
  expect(await volume()).toEqual(silent);
  await page.setViewportSize({ width: 844, height: 390 });
  await expect.poll(() => hint.isVisible()).toBe(false);
  expect(await volume()).toBe(1);

  expect(await finishLevel()).toBe("Levelup");
  expect(await tap("replay")).toBe("Level1");
  await finishLevel();
  expect(await tap("home")).toBe("Welcome");

  await tap("play");
  await tap("start");
  for (let level = 1; (await finishLevel()) === "Levelup"; level++) {
    expect(await tap("next"), "the first tap opens the lock and shows an ad").toBe("Levelup");
    await page.evaluate(() => window.endAd("closed"));
    if ((await tap("next")) === "YouWinScreen") break;
    expect(await tap("start")).toBe(`Level${level + 1}`);
  }
  expect(await settle()).toBe("YouWinScreen");
  expect(await tap("play again")).toBe("Welcome");
  expect(errors).toEqual([]);
});
