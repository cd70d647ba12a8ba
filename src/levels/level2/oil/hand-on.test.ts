import { beforeEach, expect, test } from "vitest";
import { alone, storyOf } from "../../../page/fixture.ts";
import { page } from "../../../page/record.ts";

beforeEach(alone);

test.each([
  [{ leftlegDone: false }, ["lleg glow", "rleg glow"]],
  [{ leftlegDone: true, lefthandDone: false }, ["lhand glow", "rhand glow"]],
  [{ leftlegDone: true, lefthandDone: true }, []],
])("the hands rub the oil warm and then are the child's: %o", (before, glowing) => {
  Object.assign(page, before);
  expect(storyOf("HandOildrop", 150, 1)).toEqual({
    12: ["OilDrop"],
    24: ["no OilDrop"],
    29: ["oil 0", "oil shown"],
    76: [...glowing, "hands for the child"],
  });
});

const falls = { 11: ["OilDrop"], 28: ["no OilDrop"] };
const oilIsBack = ["oil 0", "oil shown"];

test.each([
  ["conditionerdrop2", 1, { 34: ["oil for the child"] }],
  ["conditionerdrop2copy2", 2, { 34: [...oilIsBack, "hands for the child"] }],
  ["conditionerdrop2copy", 0, { 39: [...oilIsBack, "hands for the child"] }],
])("%s lets one drop fall; with %i on her chest the child goes on with the right thing", (name, drops, then) => {
  page.oilCount = drops;
  expect(storyOf(name, 150, 1)).toEqual({ ...falls, ...then });
  expect(page.oilCount).toBe(drops % 2);
});
