import {
  type ClipDefinition,
  type ClipOptions,
  clip,
  type Key,
  type Layer,
  type Look,
  layer,
  to,
} from "../kit/definition.ts";
import { changed } from "./look.ts";

/** How a pose changes a part: another clip in its place, another look, a look and what then moves, or no such part. */
export type Part = string | Look | readonly [Look, ...Key[]] | null;

/** Parts that move to another look and come back, in even steps. */
export interface Sway<Slot extends string> {
  there: number;
  back: number;
  parts: Partial<Record<Slot, Look>>;
}

export interface Pose<Slot extends string> extends Omit<ClipOptions, "layers"> {
  parts?: Partial<Record<Slot, Part>>;
  sway?: Sway<Slot>;
  /** More children: before all parts, behind all, or right before one of them. */
  front?: readonly Layer[];
  behind?: readonly Layer[];
  before?: Partial<Record<Slot, readonly Layer[]>>;
  /** Front to back, where it differs from the figure's. */
  order?: readonly Slot[];
}

export interface Figure<Slot extends string> {
  slots: Record<Slot, readonly [string, Look]>;
  pose(pose: Pose<Slot>): ClipDefinition;
  /** The same figure with some parts changed for good. */
  with(parts: Partial<Record<Slot, Part>>): Figure<Slot>;
}

/** A character at rest: its parts from front to back, each with its usual clip and its place. Poses tell what differs. */
export function figure<Slot extends string>(slots: Record<Slot, readonly [string, Look]>): Figure<Slot> {
  const names = Object.keys(slots) as Slot[];
  return {
    slots,
    pose({ parts = {}, sway, front = [], behind = [], before = {}, order = names, ...rest }) {
      const layers = order.flatMap((slot) => [
        ...((before as Partial<Record<Slot, readonly Layer[]>>)[slot] ?? []),
        ...partLayer(
          slots[slot],
          (parts as Partial<Record<Slot, Part>>)[slot],
          sway && { ...sway, look: sway.parts[slot] },
        ),
      ]);
      return clip({ ...rest, layers: [...front, ...layers, ...behind] });
    },
    with(parts) {
      const others = { ...slots };
      for (const slot of Object.keys(parts) as Slot[]) {
        const part = parts[slot];
        if (part === null || part === undefined) delete others[slot];
        else others[slot] = placed(slots[slot], part);
      }
      return figure(others);
    },
  };
}

function placed([shows, rest]: readonly [string, Look], part: Part | undefined): [string, Look] {
  if (!part) return [shows, rest];
  if (typeof part === "string") return [part, rest];
  const { shows: other, ...look } = Array.isArray(part) ? (part[0] as Look) : (part as Look);
  return [other ?? shows, changed(rest, look)];
}

function partLayer(
  slot: readonly [string, Look],
  part: Part | undefined,
  sway?: { there: number; back: number; look?: Look },
): Layer[] {
  if (part === null) return [];
  const [shows, look] = placed(slot, part);
  if (Array.isArray(part)) return [layer(shows, look, ...(part.slice(1) as Key[]))];
  if (!sway?.look) return [layer(shows, look)];
  return [layer(shows, look, to(sway.there, sway.look), to(sway.back, restOf(look, sway.look)))];
}

/** What a moving part has to take back to stand as before. */
function restOf(look: Look, moved: Look): Look {
  const start: Look = { x: 0, y: 0, scale: 1, turn: 0, skew: [0, 0], pivot: [0, 0], alpha: 1, ...look };
  return Object.fromEntries(Object.keys(moved).map((key) => [key, start[key as keyof Look]]));
}
