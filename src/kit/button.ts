import type { Clip } from "./clip.ts";

const [atRest, underPointer, pressed] = [0, 1, 2];

/** Lets a clip show its first three frames as the pointer comes, presses and goes. The area answers for it, unseen. */
export function asButton(clip: Clip, area: Clip): void {
  clip.area = area;
  clip.cursor = "pointer";
  clip.gotoAndStop(atRest);
  clip.on("over", () => clip.gotoAndStop(underPointer));
  clip.on("out", () => clip.gotoAndStop(atRest));
  clip.on("press", () => clip.gotoAndStop(pressed));
  clip.on("click", () => clip.gotoAndStop(underPointer));
}
