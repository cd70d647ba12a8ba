import { expect, test } from "vitest";
import { state } from "../state.ts";
import { give } from "./carry.ts";
import { openQuietLevel } from "./fixture.ts";

test("what a clip gives the child is in its hand at once, but never in place of something else", async () => {
  const { scene, game, tap, ask } = await openQuietLevel();
  game.stage.pointer.move(300, 200);
  give(scene.Dmilk);
  expect([state.dragObject, scene.Dmilk.x, scene.Dmilk.y, scene.hand.frame]).toEqual([scene.Dmilk, 300, 200, 0]);
  give(scene.Dremote);
  expect(state.dragObject).toBe(scene.Dmilk);
  ask("mhint", "h_milk");
  tap("mom.mhit");
  expect([state.dragObject, scene.mom.currentLabel]).toEqual([undefined, "milk"]);
});

test("what is left in the child's hand hops where the finger left it, and can be brought all the same", async () => {
  const { scene, tick, tap, ask } = await openQuietLevel();
  ask("mhint", "h_milk");
  tap("milk");
  const { x, y } = scene.Dmilk;
  const heights: number[] = [];
  for (let now = 0; now < 48; now++) {
    tick();
    expect(scene.Dmilk.x).toBe(x);
    heights.push(y - scene.Dmilk.y);
  }
  expect([Math.min(...heights), Math.round(Math.max(...heights))]).toEqual([0, 9]);
  tap("mom.mhit");
  expect(scene.mom.currentLabel).toBe("milk");
});

test("what is carried stays in sight beside the stage, and comes to a tap that misses", async () => {
  const { scene, game, press, tap, ask } = await openQuietLevel();
  ask("mhint", "h_milk");
  tap("milk");
  game.stage.pointer.move(850, -60);
  expect([scene.Dmilk.x, scene.Dmilk.y]).toEqual([800, 0]);
  press(600, 30);
  expect([state.dragObject, scene.Dmilk.x, scene.Dmilk.y]).toEqual([scene.Dmilk, 600, 30]);
});
