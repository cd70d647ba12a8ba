import { expect, it } from "vitest";
import type { Clip } from "../../../kit/clip.ts";
import { multiply } from "../../../kit/spot.ts";
import { page } from "../../../page/record.ts";
import { openQuietLevel } from "../../engine/fixture.ts";

/** How high a hand is seen on the stage. */
const heightOf = ({ parent, late, spot }: Clip) => multiply(parent!.matrixOnStage, late ?? spot.matrix)[5];

it("the hands reach in from below the stage, and go back there when her cheeks are rubbed", async () => {
  const { scene, tick } = await openQuietLevel({ level: 2, awake: ["pemmi3"] });
  page.currentBaby = scene.pemmi3;
  page.currentBaby.gotoAndStop("normalsit");
  const hands = page.currentBaby.part("massagehand");
  hands.gotoAndStop("f_massage");
  const hand = (hands.children[0] as Clip).children[0] as Clip;
  const comes = [1, 3, 5].map((ticks) => {
    tick(ticks);
    return heightOf(hand);
  });
  expect(comes[0]).toBeGreaterThan(500);
  expect(comes[1]).toBeLessThan(comes[0]);
  expect([comes[2] < 320, hand.late]).toEqual([true, undefined]);

  hands.gotoAndStop("blank");
  tick();
  const free = scene.Dmovehand.children[0] as Clip;
  expect(Math.abs(heightOf(free) - comes[2]), "it sets out where it was").toBeLessThan(30);
  tick(5);
  expect(heightOf(free)).toBeGreaterThan(500);
  tick(3);
  expect(free.late, "they are gone").toBeUndefined();
});
