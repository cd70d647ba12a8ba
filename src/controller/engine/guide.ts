import { page } from "../../page/record.ts";
import type { Effect } from "./rules.ts";
import { asked, isCarried, type Step, shown } from "./steps.ts";

/** Points the hand at what helps now. What is carried counts more than her mother's request, and that more than hers. */
export function pointHand(story: readonly Step[]): void {
  for (const step of asked(story)) help(step);
  // Where a thing belongs may be plain to see: then no hand points there.
  for (const way of shown(story).flatMap(({ bring }) => bring)) if (isCarried(way)) help({ hand: 0, ...way });
}

function help({ hand, opens }: { hand?: number; opens?: Effect }): void {
  if (hand !== undefined) page.currentStep.hand.gotoAndStop(hand);
  opens?.(page.currentStep);
}

export function restHand(): void {
  page.currentStep.hand.gotoAndStop(0);
}
