import { at, gone, type Key, type Layer, type Look, layer, to } from "../kit/definition.ts";
import { changed } from "./look.ts";
import { heard, repeatLoop, type Scripts, together } from "./scripts.ts";

interface Bubble {
  /** The clip that holds the lines, and the number of the line. */
  says: readonly [string, number];
  /** How it stands beside the speaker's head before it pops in, and after it has popped out. */
  small: Look;
  full: Look;
  /** The frame on which it begins to pop in (0 if nothing is said: it is not there before), and that on which it is full. */
  comes?: number;
  popped?: number;
  /** The frame on which it begins to pop out, and that on which it is small again. */
  leaves: number;
  left: number;
  /** Where it steps to as it begins to pop out, and how it stands at last, if that differs. */
  step?: Look;
  end?: Look;
  /** Taken off the stage on this frame. */
  gone?: number;
}

/** A speech bubble that pops in with one line and pops out again. */
export function bubble({ says: [text, line], small, full, comes = 0, popped = comes + 8, ...rest }: Bubble): Layer {
  const { leaves, left, step = {}, end = small, gone: away } = rest;
  const hidden: Look = { alpha: 0, still: line, ...small };
  const keys = [
    to(popped, { alpha: 1, ...full }),
    at(leaves, step),
    to(left, { alpha: 0, ...end }),
    ...(away === undefined ? [] : [gone(away)]),
  ];
  return comes ? layer(text, at(comes, hidden), ...keys) : layer(text, hidden, ...keys);
}

export interface Dialogue extends Omit<Bubble, "left"> {
  frames: number;
  /** The last frame, if nothing is said. */
  left?: number;
  /** The stretch that is repeated while the character talks. */
  loop?: { label?: string; from: number; test: number; times: number };
  /** The talk is heard while the bubble stands. */
  voice?: boolean;
  /** How the story goes on from the last frame, where the clip has stopped. */
  then: () => void;
  front?: readonly Layer[];
  labels?: Readonly<Record<string, number>>;
  scripts?: Scripts;
}

/**
 * A pose in which a character says one line: spread the answer into the pose.
 * Beside it the pose needs its talking mouth (`talking`) and what moves.
 */
export function dialogue({ frames, loop, voice, then, front = [], labels = {}, scripts = {}, ...line }: Dialogue) {
  const last = frames - 1;
  const { comes = 0, popped = comes + 8, leaves } = line;
  return {
    frames,
    labels: loop ? { [loop.label ?? "continuetalk"]: loop.from, ...labels } : labels,
    front: [bubble({ left: last, ...line }), ...front],
    scripts: together(
      voice ? talkSound(popped, leaves) : {},
      loop ? repeatLoop({ count: "talkCount", ...loop }) : {},
      scripts,
      {
        [last]: (clip) => {
          clip.stop();
          then();
        },
      },
    ),
  };
}

/** The heroine is heard talking between two frames. */
export const talkSound = (from: number, until: number) => heard("talkSND", "TalkSound", from, until, -1);

/** A talking mouth: it rests on a frame, follows the clip while the character speaks, and rests again. */
export function talking(
  mouth: string,
  { from = 8, until, rest = 0, look = {} }: { from?: number; until: number; rest?: number; look?: Look },
): readonly [Look, ...Key[]] {
  return [changed({ shows: mouth, still: rest }, look), at(from, { follows: 0 }), at(until, { still: rest })];
}
