import type { Clip } from "./clip.ts";
import type { Effect } from "./effects.ts";
import { once } from "./once.ts";

/** What a library name stands for. `name` is filled in when the library takes it up. */
export type Definition = PictureDefinition | ClipDefinition | ShapeDefinition;

export interface CopyDefinition {
  kind: "copy";
  name: string;
  original: string;
}

export interface PictureDefinition {
  kind: "picture";
  name: string;
  width: number;
  height: number;
}

/** One drawn path; colours as in CSS. */
export interface Outline {
  d: string;
  fill?: string | Gradient;
  stroke?: string;
  width?: number;
  evenOdd?: boolean;
}

export interface Gradient {
  /** From x, y to x, y; or a circle: centre x, y and radius. */
  line?: readonly [number, number, number, number];
  circle?: readonly [number, number, number];
  stops: readonly (readonly [number, string])[];
}

export interface ShapeDefinition {
  kind: "shape";
  name: string;
  outlines: readonly Outline[];
}

export type Script = (clip: Clip) => void;

export interface ClipDefinition {
  kind: "clip";
  name: string;
  frames: number;
  /** Front to back, as the eye meets them. */
  layers: readonly Layer[];
  labels: Readonly<Record<string, number>>;
  scripts: Readonly<Record<number, Script>>;
  /** x, y, width, height of what the first frame covers, where somebody reads it. */
  bounds?: readonly [number, number, number, number];
}

/** The point of its parent from which a child hangs (nothing: its own), and by how many degrees it swings at most. */
export interface Hanging {
  readonly from?: { readonly x: number; readonly y: number };
  readonly most: number;
}

/** How a child stands on a frame. What a key leaves out stays as it was. */
export interface Look {
  x?: number;
  y?: number;
  scale?: number | readonly [number, number];
  /** Degrees, clockwise. */
  turn?: number;
  /** Instead of a turn: the y and the x direction by themselves; 180 apart they mirror. */
  skew?: readonly [number, number];
  pivot?: readonly [number, number];
  alpha?: number;
  /** Another clip or picture takes this layer. */
  shows?: string;
  /** Stands still on a frame (number or label). */
  still?: number | string;
  /** Follows its parent: shows this frame now and goes on with the parent's frames. */
  follows?: number;
  /** With `follows`: holds its last frame instead of starting over. */
  once?: boolean;
  /** Plays on its own again. */
  plays?: true;
}

/** Across and along: one number stands for both. */
export const scalesOf = (scale: NonNullable<Look["scale"]> = 1): readonly [number, number] =>
  typeof scale === "number" ? [scale, scale] : scale;

export interface Key {
  frame: number;
  /** Nothing: the child is away from this frame on. */
  look?: Look;
  /** Numbers glide here from the key before; all else changes on this frame. */
  glides?: boolean;
  /** -1 starts slowest, 0 is even, 1 ends slowest. */
  ease?: number;
}

/** Cuts what its layers show to an outline; no outline on a frame: nothing is cut. */
export interface Mask {
  keys: readonly { frame: number; d?: string; look?: Look; glides?: boolean }[];
}

export interface Layer {
  shows: string | ShapeDefinition;
  keys: readonly Key[];
  /** How scripts and the game's rules reach the child. */
  name?: string;
  mask?: Mask;
  effects?: readonly Effect[];
  /** Never stands mirrored on the stage, whoever holds it does: it is turned back about its own origin. For letters. */
  upright?: boolean;
  /** It glides softly: it comes to rest where it turns back, and passes other places without a stop. */
  soft?: boolean;
  hangs?: Hanging;
  /** Which part of a figure the child is: the same part of another pose may look different. */
  slot?: string;
  /** Takes taps and is never drawn. */
  unseen?: boolean;
  /** Answers the pointer: its frames 0 to 3 are its look at rest, under the pointer, pressed, and, never seen, the area that answers. */
  button?: boolean;
}

export interface ClipOptions extends Partial<Omit<ClipDefinition, "kind" | "name" | "layers">> {
  /** What takes work to put together is put together when the clip is first shown: the game starts sooner. */
  layers?: readonly Layer[] | (() => readonly Layer[]);
}

export function clip({ frames = 1, layers = [], labels = {}, scripts = {}, bounds }: ClipOptions): ClipDefinition {
  if (typeof layers !== "function") return { kind: "clip", name: "", frames, layers, labels, scripts, bounds };
  const worked = once(layers);
  return {
    kind: "clip",
    name: "",
    frames,
    get layers() {
      return worked();
    },
    labels,
    scripts,
    bounds,
  };
}

/** Another library name for the same clip, which may be written anywhere. */
export function copyOf(original: string): CopyDefinition {
  return { kind: "copy", name: "", original };
}

export function shape(...outlines: Outline[]): ShapeDefinition {
  return { kind: "shape", name: "", outlines };
}

export type LayerOptions = Pick<
  Layer,
  "name" | "slot" | "hangs" | "mask" | "effects" | "upright" | "unseen" | "button"
>;

/** One child through all frames: how it stands on frame 0, then what changes. */
export function layer(shows: string | ShapeDefinition, first: (Look & LayerOptions) | Key = {}, ...keys: Key[]): Layer {
  if ("frame" in first) return { shows, keys: [first, ...keys] };
  const { name, slot, hangs, mask, effects, upright, unseen, button, ...look } = first;
  const stands = button ? { still: 0, ...look } : look;
  return {
    shows,
    keys: [{ frame: 0, look: stands }, ...keys],
    name,
    slot,
    hangs,
    mask,
    effects,
    upright,
    unseen,
    button,
  };
}

/** Glides until it stands so on this frame. */
export function to(frame: number, look: Look, ease?: number): Key {
  return { frame, look, glides: true, ease };
}

/** Stands so from this frame on, at once. */
export function at(frame: number, look: Look): Key {
  return { frame, look };
}

/** Is not there from this frame on. */
export function gone(frame: number): Key {
  return { frame };
}

/** One outline that cuts its layers on every frame. */
export function mask(d: string, look?: Look): Mask {
  return { keys: [{ frame: 0, d, look }] };
}
