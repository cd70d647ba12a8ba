import { beforeEach, expect, it, test } from "vitest";
import { alone, deeds, handsOn, play } from "../../../page/fixture.ts";
import { page } from "../../../page/record.ts";

beforeEach(alone);

const drinks = ["CatDrink", "no CatDrink"];

test.each([
  ["catjumpin", 49, ["JumpSound", "no JumpSound", "LaughSound over and over", "Pemmi catlaugh", "cat trymilk"]],
  ["standmilktry", 40, ["no catdrinkSND", ...drinks, "no CatDrink", ...drinks, "cat meow"]],
  ["standmeow", 60, ["no catSND", "CatSound", "no CatSound", "cat trymilk"]],
  ["catjumpinfloor", 46, ["JumpSound", "no JumpSound", "h_chair1", "Pemmi normal", "door on from shuts", "cat blank"]],
])("the cat hands the story on: %s after %i frames", handsOn);

it("the cat drinks no more once Pemmi throws milk at it", () => {
  Object.assign(page.currentBaby, { currentLabel: "throwmilk" });
  const { star, tick } = play("standmeow");
  tick(90);
  expect([star.frame, star.playing]).toEqual([59, false]);
  expect(deeds).not.toContain("cat trymilk");
});
