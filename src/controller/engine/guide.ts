import { page } from "../../page/record.ts";
import { state } from "../state.ts";
import { isAsked, isUp, requestOf } from "./bubbles.ts";
import type { Guide, Help } from "./rules.ts";

/** Points the hand at what helps now. What is carried counts more than her mother's request, and that more than hers. */
export function pointHand({ pemmi, mother, carried, allCarried }: Guide): void {
  const { hint, mhint } = page.currentStep;
  if (isUp(hint)) help(pemmi[requestOf(hint) ?? ""]);
  if (isUp(mhint)) help(mother[requestOf(mhint) ?? ""]);
  if (!state.dragObject) return;
  const fitting = carried.filter(
    ({ twin, asked }) => (!twin || page.currentStep[twin] === state.dragObject) && isAsked(asked),
  );
  for (const row of allCarried ? fitting : fitting.slice(0, 1)) help(row.help);
}

function help(what: Help | undefined): void {
  if (what === undefined) return;
  const { frame, then } = typeof what === "number" ? { frame: what } : what;
  if (frame !== undefined) page.currentStep.hand.gotoAndStop(frame);
  then?.(page.currentStep);
}

export function restHand(): void {
  page.currentStep.hand.gotoAndStop(0);
}
