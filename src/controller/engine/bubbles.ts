import type { Clip } from "../../kit/clip.ts";
import { page } from "../../page/record.ts";
import { state } from "../state.ts";

/** Ticks from the moment when Pemmi wants something to the pop of her bubble. */
const popsAfter = 30;

/** The request whose picture a bubble holds. */
export const requestOf = (bubble: Clip): string | undefined => bubble.part("hint").currentLabel;

export const isUp = (bubble: Clip): boolean => bubble.visible && bubble.currentLabel === "end";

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
