import type { Sounds } from "../kit/sound.ts";
import { page } from "./record.ts";

/** The two master volumes. Silence is not 0: some phones end what plays at 0, and music would not come back. */
export const loud = 1;
export const silent = 0.0001;

/** Lets the game be heard again, if the child wants to hear it and nothing else keeps it quiet. An ad leaves the volume as it is. */
export function setSound(sounds: Sounds): void {
  if (page.isSound && page.isAdPlaying) return;
  const heard = page.isSound && page.active && !page.lockGame && !page.Paused;
  sounds.volume = heard ? loud : silent;
}
