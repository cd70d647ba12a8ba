import { beforeEach, expect, it, test } from "vitest";
import type { Clip } from "../../../kit/clip.ts";
import { alone, deeds, handsOn, play } from "../../../page/fixture.ts";
import { page } from "../../../page/record.ts";
import type { Scene } from "../../../page/scene.ts";

beforeEach(alone);

const talks = ["TalkSound over and over", "no TalkSound"];
const throws = ["MilkThrow", "no MilkThrow", "no catdrinkSND", "no catSND", "cat afraid"];
const eats = ["EatSound over and over", "no EatSound"];

test.each([
  ["Babybathlaugh", 41, ["h_cake at 0,0,1", "Pemmi normal"]],
  ["Babybathcatlaugh", 31, ["h_music", "Pemmi normal"]],
  ["Babyd3", 144, [...talks, "mom2 knowtalk", "Pemmi lookmom"]],
  [
    "BabyBatheat1",
    208,
    [...eats, ...eats, ...eats, "mousee 2", "mousee shown", "h_handshower at 625,105,-1", "Pemmi normal"],
  ],
  ["BabyBathshaworcopyfdsdgf", 73, ["no showerSND", "shower 0", "h_juice", "Pemmi normal"]],
  [
    "Babybathjuice",
    80,
    ["DrinkSound over and over", "no DrinkSound", "juice 2", "juice shown", "mom2 bathtalk", "Pemmi lookmom"],
  ],
  ["BabyBathwtrwaitcopy", 49, ["WowSound", "no WowSound", "h_askpemmi1 at 0,0,1", "Pemmi normal"]],
  ["BabyBathfizziballpick", 226, [...talks, "DissolveSound", "outfizzi 1", "Pemmi fizzitalk"]],
  ["Babyd3copy", 130, [...talks, "mom2 happy", "MomLaugh over and over", "HurraySound", "Pemmi hurray"]],
  ["BabyyeahND", 37, ["no hurraySND", "no momlaughSND", "mom2 normal", "h_catchfizzi", "Pemmi Expnormalfish"]],
  ["BabyBathfishthrow", 100, ["no LaughSND", "no momlaughSND", "mom2 normal", "Pemmi dropfizzi"]],
  ["BabyBathfishdrop", 16, ["outfizzi 2", "mom2 dancetalk", "Pemmi lookmom"]],
  ["Babyyes", 45, ["YesSound", "no YesSound", "h_music at 0,0,1", "Pemmi normal"]],
  ["bodyBabynormallookfacepack", 61, ["at once thinkfacepack", "Pemmi think"]],
  ["bodyBabynormal03copy2dfgdfg", 57, ["hint hidden", "h_brush", "Pemmi normal"]],
  ["bodyBabyfacepackapply", 43, ["brush 0", "brush shown", "Dbrush 0", "at once thinkcucumber", "Pemmi thinkfacepack"]],
  ["BabyOthinksittfacepack", 57, ["hint hidden", "h_cucumber", "Pemmi Expnormalpack"]],
  ["bodyBabycucumberdiss", 18, ["mom1 removepack", "Pemmi Expnormalpack"]],
  ["bodyBabyfaceremove", 45, ["wipe 0", "wipe shown", "h_askpemmi at 0,0,1", "Pemmi normal"]],
  ["bodyBabyBwashdrop", 37, ["bodywash 0", "bodywash shown", "h_rub", "Pemmi Expnormalloofh"]],
  ["bodyBabyrubloofah", 145, ["h_scrubber", "Pemmi Expnormalloofh"]],
  ["Babynonotub", 49, ["no saynoSND", "Pemmi cattalk"]],
  ["Babyloma", 100, ["TalkSound over and over", "no TalkSound", "h_throwmilk", "Pemmi normal"]],
  ["Babymilkthrow", 89, [...throws, ...throws, "cat goout", "ClapSound over and over", "Pemmi catclap"]],
])("Pemmi hands the story on: %s after %i frames", (name, frames, expected) => {
  // The mother has laughed and talked in the meantime.
  Object.assign(page, { laughCount: 7, talkCount: 2, throwCount: 1 });
  handsOn(name, frames, expected);
});

it("she bites three times into a slice of cake, and then gets the next one", () => {
  const { star, tick } = play("Babycakeeat");
  const slices: number[] = [];
  for (let bite = 0; bite < 5; bite++) {
    tick(20);
    slices.push(star.part("cake").frame);
    tick(36);
  }
  expect(slices).toEqual([1, 2, 3, 1, 2]);
  expect(deeds.slice(0, 4)).toEqual([...eats, ...eats]);
});

test.each([
  ["in the chocolate", {}, [0, 0, 0]],
  ["after the shower", { isWet: true }, [1, 1, 0]],
  ["in the milk", { isWet: true, isMilk: true }, [1, 1, 2]],
])("she waits %s as she is by then", (_, before, looks) => {
  Object.assign(page, before);
  const { star, tick } = play("Mc_Babystanbath");
  tick(2);
  star.gotoAndStop("lookmom");
  tick(2);
  star.gotoAndStop("normal");
  tick(2);
  const pose = star.part("baby1");
  expect(["face", "body", "patch"].map((part) => pose.part(part).frame)).toEqual(looks);
});

it("foam comes up while she rubs herself, and stays on her tummy", () => {
  const { star, tick } = play("bodyBabyrubloofah");
  const foam = () => (star.part("bodyfoam").children[0] as Clip).alpha;
  tick(72);
  expect(foam()).toBe(0);
  tick(72);
  expect(foam()).toBeCloseTo(0.602);

  const shown = () => {
    const { star: waiting, tick: wait } = play("bodyBabytenseloofah");
    wait(30);
    return waiting.part("srfoam").visible;
  };
  expect(shown()).toBe(false);
  page.isLoophDone = true;
  expect(shown()).toBe(true);
});

it("the foam on her slides off once, and then the tap can be closed", () => {
  const { star, tick } = play("Mc_BabysittingChair");
  tick(2);
  star.gotoAndStop("Expnormalfoam");
  tick(100);
  const { af1, lf2 } = star.part("lbaby").part("bfoam") as Clip & Record<"af1" | "lf2", Clip>;
  expect([af1.alpha, lf2.alpha, deeds.includes("h_closetap")]).toEqual([0, 0, false]);
  star.gotoAndStop("foamshower");
  star.part("foambaby").part("bodyfoam").gotoAndPlay(1);
  tick(100);
  expect(deeds.filter((deed) => deed === "h_closetap")).toHaveLength(1);
});

it("the fizzy balls that she reaches for are where those on the milk were", () => {
  const { star, tick } = play("Level3");
  const { outfizzi, pemmi4 } = star as unknown as Scene;
  const shownBy = (clip: Clip, name: string) =>
    clip.children.filter((child): child is Clip => child.kind === "clip" && child.track.name.startsWith(name));
  const ballsOf = (clip: Clip) =>
    shownBy(clip, "lolyb").map((ball) => {
      const { x, y } = ball.toStage({ x: 0, y: 0 });
      return `${ball.track.name} ${Math.round(x)},${Math.round(y)}`;
    });
  tick();
  outfizzi.gotoAndStop(0);
  const floating = ballsOf(outfizzi);
  expect(floating).toHaveLength(6);
  pemmi4.gotoAndStop("pickfizzi");
  tick();
  expect(ballsOf(shownBy(pemmi4, "BabyBathfizziballpick")[0]).sort()).toEqual(floating.sort());
});
