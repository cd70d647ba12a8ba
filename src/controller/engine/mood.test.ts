import { beforeEach, expect, test } from "vitest";
import { stageWith } from "../../kit/fixture.ts";
import { page } from "../../page/record.ts";
import { resetScore, state } from "../state.ts";
import { passTime } from "./mood.ts";
import type { Moods } from "./rules.ts";

beforeEach(resetScore);

const looks = ["normal", "watch", "tense", "sobbing", "normaldry", "watchdry", "tensedry", "sobbingdry"];
const triple = ["Expnormalkobbi", "Exptensekobbi", "Expsobbingkobbi", "clap"];
const oiled = ["Expnormaloil", "T oil", "S oil"];
const shorter = ["Expnormalcap", "Exptensecap", "sayok", "Expnormalcucumber", "removeslice"];
const labels = Object.fromEntries([...looks, ...triple, ...oiled, ...shorter].map((label, frame) => [label, frame]));

const level1: Moods = { ladders: { "": ["watch", "tense"] } };
const others: Moods = { ladders: { "": ["watch"] } };
const level3: Moods = { ladders: { "": ["watch"], dry: [] }, calmUnder: "h_movetowel" };

/** The moods that a child sees who does nothing, from one mood on. */
function wait(moods: Moods, from: string, asked: boolean, steps: number, request = "") {
  const { star } = stageWith({ pemmi: { frames: 20, labels, scripts: { 0: (clip) => clip.stop() } } });
  star.gotoAndStop(from);
  const bubble = { part: () => ({ currentLabel: request }) };
  Object.assign(page, { currentBaby: star, currentStep: { hint: bubble } });
  page.responseTime = 0;
  state.pemmiHintCalled = asked;
  const seen: string[] = [];
  for (let step = 0; step < steps; step++) {
    for (let tick = 0; tick < 130; tick++) passTime(moods);
    if (step === 0) expect(star.currentLabel, "she is patient for 130 ticks").toBe(from);
    if (step === 0) passTime(moods);
    seen.push((star.currentLabel ?? "").replace("Exp", "").replace(" ", "-"));
  }
  return seen.join(" ");
}

test.each([
  ["her request is up", level1, "normal", true, "watch tense sobbing tense"],
  ["nothing is asked of the child", level1, "normal", false, "watch normal watch normal"],
  ["a story has made her tense", level1, "tense", false, "tense tense"],
  ["the same in other levels", others, "tense", false, "sobbing tense"],
  ["she holds her brother", level1, "Expnormalkobbi", true, "tensekobbi sobbingkobbi tensekobbi"],
  ["she holds him and asks for nothing", level1, "Expnormalkobbi", false, "normalkobbi normalkobbi"],
  ["there is oil on her hair", others, "Expnormaloil", true, "T-oil S-oil T-oil"],
  ["her hair is loose, and she never sobs", others, "Expnormalcap", true, "tensecap tensecap tensecap"],
  ["cucumber lies on her eyes", others, "Expnormalcucumber", true, "normalcucumber normalcucumber"],
  ["she does something", level1, "clap", true, "clap clap"],
  ["she is dry", level3, "normaldry", false, "watchdry tensedry sobbingdry tensedry"],
])("how her mood changes while %s", (_, moods, from, asked, expected) => {
  expect(wait(moods, from, asked, expected.split(" ").length)).toBe(expected);
});

test("she stays calm while she is rubbed dry", () => {
  expect(wait(level3, "normal", true, 2, "h_movetowel")).toBe("normal normal");
  expect(wait(level3, "normal", true, 2, "h_towel")).toBe("watch tense");
  expect(wait(level3, "normaldry", true, 2, "h_movetowel"), "she has been dried").toBe("watchdry tensedry");
});
