import { beforeEach, expect, test } from "vitest";
import { alone, play } from "../../../page/fixture.ts";
import { flags } from "../../../page/flags.ts";
import { page } from "../../../page/record.ts";

beforeEach(alone);

test.each([
  [["necklasePut"], "withnecklase", undefined],
  [["necklasePut", "earringPut"], "withnecklase", "withearring"],
  [["bandPut"], undefined, "withband"],
  [["earringPut", "crownPut"], undefined, "withcrown"],
  [["necklasePut", "earringPut", "bandPut", "crownPut"], "withnecklase", "withcrown"],
] as const)("after %j she shows it at once, in every mood", (given, necklace, jewels) => {
  for (const mood of ["BabynormalNDcopyerr", "BabywatchtenseND", "BabysobbingND"]) {
    Object.assign(page, flags);
    const { star, tick } = play(mood);
    const worn = () => [star.part("body").currentLabel, star.part("face").currentLabel];
    tick(7);
    expect(worn()).toEqual([undefined, undefined]);
    for (const flag of given) page[flag] = true;
    tick();
    expect(worn()).toEqual([necklace, jewels]);
  }
});

test.each([
  [{ capPut: true }, undefined],
  [{ dressPut: true }, "withdress"],
  [{ dressPut: true, capPut: true }, "withcap"],
])("her doll wears what it has been given: %j", (given, expected) => {
  Object.assign(page, given);
  const { star, tick } = play("Babynormaldoll");
  tick();
  expect(star.part("indoll").currentLabel).toBe(expected);
});
