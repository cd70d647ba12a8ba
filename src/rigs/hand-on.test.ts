import { beforeEach, describe, expect, it, test } from "vitest";
import type { Clip } from "../kit/clip.ts";
import { alone, deeds, handsOn, play } from "../page/fixture.ts";
import { page } from "../page/record.ts";

beforeEach(alone);

describe("a repeated animation hands the story on after its last pass", () => {
  const asksForRemote = [
    "no FishJumpSND",
    "KobbiCry over and over",
    "crib cry",
    "h_remote at 265,100,1",
    "no clapSND",
    "Pemmi normal",
  ];
  const allLaugh = ["no hurraySND", "LaughSound over and over", "MomLaugh over and over", "mom happy", "Pemmi happy"];
  const undress = ["no momlaughSND", "h_removecloth at 200,105,-1", "mom1 normal"];

  test.each([
    ["Babyclaping", {}, 61, asksForRemote],
    ["Babyclaping", { clapCount: 4 }, 61, asksForRemote],
    ["Babyyeah", {}, 37, allLaugh],
    ["Babylaugh", { currentLevel: 2 }, 31, ["Pemmi removingpetals"]],
    ["Babylaugh", { currentLevel: 2, laughCount: 4 }, 11, ["Pemmi removingpetals"]],
    ["bodyBabynormal03copy", { currentLevel: 2 }, 41, ["h_face at 0,0,1", "Pemmi normalsit"]],
    ["Mom_sitinghappy", { currentLevel: 2 }, 57, undress],
    ["Mom_sitinghappy", { currentLevel: 2, laughCount: 2 }, 57, undress],
    ["Mom_sitingloving", {}, 57, ["h_milk at 0,0,1", "mom normalkobbi"]],
    ["Mom_sitingloving", { currentLevel: 2 }, 85, ["no kobbihappySND", "mom1 helptalk"]],
    ["Mom_happy", { currentLevel: 3 }, 43, ["no momlaughSND", "no splashSND", "Pemmi feeltalk", "mom2 normal"]],
  ])("%s with %o after %i frames", (name, before, frames, expected) => {
    Object.assign(page, before);
    handsOn(name, frames, expected);
    const { clapCount, hurrayCount, laughCount, loveCount } = page;
    expect([clapCount, hurrayCount, laughCount, loveCount]).toEqual([0, 0, 0, 0]);
  });

  it("but Pemmi's laugh only does so in level 2, and counts nothing elsewhere", () => {
    play("Babylaugh").tick(100);
    expect([deeds, page.laughCount]).toEqual([[], 0]);
  });
});

it("Pemmi is wet from her shower on, in every pose that can show it, and stays so", () => {
  const { star, tick } = play("bodyBabynormal03");
  tick(10);
  expect([star.part("face").frame, star.part("body").frame]).toEqual([0, 0]);
  page.isWet = true;
  tick(16);
  expect([star.part("face").frame, star.part("body").frame]).toEqual([1, 1]);
  const { star: tense, tick: wait } = play("BabywatchtenseWD");
  wait(1);
  expect(tense.part("face").frame).toBe(1);
});

it("Kobbi's bottle stays away once it is empty, and comes back when he is fed anew", () => {
  const { star, tick } = play("crib_02step4");
  tick(1);
  star.gotoAndStop("milk1");
  const bottle = () => {
    const [pose] = star.children as Clip[];
    return pose.children.find((child) => child.kind === "clip" && child.track.name === "Milk_bottle1")?.alpha;
  };
  tick(1);
  expect(bottle()).toBe(1);
  tick(40);
  expect(bottle()).toBe(0);
  star.gotoAndStop("normal");
  tick(1);
  star.gotoAndStop("milk1");
  tick(1);
  expect(bottle()).toBe(1);
});
