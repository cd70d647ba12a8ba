import type { Clock } from "../kit/clock.ts";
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

const adLength = 1500;
const greetings: Record<string, string> = {
  initkidozSDK: "sdk initialized",
  initinterstitial: "initInterstitial",
  initreward: "initReward",
};

/** Where there are no ads, one is a moment of a plain curtain. */
export class PlainAds implements AdPlugin {
  private readonly clock: Clock;
  private readonly showCurtain: (shown: boolean) => void;
  private readonly loaded = new Set<AdType>();

  constructor(clock: Clock, showCurtain: (shown: boolean) => void) {
    this.clock = clock;
    this.showCurtain = showCurtain;
  }

  initialise(message: string, success: Answer, failure: Answer): void {
    const greeting = greetings[message];
    this.clock.after(0, () => (greeting ? success(greeting) : failure("Init SDK Errror")));
  }

  load(type: AdType, success: Answer): void {
    this.loaded.add(type);
    this.clock.after(0, () => success("ready"));
  }

  show(type: AdType, success: Answer, failure: Answer): void {
    if (!this.loaded.delete(type)) {
      this.clock.after(0, () => failure("not loaded"));
      return;
    }
    this.showCurtain(true);
    this.clock.after(adLength, () => {
      this.showCurtain(false);
      success("closed");
    });
  }
}

export const findAdPlugin = (clock: Clock, showCurtain: (shown: boolean) => void): AdPlugin =>
  window.adPlugin ?? new PlainAds(clock, showCurtain);
