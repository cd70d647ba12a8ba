import { beforeEach, describe, expect, test, vi } from "vitest";
import { HandClock } from "../kit/clock.ts";
import { page } from "../page/record.ts";
import { type AdType, surroundings } from "../page/surroundings.ts";
import type { AdPlugin, Answer } from "../platform/ads.ts";
import { Ads } from "./ads.ts";

/** Notes what it is asked, and answers when the test says so. */
class FakePlugin implements AdPlugin {
  asked: string[] = [];
  succeed: Answer = () => {};
  fail: Answer = () => {};

  private take(request: string, success: Answer, failure: Answer): void {
    this.asked.push(request);
    this.succeed = success;
    this.fail = failure;
  }
  initialise = (message: string, success: Answer, failure: Answer) => this.take(message, success, failure);
  load = (type: AdType, success: Answer, failure: Answer) => this.take(`load ${type}`, success, failure);
  show = (type: AdType, success: Answer, failure: Answer) => this.take(`show ${type}`, success, failure);
}

function greeted(answer = "sdk initialized") {
  const plugin = new FakePlugin();
  const clock = new HandClock();
  const loadAssets = vi.fn();
  const network = { connected: true };
  const adOver = vi.fn();
  const ads = new Ads({ plugin, clock, loadAssets, adOver, connected: () => network.connected });
  ads.initiatePlugin("kidozSDK");
  if (answer) plugin.succeed(answer);
  /** What the plugin is asked while something happens. */
  const askedBy = (action: () => void) => {
    plugin.asked = [];
    action();
    return plugin.asked;
  };
  return { ads, plugin, clock, loadAssets, adOver, network, askedBy };
}

beforeEach(() => {
  Object.assign(page, surroundings);
  page.levelupLockUnlock = vi.fn();
  page.callUnpause = vi.fn();
  page.showBlackPatch = vi.fn();
  vi.spyOn(console, "warn").mockImplementation(() => {});
});

test.each([
  ["sdk initialized", "succeed", 1, []],
  ["Init SDK Errror", "fail", 1, []],
  ["no such account", "fail", 0, []],
  ["initReward", "succeed", 0, ["initkidozSDK"]],
  ["initInterstitial", "succeed", 0, ["initkidozSDK"]],
] as const)("the first answer %s: the game loads or waits", (word, how, loads, asked) => {
  const { plugin, loadAssets, askedBy } = greeted("");
  const { succeed } = plugin;
  expect(askedBy(() => plugin[how](word))).toEqual(asked);
  expect(loadAssets).toHaveBeenCalledTimes(loads);
  succeed("sdk initialized");
  succeed("sdk initialized");
  expect(loadAssets).toHaveBeenCalledOnce();
});

test("a game that began without ads gets them when the plugin is ready after all", () => {
  const { ads, plugin, askedBy } = greeted("");
  plugin.fail("Init SDK Errror");
  expect(askedBy(() => ads.loadAd("reward"))).toEqual(["initkidozSDK"]);
  expect(askedBy(() => plugin.succeed("sdk initialized"))).toEqual(["initkidozSDK"]);
  expect(askedBy(() => plugin.succeed("sdk initialized"))).toEqual(["load reward"]);
});

describe.each(["reward", "interstitial"] as const)("%s", (type) => {
  test("is loaded once, however often it is asked for", () => {
    const { ads, plugin, askedBy } = greeted();
    const twice = () => {
      ads.loadAd(type);
      ads.loadAd(type);
    };
    expect(askedBy(twice)).toEqual([`load ${type}`]);
    plugin.succeed("ready");
    expect(askedBy(twice)).toEqual([]);
  });

  test.each([
    ["not initialised", [`init${type}`], []],
    ["failed", [], [`load ${type}`]],
    ["no offers", [], [`load ${type}`]],
    ["busy thread", [], []],
    ["null adtype", [], []],
    ["a word of its own", [], []],
  ])("can't be loaded: %s", (word, atOnce, later) => {
    const { ads, plugin, clock, askedBy } = greeted();
    ads.loadAd(type);
    expect(askedBy(() => plugin.fail(word))).toEqual(atOnce);
    expect(askedBy(() => clock.pass(14_999))).toEqual([]);
    expect(askedBy(() => clock.pass(1))).toEqual(later);
    if (!later.length) expect(askedBy(() => ads.loadAd(type))).toEqual([`load ${type}`]);
  });

  test("is tried again only while the child plays and the network is there, and until it is ready", () => {
    const { ads, plugin, clock, network, askedBy } = greeted();
    const later = () => clock.pass(15_000);
    ads.loadAd(type);
    plugin.fail("failed");
    page.Paused = true;
    expect(askedBy(later)).toEqual([]);
    page.Paused = false;
    page.isAdPlaying = true;
    expect(askedBy(later)).toEqual([]);
    page.isAdPlaying = false;
    expect(askedBy(later)).toEqual([`load ${type}`]);
    network.connected = false;
    plugin.fail("no offers");
    expect(askedBy(later)).toEqual([]);
    network.connected = true;
    ads.loadAd(type);
    plugin.succeed("ready");
    expect(askedBy(() => clock.pass(60_000))).toEqual([]);
  });

  test.each([
    ["not loaded", [`load ${type}`]],
    ["not initialised", [`init${type}`]],
    ["invalid adtype", []],
  ])("can't be shown: %s", (word, asked) => {
    const { ads, plugin, adOver, askedBy } = greeted();
    ads.showAd(type);
    expect(page.isAdPlaying).toBe(true);
    expect(adOver).not.toHaveBeenCalled();
    expect(askedBy(() => plugin.fail(word))).toEqual(asked);
    expect(page.isAdPlaying).toBe(false);
    expect(adOver).toHaveBeenCalledOnce();
  });
});

test.each(["sdk initialized", ""])("the next level opens at once, with or without an ad (%s)", (greeting) => {
  const { ads, askedBy } = greeted(greeting);
  expect(askedBy(() => ads.showAd("reward"))).toEqual([greeting ? "show reward" : "initkidozSDK"]);
  expect(page.levelupLockUnlock).toHaveBeenCalledOnce();
  expect(page.isAdPlaying).toBe(greeting !== "");
});

test("a closed interstitial ends the pause; any other word only ends the ad", () => {
  const { ads, plugin } = greeted();
  ads.showAd("interstitial");
  plugin.succeed("gone");
  expect(page.isAdPlaying).toBe(false);
  expect(page.callUnpause).not.toHaveBeenCalled();
  ads.showAd("interstitial");
  plugin.succeed("closed");
  expect(page.callUnpause).toHaveBeenCalledOnce();
  expect(page.showBlackPatch).toHaveBeenCalledWith(1);
});

test("the next rewarded ad is loaded 20 seconds after one was closed", () => {
  const { ads, plugin, clock, askedBy } = greeted();
  ads.showAd("reward");
  expect(askedBy(() => plugin.succeed("closed"))).toEqual([]);
  expect(page.callUnpause).not.toHaveBeenCalled();
  expect(askedBy(() => clock.pass(19_999))).toEqual([]);
  expect(askedBy(() => clock.pass(1))).toEqual(["load reward"]);
});
