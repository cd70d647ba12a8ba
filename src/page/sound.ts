import type { Sounding, Sounds } from "../kit/sound.ts";
import type { Handle } from "./handles.ts";
import { page } from "./record.ts";

let player: Sounds | undefined;

/** Hands in what plays the sounds: the browser's audio, or silence in a test. */
export function useSounds(sounds: Sounds): void {
  player = sounds;
}

/** Plays a sound by its id; with a loop, -1, until somebody stops it. */
export function playSound(id: string, loop: 0 | -1 = 0): Sounding | undefined {
  return player?.play(id, loop !== 0);
}

export function stopSound(handle: Sounding | undefined): void {
  handle?.stop();
}

/** Ends all that sounds under these names of the record. */
export function stopSounds(...handles: readonly Handle[]): void {
  for (const handle of handles) stopSound(page[handle]);
}
