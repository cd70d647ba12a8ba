import { beforeEach, expect, test } from "vitest";
import { alone, deeds, handsOn, play } from "../../../page/fixture.ts";
import { page } from "../../../page/record.ts";

beforeEach(alone);

const skips = ["SkippingSound over and over", "no SkippingSound"];

const talks = ["TalkSound over and over", "no TalkSound"];

test.each([
  ["Babymomhelp", 111, [...talks, "h_askpemmi at 240,105,1", "Pemmi normal"]],
  ["Babyok", 48, ["OkSound", "no OkSound", "no ringSND", "mom phonetalk", "Pemmi think"]],
  ["Babyphontalk", 506, [...talks, ...talks, "phone 0", "phone shown", "h_earring", "Pemmi Expnormaldress"]],
  ["Babyskipping", 91, [...Array(6).fill(skips).flat(), "h_bunny", "Pemmi Expnormalrope"]],
  ["Babythinktowel", 158, [...talks, "h_doll", "Pemmi Expnormalhair"]],
  ["Babythinktowel2", 246, ["h_dress", "Pemmi Expnormalhair"]],
  ["Babyloving", 55, ["h_dolldress", "Pemmi Expnormaldoll"]],
  ["Babydress", 18, ["h_cap", "Pemmi Expnormaldoll"]],
  ["Babycap", 18, ["h_placedoll", "Pemmi Expnormaldoll"]],
  ["Babybunnyloving", 49, ["Pemmi takecrown"]],
  ["Babycrownpick", 17, ["Pemmi thanks"]],
  ["babycrownsatthanks", 62, ["ThanksSound", "no ThanksSound", "h_putbunny", "Pemmi Expnormalcrownbunny"]],
  ["Babycrownwear", 17, ["LaughSound over and over", "Pemmi crownlaugh"]],
  ["BabylaughND", 41, ["h_drawer", "Pemmi Expnormaldress"]],
  ["Babyshoeswearing", 30, ["mom beautifultalk", "LaughSound over and over", "Pemmi shoelaugh"]],
  ["Babydance", 73, ["Pemmi givepose"]],
  ["Babydancespoz", 13, ["LaughSound over and over", "MomLaugh over and over", "mom happy", "Pemmi happy"]],
])("Pemmi hands the story on: %s after %i frames", handsOn);

test("she skips on with her rabbit while her mother, called once, comes in", () => {
  const { tick } = play("Babyskippingcopy");
  tick(95);
  expect(deeds).not.toContain("mom comein");
  tick(48);
  expect(deeds.filter((deed) => deed === "mom comein")).toHaveLength(1);
  expect(deeds.filter((deed) => deed === "no SkipWithBunny")).toHaveLength(8);
});

test("from her first thought on she asks for things right beside her", () => {
  play("Babythinktowel").tick(158);
  const { x, y } = page.currentStep.hint;
  expect([x, y]).toEqual([590, 226]);
});
