import { beforeEach, describe, expect, it, test } from "vitest";
import { alone, deeds, handsOn, play } from "../../../page/fixture.ts";
import { page } from "../../../page/record.ts";

beforeEach(alone);

const talks = ["TalkSound over and over", "no TalkSound"];

describe("Pemmi hands the story on", () => {
  test.each([
    ["Babythinkfront", {}, 177, [...talks, "no FishJumpSND", "h_askmom", "Pemmi normal"]],
    ["Babysittingmotalk", {}, 187, [...talks, "mom saylater", "Pemmi lookmom"]],
    ["Babysittingmotalk", { talkCount: 2 }, 187, [...talks, "mom saylater", "Pemmi lookmom"]],
    ["Babysittinglatermom", {}, 73, [...talks, "mom whatsapp", "videomom on from playvideo", "Pemmi playgloves"]],
    ["BabysittingD1", {}, 136, [...talks, "mom sayno", "Pemmi tense"]],
    ["BabysittingD2", {}, 112, [...talks, "mom think", "Pemmi tense"]],
    ["Babysittinghelp", {}, 117, [...talks, "mom needtalk", "Pemmi lookmom"]],
    ["Babysittingsaybusy", {}, 88, [...talks, "h_askbed", "Pemmi tense"]],
    ["Babysittinglaughlookkobbi", {}, 41, ["h_kobbi", "Pemmi normal"]],
    ["Babysittinglaughlookkobbi", { laughCount: 7 }, 41, ["h_kobbi", "Pemmi normal"]],
    ["Babystnd34sittingsobingCtry", {}, 40, ["no sobbingSND", "Pemmi trying"]],
    ["Babystnd34sittingsobingCtry", { sobCount: 2 }, 20, ["no sobbingSND", "Pemmi trying"]],
    ["Babystnd34sittingtryswing", {}, 63, ["SobSound", "Pemmi swingsob"]],
    ["BabysittingMtoy", {}, 145, ["no pianoSND", "piano 0", "piano shown", "one toy done", "Pemmi Expnormalkobbi"]],
  ])("%s with %o after %i frames", (name, before, frames, expected) => {
    Object.assign(page, before);
    handsOn(name, frames, expected);
    const { talkCount, laughCount, sobCount, tryCount, pianoCount } = page;
    expect([talkCount, laughCount, sobCount, tryCount, pianoCount]).toEqual([0, 0, 0, 0, 0]);
  });

  it("with the fish food, step by step", () => {
    const { tick } = play("Babyfishfooddrop");
    const during = (frames: number) => {
      tick(frames);
      return deeds.splice(0);
    };
    expect(during(20)).toEqual([]);
    expect(during(1)).toEqual(["FishFood over and over"]);
    expect(during(23)).toEqual(["no FishFood"]);
    expect(during(3)).toEqual(["food 0", "food shown"]);
    expect(during(100)).toEqual(["ClapSound", "FishJump over and over", "Pemmi clap"]);
  });
});

it("Kobbi throws up after the tries on the swing only while he is being fed", () => {
  const { mom } = page.currentStep;
  Object.assign(mom, { currentLabel: "milk" });
  page.currentStep = { mom } as unknown as typeof page.currentStep;
  const { tick } = play("Babystnd34sittingtryswing");
  tick(63);
  expect(deeds).toEqual(["mom vomit", "SobSound", "Pemmi swingsob"]);
});

it("the gloves wait for her mother after two passes, and go back after two more", () => {
  const bows = ["GlovesSound over and over", "no GlovesSound", "no GlovesSound"];
  const { star, tick } = play("Babysittinghandmask");
  tick(300);
  expect(deeds).toEqual([...bows, ...bows, "mom getready"]);
  expect([star.frame, star.playing]).toEqual([0, false]);

  alone();
  page.askOrder = true;
  play("Babysittinghandmask").tick(106);
  expect(deeds).toEqual([...bows, ...bows, "gloves 0", "gloves shown", "Pemmi Expnormalkobbi"]);
  expect([page.busy, page.askOrder, page.glovesCount]).toEqual([false, false, 0]);
});

it("a toy that is done lets the next one be asked for, but not after the last", () => {
  page.checkComplete = () => {
    page.busy = true;
  };
  play("BabysittingPhone").tick(126);
  expect(deeds.at(-1)).toBe("Pemmi Expnormalkobbi");
  expect(page.busy).toBe(true);
});

it("her piano makes Kobbi cry once", () => {
  page.kobbiCry = true;
  const { tick } = play("BabysittingMtoycopy2");
  tick(49);
  expect(deeds).toEqual([]);
  tick(300);
  expect(deeds).toEqual(["KobbiCry over and over", "crib cry", "mom putmobile"]);
});
