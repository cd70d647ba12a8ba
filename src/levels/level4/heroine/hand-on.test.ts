import { beforeEach, expect, test } from "vitest";
import { alone, deeds, play } from "../../../page/fixture.ts";
import { flags } from "../../../page/flags.ts";
import { page } from "../../../page/record.ts";

beforeEach(() => {
  alone();
  Object.assign(page, flags);
});

test.each([
  ["Babydance", 73, ["Pemmi givepose"]],
  ["Babydancespoz", 13, ["LaughSound over and over", "MomLaugh over and over", "mom happy", "Pemmi happy"]],
])("Pemmi hands the story on: %s after %i frames", (name, frames, expected) => {
  const { tick } = play(name);
  tick(frames - 1);
  expect(deeds).not.toContain(expected.at(-1));
  tick(1);
  expect(deeds).toEqual(expected);
});
