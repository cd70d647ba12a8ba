import { beforeEach, expect, test } from "vitest";
import { alone, deeds, play } from "../../../page/fixture.ts";
import { page } from "../../../page/record.ts";

beforeEach(alone);

const throws = ["MilkThrow", "no MilkThrow", "no catdrinkSND", "no catSND", "cat afraid"];

test.each([
  ["Babynonotub", 49, ["no saynoSND", "Pemmi cattalk"]],
  ["Babyloma", 100, ["TalkSound over and over", "no TalkSound", "h_throwmilk", "Pemmi normal"]],
  ["Babymilkthrow", 89, [...throws, ...throws, "cat goout", "ClapSound over and over", "Pemmi catclap"]],
])("Pemmi and the cat: %s hands on after %i frames", (name, frames, expected) => {
  page.throwCount = 1;
  const { tick } = play(name);
  tick(frames - 1);
  expect(deeds).not.toContain(expected.at(-1));
  tick(1);
  expect(deeds).toEqual(expected);
});
