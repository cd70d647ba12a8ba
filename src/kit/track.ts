import type { ClipDefinition, Key, Layer, Mask, Script } from "./definition.ts";
import { glidesOf } from "./glide.ts";
import type { Library } from "./library.ts";
import type { Spot } from "./spot.ts";
import { newPath } from "./surface.ts";

/** A clip worked out frame by frame, shared by all its instances. */
export interface Track {
  name: string;
  frames: number;
  labels: Readonly<Record<string, number>>;
  /** By frame: the label of the last labelled frame up to there. */
  labelOn: readonly (string | undefined)[];
  scripts: readonly (Script | undefined)[];
  bounds?: readonly [number, number, number, number];
  /** Back to front, as they are drawn. */
  lanes: readonly Lane[];
}

interface Lane {
  layer: Layer;
  /** How the child stands on each frame; nothing where it is away. */
  stays: readonly (Stay | undefined)[];
  cuts?: readonly (Cut | undefined)[];
}

export interface Stay {
  shows: Layer["shows"];
  spot: Spot;
  /** The frame on which it stands still, or which it shows as a follower; nothing: it plays on its own. */
  frame?: number;
}

/** A mask's outline on one frame, ready for the canvas. */
export interface Cut {
  path: Path2D;
  matrix: Spot["matrix"];
}

interface Mode {
  still?: number | string;
  follows?: number;
  once?: boolean;
  since: number;
}

export function compile(definition: ClipDefinition, library: Library): Track {
  const { name, frames, labels, scripts, layers, bounds } = definition;
  for (const [label, frame] of Object.entries(labels)) inside(frame, `label "${label}"`);
  for (const frame of Object.keys(scripts)) inside(Number(frame), "a script");
  const lanes = layers.map((layer) => {
    for (const key of layer.keys) inside(key.frame, `a key of "${nameOf(layer)}"`);
    return laneOf(layer, frames, (shows, mode, frame) => shownFrame(library, name, shows, mode, frame));
  });
  const cuts = new Map<Mask, Lane["cuts"]>();
  for (const lane of lanes) {
    const { mask, soft } = lane.layer;
    if (!mask) continue;
    if (!cuts.has(mask)) cuts.set(mask, cutsOf(mask, frames, soft));
    lane.cuts = cuts.get(mask);
  }
  const byFrame = Array.from({ length: frames }, (_, frame) => scripts[frame]);
  return { name, frames, labels, labelOn: labelsOf(labels, frames), scripts: byFrame, bounds, lanes: lanes.reverse() };

  function inside(frame: number, what: string) {
    if (frame >= 0 && frame < frames) return;
    throw new Error(`"${name}" has ${what} on frame ${frame}, but only frames 0 to ${frames - 1}`);
  }
}

/** Of several labels on one frame the last counts. */
function labelsOf(labels: Track["labels"], frames: number): Track["labelOn"] {
  const labelOn: (string | undefined)[] = new Array(frames);
  for (const [name, frame] of Object.entries(labels)) labelOn[frame] = name;
  for (let frame = 1; frame < frames; frame++) labelOn[frame] ??= labelOn[frame - 1];
  return labelOn;
}

const nameOf = ({ name, shows }: Layer) => name ?? (typeof shows === "string" ? shows : "a shape");

type ShownFrame = (shows: Layer["shows"], mode: Mode, frame: number) => number | undefined;

function laneOf(layer: Layer, frames: number, shownFrame: ShownFrame): Lane {
  const stays: (Stay | undefined)[] = new Array(frames).fill(undefined);
  const glides = glidesOf(layer.keys, layer.soft);
  let shows = layer.shows;
  let mode: Mode = { since: 0 };
  layer.keys.forEach((key, index) => {
    if (!key.look) return;
    shows = key.look.shows ?? shows;
    mode = modeOf(key, mode);
    const until = layer.keys[index + 1]?.frame ?? frames;
    let last: Stay | undefined;
    for (let frame = key.frame; frame < until; frame++) {
      const stay = { shows, spot: glides[index](frame - key.frame), frame: shownFrame(shows, mode, frame) };
      if (!last || last.spot !== stay.spot || last.frame !== stay.frame) last = stay;
      stays[frame] = last;
    }
  });
  return { layer, stays };
}

/** A key that names a mode starts the count of a follower anew; others leave it alone. */
function modeOf({ frame, look = {} }: Key, before: Mode): Mode {
  const { still, follows, once, plays } = look;
  if (still === undefined && follows === undefined && !plays) return before;
  return { still, follows, once, since: frame };
}

function shownFrame(library: Library, parent: string, shows: Layer["shows"], mode: Mode, frame: number) {
  if (typeof shows !== "string") return undefined;
  const child = library.get(shows, `"${parent}"`);
  if (child.kind !== "clip") return undefined;
  if (mode.follows !== undefined) {
    const count = mode.follows + frame - mode.since;
    return mode.once ? Math.min(count, child.frames - 1) : count % child.frames;
  }
  if (typeof mode.still === "string" && !(mode.still in child.labels)) {
    throw new Error(`"${parent}" holds "${shows}" still on its label "${mode.still}", which it lacks`);
  }
  const still = typeof mode.still === "string" ? child.labels[mode.still] : mode.still;
  if (still !== undefined && !(still >= 0 && still < child.frames)) {
    throw new Error(`"${parent}" holds "${shows}" still on frame ${still}, but it has only ${child.frames} frames`);
  }
  return still;
}

function cutsOf(mask: Mask, frames: number, soft?: boolean): (Cut | undefined)[] {
  const cuts: (Cut | undefined)[] = new Array(frames).fill(undefined);
  const glides = glidesOf(
    mask.keys.map((key) => ({ look: {}, ...key })),
    soft,
  );
  mask.keys.forEach((key, index) => {
    const until = mask.keys[index + 1]?.frame ?? frames;
    if (!key.d) return;
    const path = newPath(key.d);
    for (let frame = key.frame; frame < until; frame++) {
      const { matrix } = glides[index](frame - key.frame);
      const last = cuts[frame - 1];
      cuts[frame] = last?.path === path && last.matrix === matrix ? last : { path, matrix };
    }
  });
  return cuts;
}
