import { beforeEach, describe, expect, test } from "vitest";
import { createClip } from "../../../kit/clip.ts";
import { buildLibrary } from "../../../library/library.ts";
import { alone, handsOnAndWaits } from "../../../page/fixture.ts";
import { page } from "../../../page/record.ts";

beforeEach(alone);

describe("the mother of the playroom hands the story on", () => {
  const enters = ["no skipwithbunnySND", "no appearSND", "Pemmi lookmom", "bunny1 jumpback", "rope 0", "rope shown"];
  const combs = ["CombSound over and over", "no CombSound", "comb 0", "comb shown", "Pemmi Expnormalhair"];
  const rings = ["RingSound over and over", "mobile 1", "h_mobile at 0,0,1", "mom normal"];

  test.each([
    ["momincopyst4", {}, 21, [...enters, "mom readytalk"]],
    ["Mom_D5", {}, 129, ["Pemmi helptalk", "mom normal"]],
    ["Mom_D5", { talkCount: 5 }, 129, ["Pemmi helptalk", "mom normal"]],
    ["Mom_iwillback", {}, 168, ["Pemmi sayok"]],
    ["Mom_beautiful", {}, 89, ["JumpSound", "bunny2 dance", "Pemmi dance", "mom lookpemmi"]],
    ["Mom_capremove", {}, 25, ["DryerSound over and over", "mom dryhair"]],
    [
      "Mom_hairdry",
      {},
      137,
      ["no dryerSND", "dryer 0", "dryer shown", "h_comb at 0,0,1", "Pemmi Expnormalcap", "mom normal"],
    ],
    ["Mom_comb", {}, 71, [...combs, ...rings]],
    ["Mom_roseband", {}, 19, ["h_askcrownbunny", "Pemmi lookbunnycrown", "mom lookpemmi"]],
  ])("%s with %o after %i frames, and then waits", (name, before, frames, expected) => {
    Object.assign(page, before);
    handsOnAndWaits(name, frames, expected);
    expect([page.talkCount, page.dryerCount]).toEqual([0, 0]);
  });
});

test("she shows Pemmi just where she stands herself while her hair is done", () => {
  const library = buildLibrary();
  const scene = createClip({ library, images: {} }, "Level4");
  const [mom, pemmi] = [scene.part("mom"), scene.part("pemmi2")];
  const placeOf = (clip: typeof mom, shown: string) => {
    const found = clip.children.find((child) => child.kind === "clip" && child.track.name === shown);
    const { x, y } = found!.toStage({ x: 0, y: 0 });
    const foot = found!.toStage({ x: 0, y: 258 });
    return [x, y, foot.y];
  };
  pemmi.gotoAndStop("Expnormalcap");
  const stands = placeOf(pemmi, "Babynormalcap");
  for (const [label, clip, shown] of [
    ["removecap", "Mom_capremove", "Babycapremove"],
    ["dryhair", "Mom_hairdry", "Babydry"],
    ["combhair", "Mom_comb", "Babycomb"],
    ["putband", "Mom_roseband", "Babyroseband"],
  ]) {
    mom.gotoAndStop(label);
    const working = mom.children.find((child) => child.kind === "clip" && child.track.name === clip) as typeof mom;
    placeOf(working, shown).forEach((number, index) => {
      expect(Math.abs(number - stands[index]), `${shown} ${index}`).toBeLessThan(0.5);
    });
  }
});
