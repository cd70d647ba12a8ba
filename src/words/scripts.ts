import type { Script } from "../kit/definition.ts";
import type { Counter } from "../page/counters.ts";
import type { Handle } from "../page/handles.ts";
import { page } from "../page/record.ts";
import { playSound, stopSound } from "../page/sound.ts";

export type Scripts = Readonly<Record<number, Script>>;

/** Scripts from several sources on one timeline; on a frame that more than one names they run in this order. */
export function together(...sources: readonly Scripts[]): Scripts {
  const all: Record<number, Script> = {};
  for (const source of sources) {
    for (const [key, script] of Object.entries(source)) {
      const frame = Number(key);
      const before = all[frame];
      all[frame] = before
        ? (clip) => {
            before(clip);
            script(clip);
          }
        : script;
    }
  }
  return all;
}

interface RepeatLoop {
  count: Counter;
  /** The frame on which a pass begins. */
  from?: number;
  /** The frame that looks whether there were enough. */
  test: number;
  times: number;
  /** How the story goes on after the last pass, where the clip has stopped. Without it the clip plays on. */
  then?: () => void;
}

/** Plays a stretch of frames several times, as often as told whatever others have left on the counter. */
export function repeatLoop({ count, from = 0, test, times, then }: RepeatLoop): Scripts {
  let again = false;
  return {
    [from]: () => {
      page[count] = again ? page[count] + 1 : 1;
    },
    [test]: (clip) => {
      if (page[count] < times) {
        again = true;
        clip.gotoAndPlay(from);
        again = false;
        return;
      }
      page[count] = 0;
      if (!then) return;
      clip.stop();
      then();
    },
  };
}

interface Passes {
  count: Counter;
  last: number;
  times: number;
  then: () => void;
}

/** A looping clip that hands the story on at the end of its last pass. */
export function passes({ count, last, times, then }: Passes): Scripts {
  return {
    0: () => {
      page[count]++;
    },
    [last]: () => {
      if (page[count] < times) return;
      page[count] = 0;
      then();
    },
  };
}

export const stop: Script = (clip) => clip.stop();

/** A sound that is heard from one frame to another: once, or over and over (-1). */
export function heard(handle: Handle, id: string, from: number, until: number, loop: 0 | -1 = 0): Scripts {
  return {
    [from]: () => {
      page[handle] = playSound(id, loop);
    },
    [until]: () => stopSound(page[handle]),
  };
}
