import type { AdType } from "../page/surroundings.ts";

export type Answer = (word: string) => void;

/** What shows ads. An app that has some sets `window.adPlugin` before the page's script runs. */
export interface AdPlugin {
  /**
   * "initkidozSDK" at the start: "sdk initialized", or "Init SDK Errror" as a failure. "initinterstitial" and
   * "initreward" prepare one type: "initInterstitial", "initReward".
   */
  initialise(message: string, success: Answer, failure: Answer): void;
  /** "ready"; failures: "null adtype", "invalid adtype", "busy thread", "not initialised", "failed", "no offers". */
  load(type: AdType, success: Answer, failure: Answer): void;
  /** "closed"; failures: "null adtype", "invalid adtype", "not initialised", "not loaded". */
  show(type: AdType, success: Answer, failure: Answer): void;
}

declare global {
  interface Window {
    adPlugin?: AdPlugin;
  }
}

const greetings: Record<string, string> = {
  initkidozSDK: "sdk initialized",
  initinterstitial: "initInterstitial",
  initreward: "initReward",
};

/** Where there are no ads, each is closed at once, and nothing shows. */
export const noAds: AdPlugin = {
  initialise: (message, success) => success(greetings[message]),
  load: (_, success) => success("ready"),
  show: (_, success) => success("closed"),
};

export const findAdPlugin = (): AdPlugin => window.adPlugin ?? noAds;
