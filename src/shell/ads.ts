import { type Clock, every } from "../kit/clock.ts";
import { page } from "../page/record.ts";
import type { AdType } from "../page/surroundings.ts";
import type { AdPlugin } from "../platform/ads.ts";

const betweenRetries = 15_000;
const afterReward = 20_000;
/** Nobody can tap the game through an ad. Until one covers it there may be taps. */
const coversAfter = 5000;

interface AdsNeeds {
  plugin: AdPlugin;
  clock: Clock;
  connected(): boolean;
  /** Starts the game's loading; the first answer of the plugin opens this gate. */
  loadAssets(): void;
  /** An ad is over, however it went: the game may be heard again. */
  adOver(): void;
}

/** Asks the plugin for ads. Whatever it answers, the game goes on. */
export class Ads {
  /** The plugin is ready to load and show. */
  isSDK = false;
  private isFirstTime = true;
  /** Off while a load is on its way, and when an ad lies ready. */
  canRewardLoad = false;
  private canIniterstitialLoad = false;
  private rewardTimer?: () => void;
  private interstitialTimer?: () => void;
  private askedAt = 0;
  private readonly needs: AdsNeeds;

  constructor(needs: AdsNeeds) {
    this.needs = needs;
  }

  initiatePlugin(sdk: "kidozSDK" | AdType): void {
    this.needs.plugin.initialise(`init${sdk}`, this.onInitSDK, this.onInitSDKError);
  }

  loadAd(type: AdType): void {
    const { plugin } = this.needs;
    if (!this.isSDK) this.initiatePlugin("kidozSDK");
    else if (type === "interstitial" && this.canIniterstitialLoad) {
      this.canIniterstitialLoad = false;
      plugin.load(type, this.onInterstitialLoaded, this.onInterstitialLoadFailed);
    } else if (type === "reward" && this.canRewardLoad) {
      this.canRewardLoad = false;
      plugin.load(type, this.onRewardAdLoaded, this.onRewardAdLoadFailed);
    }
  }

  /** The reward is given at once: a child never waits for it, nor goes without it because an ad is missing. */
  showAd(type: AdType): void {
    const { plugin } = this.needs;
    if (this.isSDK) page.isAdPlaying = true;
    this.askedAt = this.needs.clock.now();
    if (type === "reward") page.levelupLockUnlock();
    if (!this.isSDK) this.initiatePlugin("kidozSDK");
    else if (type === "reward") plugin.show(type, this.onRewardAdClose, this.onRewardAdFailed);
    else plugin.show(type, this.onInterstitialClose, this.onInterstitialFailed);
  }

  /** The child has tapped the game. If an ad should cover it by now, there is none, whatever became of the plugin. */
  noteTap(): void {
    if (page.isAdPlaying && this.needs.clock.now() - this.askedAt >= coversAfter) this.end();
  }

  private end(): void {
    page.isAdPlaying = false;
    this.needs.adOver();
  }

  /** Tries again every 15 seconds until the plugin has an ad. */
  private offerCheckTimer(type: AdType): void {
    const { clock, connected } = this.needs;
    const isIdle = () => !page.Paused && !page.isAdPlaying;
    if (type === "reward") {
      this.rewardTimer?.();
      this.rewardTimer = undefined;
      if (!this.canRewardLoad || !connected()) return;
      this.rewardTimer = every(clock, betweenRetries, () => isIdle() && this.loadAd("reward"));
    } else {
      this.interstitialTimer?.();
      this.interstitialTimer = every(clock, betweenRetries, () => {
        if (isIdle() && connected()) this.loadAd("interstitial");
      });
    }
  }

  private readonly onInitSDK = (answer: string) => {
    if (answer === "sdk initialized") {
      this.canRewardLoad = true;
      this.canIniterstitialLoad = true;
      if (this.isFirstTime && !this.isSDK) this.needs.loadAssets();
      if (!this.isFirstTime) this.loadAd("reward");
      this.isFirstTime = false;
      this.isSDK = true;
    } else if (answer === "initInterstitial") {
      this.canIniterstitialLoad = true;
      this.loadAd("interstitial");
    } else if (answer === "initReward") {
      this.canRewardLoad = true;
      this.loadAd("reward");
    }
  };

  private readonly onInitSDKError = (answer: string) => {
    if (answer !== "Init SDK Errror") {
      console.warn(`The ad plugin didn't start: ${answer}`);
      return;
    }
    this.isSDK = false;
    if (this.isFirstTime) this.needs.loadAssets();
    this.isFirstTime = false;
  };

  private readonly onInterstitialLoaded = (answer: string) => {
    if (answer !== "ready") return;
    this.canIniterstitialLoad = false;
    this.interstitialTimer?.();
    this.interstitialTimer = undefined;
  };

  private readonly onRewardAdLoaded = (answer: string) => {
    if (answer !== "ready") return;
    this.canRewardLoad = false;
    this.rewardTimer?.();
    this.rewardTimer = undefined;
  };

  private readonly onInterstitialLoadFailed = (answer: string) => {
    this.canIniterstitialLoad = true;
    if (answer === "not initialised") this.initiatePlugin("interstitial");
    if (isOutOfAds(answer)) this.offerCheckTimer("interstitial");
  };

  private readonly onRewardAdLoadFailed = (answer: string) => {
    this.canRewardLoad = true;
    if (answer === "not initialised") this.initiatePlugin("reward");
    else if (isOutOfAds(answer)) this.offerCheckTimer("reward");
    else if (!expected.has(answer)) console.warn(`No rewarded ad was loaded: ${answer}`);
  };

  private readonly onInterstitialClose = (answer: string) => {
    this.end();
    if (answer !== "closed") return;
    page.callUnpause();
    page.showBlackPatch(1);
    this.canIniterstitialLoad = true;
  };

  private readonly onRewardAdClose = (answer: string) => {
    this.end();
    if (answer !== "closed") return;
    this.canRewardLoad = true;
    this.needs.clock.after(afterReward, () => this.loadAd("reward"));
  };

  private readonly onInterstitialFailed = (answer: string) => {
    this.end();
    this.canIniterstitialLoad = true;
    if (answer === "not initialised") this.initiatePlugin("interstitial");
    if (answer === "not loaded") this.loadAd("interstitial");
  };

  private readonly onRewardAdFailed = (answer: string) => {
    this.end();
    if (answer === "not initialised") this.initiatePlugin("reward");
    if (answer !== "not loaded") return;
    this.canRewardLoad = true;
    this.loadAd("reward");
  };
}

const isOutOfAds = (answer: string) => answer === "failed" || answer === "no offers";
const expected = new Set(["null adtype", "invalid adtype", "busy thread"]);
