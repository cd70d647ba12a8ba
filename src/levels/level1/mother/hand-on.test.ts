import { beforeEach, describe, expect, it, test } from "vitest";
import { alone, deeds, handsOnAndWaits, play } from "../../../page/fixture.ts";
import { page } from "../../../page/record.ts";

beforeEach(alone);

describe("the mother hands the story on", () => {
  const rings = [
    "mobile 1",
    "RingSound over and over",
    "TensedSound",
    "Pemmi tense",
    "h_mobile at 0,0,1",
    "mom normal",
  ];
  const wantsNapkin = ["h_napkin at 0,0,1", "Pemmi swingsob", "mom normalkobbi"];
  const wantsRattle = ["napkin 0", "napkin shown", "h_rattle at 0,0,1", "mom normalkobbi"];

  test.each([
    ["Mom_sitinglip1", 120, rings],
    ["Mom_sitingD1", 224, wantsNapkin],
    ["Mom_sitinglip3", 112, ["Pemmi sayno", "mom normalkobbi"]],
    ["Mom_sitinglip4", 170, ["Pemmi dontlove", "mom normalkobbi"]],
    ["Mom_sitinglip5", 180, ["HurraySound", "Pemmi hurray", "mom normalkobbi"]],
    ["Mom_sitingnormalkobbivomit", 27, ["no drinkSND", "milk 2", "milk shown", "Pemmi helptalk"]],
    ["Mom_sitingmouthcleaning", 61, wantsRattle],
    ["Mom_sitingPemmiloving", 85, ["mom pampertalk"]],
    ["Mom_sitingmokeep", 12, ["mobile 0", "Dmobile 1", "h_kobbi at 0,0,1", "mom normal"]],
    ["Mom_sitingmokeepD2", 119, ["no glovesSND", "Pemmi saylater"]],
    ["Mom_sitingthink", 81, ["h_askpemmi at 0,0,1", "mom normalkobbi"]],
  ])("%s after %i frames, and then waits", (name, frames, expected) => {
    handsOnAndWaits(name, frames, expected);
    const { talkCount, cleanCount, pamperCount, thinkCount } = page;
    expect([talkCount, cleanCount, pamperCount, thinkCount]).toEqual([0, 0, 0, 0]);
  });

  it("in three steps as she works the crib's remote", () => {
    const { tick } = play("Mom_sitingRemote");
    const during = (frames: number) => {
      tick(frames);
      return deeds.splice(0);
    };
    expect(during(11)).toEqual([]);
    expect(during(1)).toEqual(["RemoteSound"]);
    expect(during(16)).toEqual(["ToySound over and over", "remote 0", "remote shown", "crib swing"]);
    expect(during(100)).toEqual(["FishJump over and over", "Pemmi think", "mom normal"]);
  });
});

it("Pemmi speaks up once in every game with the rattle, however often it was shaken before", () => {
  const { star, tick } = play("Mom_sitingtoyplaying");
  tick(40);
  expect(deeds).toEqual([]);
  tick(1);
  expect(deeds).toEqual(["Pemmi busytalk"]);
  tick(205);
  expect([deeds, page.playCount]).toEqual([["Pemmi busytalk"], 13]);
  // The next game begins anew, in the midst of a pass.
  star.gotoAndPlay(0);
  tick(20);
  expect(deeds).toEqual(["Pemmi busytalk", "Pemmi busytalk"]);
});

it("the video goes on until somebody sends her on, also if it is joined in the middle", () => {
  const { star, tick } = play("Mom_sitingwhatsup");
  tick(1);
  star.gotoAndPlay("playvideo");
  for (let frame = 0; frame < 60; frame++) {
    tick(1);
    expect(star.frame).toBeGreaterThanOrEqual(37);
    expect(star.frame).toBeLessThan(61);
  }
});
