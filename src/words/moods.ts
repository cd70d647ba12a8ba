import type { Script } from "../kit/definition.ts";
import type { Handle } from "../page/handles.ts";
import { page } from "../page/record.ts";
import { stopSounds } from "../page/sound.ts";
import type { Scripts } from "./scripts.ts";

const moodSounds = ["WatchSND", "tensedSND", "sobbingSND", "CrySND", "clapSND", "LaughSND"] as const;

/** Ends the heroine's mood sounds, but for those that belong to the pose that begins. */
export function quietBut(...kept: readonly Handle[]): Script {
  return () => {
    stopSounds(...moodSounds.filter((sound) => !kept.includes(sound)));
  };
}

/** She is content for now: her patience begins anew. */
export function pemmiWaits(label: string): void {
  page.responseTime = 0;
  page.currentBaby.gotoAndStop(label);
}

/** Once she has been under the shower, drops stand on these parts of her. Looks anew at the start of each pass. */
export function wetCheck(...parts: readonly string[]): Scripts {
  return {
    0: (clip) => {
      if (page.isWet) for (const part of parts) clip.part(part).gotoAndStop("wet");
    },
  };
}
