import { expect, test } from "vitest";
import { page } from "../../page/record.ts";
import { requestOf } from "./bubbles.ts";
import { openQuietLevel } from "./fixture.ts";

test("a request that changes while it waits pops once, 30 ticks after the first", async () => {
  const { scene, tick } = await openQuietLevel();
  page.showHint("h_food");
  tick(10);
  page.showHint("h_askmom");
  // The level's own first request has waited since the first of its two ticks.
  tick(17);
  expect(scene.hint.frame).toBe(0);
  tick(1);
  expect(scene.hint.frame).toBeGreaterThan(0);
  tick(60);
  expect([scene.hint.currentLabel, scene.hint.part("hint").currentLabel]).toEqual(["end", "h_askmom"]);
  page.showHint("h_swing");
  tick(29);
  expect(scene.hint.currentLabel, "the next one waits as long").toBe("end");
  tick(1);
  expect(scene.hint.currentLabel).toBeUndefined();
});

test("a request that is popped is up four ticks later", async () => {
  const { scene, tick } = await openQuietLevel();
  page.popHint("h_swing");
  tick(4);
  expect([scene.hint.visible, scene.hint.currentLabel, requestOf(scene.hint)]).toEqual([true, "end", "h_swing"]);
  expect(scene.hand.frame, "the hand points where it belongs").toBe(6);
});

test.each(["Paused", "isAdPlaying"] as const)("nothing pops while the game waits (%s)", async (flag) => {
  const { scene, tick } = await openQuietLevel();
  page[flag] = true;
  tick(200);
  expect(scene.hint.frame).toBe(0);
  page[flag] = false;
  tick(34);
  expect(scene.hint.currentLabel).toBe("end");
});

test("the hand points at what the mother wants, then at what helps while something is carried", async () => {
  const { scene, ask, tap } = await openQuietLevel();
  ask("hint", "h_askmom");
  expect(scene.hand.frame).toBe(3);
  ask("mhint", "h_milk");
  expect(scene.hand.frame).toBe(10);
  tap("milk");
  expect(scene.hand.frame).toBe(2);
});
