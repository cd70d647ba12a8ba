import type { Sounds } from "../kit/sound.ts";
import { page } from "../page/record.ts";
import { setSound, silent } from "../page/volume.ts";
import { hidePointerHand } from "./engine/pointer-hand.ts";
import { state } from "./state.ts";

/** The phone shows something else: a level in play waits behind the curtain, any other screen is only quiet. */
export function callPause(sounds: Sounds): void {
  sounds.volume = silent;
  if (!page.currentStep || page.Paused || state.levelupDone) return;
  page.Paused = true;
  hidePointerHand();
  page.showBlackPatch(2);
}

export function callUnpause(sounds: Sounds): void {
  page.Paused = false;
  setSound(sounds);
  if (!state.levelupDone) state.showHand = true;
}
