import { beforeEach, expect, it } from "vitest";
import { alone, deeds, play } from "../../../page/fixture.ts";

beforeEach(alone);

it("the crib plays its music only while it rocks, and Kobbi does not cry then", () => {
  const { star, tick } = play("Mc_Crib");
  const sent = (label: string) => {
    deeds.length = 0;
    star.gotoAndStop(label);
    tick(30);
    return deeds;
  };
  tick(30);
  expect([star.frame, deeds]).toEqual([0, ["no toySND"]]);
  expect(sent("cry")).toEqual(["no toySND"]);
  expect(sent("swing")).toEqual(["no KobbiCrySND"]);
  expect(sent("blank")).toEqual(["no toySND"]);
});
