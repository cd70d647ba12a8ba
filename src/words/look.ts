import type { Look } from "../kit/definition.ts";

/** A look with changes. One that says how the child plays replaces all that was said of it before. */
export function changed(look: Look, change: Look): Look {
  if (change.still === undefined && change.follows === undefined && !change.plays) return { ...look, ...change };
  const { still, follows, once, plays, ...rest } = look;
  return { ...rest, ...change };
}
