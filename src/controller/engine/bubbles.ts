import type { Clip } from "../../kit/clip.ts";
import { page } from "../../page/record.ts";
import { state } from "../state.ts";

/** Ticks from the moment when Pemmi wants something to the pop of her bubble. */
const popsAfter = 30;

/** One or more requests of one bubble, and how much of it must be there. */
export interface Asked {
  bubble: "hint" | "mhint";
  requests: readonly string[];
  /** "up": it can be seen, and has popped up. "popped": it may be hidden by now. "set": it may still be popping. */
  needs: "up" | "popped" | "set";
}

const asks =
  (bubble: Asked["bubble"], needs: Asked["needs"]) =>
  (...requests: readonly string[]): Asked => ({ bubble, requests, needs });

export const pemmiAsks = asks("hint", "up");
export const motherAsks = asks("mhint", "up");
/** The bubble may have gone when the child began to do it. */
export const pemmiAsked = asks("hint", "popped");
export const motherAsked = asks("mhint", "popped");
/** Only the picture counts, whatever its bubble does. */
export const pemmiShows = asks("hint", "set");
export const motherShows = asks("mhint", "set");

/** The request whose picture a bubble holds. */
export const requestOf = (bubble: Clip): string | undefined => bubble.part("hint").currentLabel;

export const isUp = (bubble: Clip): boolean => bubble.visible && bubble.currentLabel === "end";

export function isAsked({ bubble: name, requests, needs }: Asked): boolean {
  const bubble = page.currentStep[name];
  if (needs === "up" && !isUp(bubble)) return false;
  if (needs === "popped" && bubble.currentLabel !== "end") return false;
  return requests.includes(requestOf(bubble) ?? "");
}

function pop(bubble: Clip): void {
  bubble.visible = true;
  bubble.gotoAndPlay(1);
}

export function showHint(request: string): void {
  state.hintBubble = true;
  page.currentStep.hint.part("hint").gotoAndStop(request);
}

export const popHint = (request: string): void => popWith(page.currentStep.hint, request);
export const showMHint = (request: string): void => popWith(page.currentStep.mhint, request);

function popWith(bubble: Clip, request: string): void {
  pop(bubble);
  bubble.part("hint").gotoAndStop(request);
}

/** One tick of the wait before Pemmi's bubble pops. */
export function awaitPop(): void {
  if (!state.hintBubble) return;
  state.hintCount++;
  if (state.hintCount < popsAfter) return;
  state.hintCount = 0;
  state.hintBubble = false;
  pop(page.currentStep.hint);
}
