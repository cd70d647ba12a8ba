import { expect, test } from "vitest";
import { HandClock } from "./clock.ts";
import { backOut, linear } from "./easing.ts";
import { stageWith } from "./fixture.ts";
import { preload } from "./preload.ts";
import { Silence } from "./silence.ts";
import { Sounds } from "./sound.ts";
import { startTicker } from "./ticker.ts";

test("tweens run beside each other, one after the other, and over again", () => {
  const { stage, star } = stageWith({ a: {} });
  const done: number[] = [];
  stage.tweens
    .start(star)
    .to({ scaleX: 0.9 }, 100, linear)
    .to({ scaleX: 1 }, 100, backOut)
    .call(() => done.push(star.scaleX));
  stage.tweens.start(star, { forever: true }).to({ x: 10 }, 50).to({ x: 0 }, 50);
  stage.tweens.pass(75);
  expect([star.scaleX, star.x]).toEqual([expect.closeTo(0.925), 5]);
  stage.tweens.pass(100);
  expect(star.scaleX).toBeGreaterThan(1);
  stage.tweens.pass(50);
  expect([done, star.x]).toEqual([[1], 5]);
  stage.tweens.stop(star);
  stage.tweens.pass(10);
  expect(star.x).toBe(5);
});

test("the ticker keeps its beat and does not race after a pause", () => {
  const frames: ((now: number) => void)[] = [];
  let ticks = 0;
  startTicker(
    24,
    () => ticks++,
    (callback) => frames.push(callback),
  );
  const screen = (from: number, to: number, step: number) => {
    for (let now = from; now < to; now += step) frames.shift()!(now);
  };
  screen(0, 10_000, 1000 / 60);
  expect(Math.abs(ticks - 240)).toBeLessThanOrEqual(1);
  screen(70_000, 71_000, 1000 / 60);
  expect(Math.abs(ticks - 264)).toBeLessThanOrEqual(2);
});

test("the earliest of too many equal sounds gives way; one that was never loaded is silent", () => {
  const clock = new HandClock();
  const sounds = new Sounds(new Silence(clock));
  sounds.register("ClickSound", 300);
  const first = sounds.play("ClickSound", true);
  const rest = Array.from({ length: 8 }, () => sounds.play("ClickSound"));
  expect([first.playing, rest.every((sounding) => sounding.playing)]).toEqual([false, true]);
  clock.pass(300);
  expect(sounds.playing).toEqual([]);
  const none = sounds.play("clicksound", true);
  none.stop();
  expect(none.playing).toBe(false);
});

test("preloading takes a few at a time, skips what fails and counts it", async () => {
  const parts: number[] = [];
  const failed: string[] = [];
  let running = 0;
  let most = 0;
  const pictures = Array.from({ length: 30 }, (_, number) => `p${number}`);
  await preload(pictures, {
    async load(picture) {
      most = Math.max(most, ++running);
      await new Promise((resolve) => setTimeout(resolve, 1));
      running--;
      if (picture === "p7") throw new Error("gone");
    },
    progress: (part) => parts.push(part),
    failed: (picture) => failed.push(picture),
  });
  expect([most, failed, parts.at(-1)]).toEqual([20, ["p7"], 1]);
  expect([...parts].sort((a, b) => a - b)).toEqual(parts);
});
