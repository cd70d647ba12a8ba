import type { Clip } from "./clip.ts";

export interface ButtonFrames {
  up: number;
  over: number;
  down: number;
  /** A second clip, never shown, whose drawing is the area that answers. */
  area: Clip;
}

/** Lets a clip show its up, over and down frames as the pointer comes, presses and goes. */
export function asButton(clip: Clip, { up, over, down, area }: ButtonFrames): void {
  clip.area = area;
  clip.cursor = "pointer";
  clip.gotoAndStop(up);
  clip.on("over", () => clip.gotoAndStop(over));
  clip.on("out", () => clip.gotoAndStop(up));
  clip.on("press", () => clip.gotoAndStop(down));
  clip.on("click", () => clip.gotoAndStop(over));
}
