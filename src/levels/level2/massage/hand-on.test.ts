import { beforeEach, expect, test } from "vitest";
import { alone, storyOf } from "../../../page/fixture.ts";
import { page } from "../../../page/record.ts";

beforeEach(alone);

const legs = { leftlegDone: true, rightlegDone: true };
const hands = { lefthandDone: true, righthandDone: true };
const none = { leftlegDone: false, rightlegDone: false, lefthandDone: false, righthandDone: false };

test.each([
  ["Chestmassagecopy", none, { 96: ["h_chestoil at 0,0,1", "Pemmi normallegfold", "massagehand blank"] }],
  ["Chestmassage", none, { 62: ["oil 2", "h_handoil at 0,0,1", "Pemmi normallegfold", "massagehand blank"] }],
  ["Backmassage", none, { 30: ["backbody 1"], 120: ["h_turnpemmi at 0,0,1", "massagehand blank"] }],
  ["Faeemassage", none, { 66: ["mom3 pullchick", "Pemmi normalsit", "massagehand blank"] }],
  ["Babylegmssagefingers", { leftlegDone: true }, { 46: ["hands for the child", "lleg withoil"] }],
  ["Babylegmssagefingers", legs, { 46: ["h_stomachoil at 0,0,1", "lleg withoil", "rleg withoil"] }],
  ["Handmassge", { ...legs, righthandDone: true }, { 68: ["hands for the child", "rhand withoil"] }],
  ["Handmassge", { ...legs, ...hands }, { 68: ["h_getuppemmi at 0,0,1", "lhand withoil", "rhand withoil"] }],
])("%s with %o hands the story on after its last pass", (name, done, expected) => {
  Object.assign(page, none, done, { massageCount: 3, pullCount: 3 });
  expect(storyOf(name, 200)).toEqual(expected);
  expect([page.massageCount, page.pullCount], "it has counted anew, and leaves nothing behind").toContain(0);
});
