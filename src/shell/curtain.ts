import { page } from "../page/record.ts";
import { playSound } from "../page/sound.ts";
import type { View } from "./view.ts";

/** The picture with "Tap anywhere to start" over a level that waits. */
export function hangCurtain(view: View): void {
  page.showBlackPatch = (how) => view.showCurtain(how !== 1);
  view.onCurtainTap(() => {
    playSound("ClickSound");
    page.showBlackPatch(1);
    page.callUnpause();
  });
}
