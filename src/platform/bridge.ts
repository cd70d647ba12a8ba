export type BridgeEvent = "ready" | "pause" | "resume" | "online" | "offline";

/** What a phone's app tells the page that it shows. An app sets `window.phoneBridge` before the page's script runs. */
export interface PhoneBridge {
  /** What is known about the device; missing until the app has found out. */
  readonly device?: object;
  /** "none" while there is no network. */
  readonly connection?: string;
  /** "ready" comes once, and comes also to those who ask when it is long past. */
  on(event: BridgeEvent, handler: () => void): void;
}

declare global {
  interface Window {
    phoneBridge?: PhoneBridge;
  }
}

/** A browser is always ready; a hidden page is what a phone calls a paused app. */
class BrowserBridge implements PhoneBridge {
  readonly device = {};

  get connection(): string {
    return navigator.onLine ? "unknown" : "none";
  }

  on(event: BridgeEvent, handler: () => void): void {
    if (event === "ready") queueMicrotask(handler);
    else if (event === "online" || event === "offline") window.addEventListener(event, handler);
    else {
      const state = event === "pause" ? "hidden" : "visible";
      document.addEventListener("visibilitychange", () => document.visibilityState === state && handler());
      // A page may be opened behind others.
      if (state === "hidden" && document.visibilityState === state) queueMicrotask(handler);
    }
  }
}

export const findBridge = (): PhoneBridge => window.phoneBridge ?? new BrowserBridge();
