import { expect, test } from "vitest";
import { level1 } from "../levels/level1/rules.ts";
import { openQuietLevel } from "./fixture.ts";
import { get } from "./places.ts";
import { rubbing } from "./rub.ts";

/** A level in which one rubs Pemmi, and how many moves have counted. */
async function openRubbing() {
  const { scene, game, clock } = await openQuietLevel();
  let moves = 0;
  const rules = { ...level1, rubbed: ["pemmi1.pemmihit"] as const, moves: () => moves++ };
  game.stage.root.on("move", rubbing(scene, rules, clock));
  const { pointer } = game.stage;
  return {
    pointer,
    her: get(scene, "pemmi1.pemmihit").toStage({ x: 0, y: 0 }),
    /** Rubs for a second. */
    rub(reports: number, late = (_: number) => 0) {
      const before = moves;
      let now = 0;
      for (let report = 0; report < reports; report++) {
        const then = (1000 * report) / reports + late(report);
        clock.pass(then - now);
        now = then;
        pointer.move(300 + (report % 50), 200);
      }
      clock.pass(1000 - now);
      return moves - before;
    },
  };
}

test.each([
  ["a mouse for players", 1000],
  ["a plain mouse", 125],
  ["a quick phone", 120],
  ["a phone", 60],
  ["a phone whose reports come unevenly", 60, (report: number) => 4 * (report % 3)],
])("%s rubs as fast as all others", async (_, reports, late?: (report: number) => number) => {
  const { rub } = await openRubbing();
  const counted = rub(reports, late);
  expect(counted).toBeGreaterThanOrEqual(58);
  expect(counted).toBeLessThanOrEqual(62);
});

test("a press that began on a rubbed area rubs twice as fast", async () => {
  const { pointer, her, rub } = await openRubbing();
  pointer.press(her.x, her.y);
  expect(rub(1000)).toBeGreaterThan(115);
  pointer.release(her.x, her.y);
  pointer.press(10, 200);
  expect(rub(1000)).toBeLessThan(63);
});
