import {
  at,
  type ClipDefinition,
  clip,
  gone,
  type Layer,
  type Look,
  layer,
  type ShapeDefinition,
} from "../kit/definition.ts";

/** One drawing in its place, or several layers from front to back. */
export type Drawing = readonly [string, Look] | readonly Layer[];

const isOne = (drawing: Drawing): drawing is readonly [string, Look] => typeof drawing[0] === "string";

/** Drawings of one part by frame. Such a clip is never played: a pose holds it still on the frame that it wants. */
export function drawings(frames: number, chosen: Readonly<Record<number, Drawing>>): ClipDefinition {
  const layers = () =>
    Object.entries(chosen).flatMap(([frame, drawing]) =>
      (isOne(drawing) ? [layer(...drawing)] : drawing).map((child) => onlyOn(child, Number(frame), frames)),
    );
  return clip({ frames, layers });
}

/** The layer, as it first stands, on a single frame. */
export function onlyOn(child: Layer, frame: number, frames: number): Layer {
  const [{ look = {} }] = child.keys;
  return { ...child, keys: [at(frame, look), ...(frame + 1 < frames ? [gone(frame + 1)] : [])] };
}

/** Cuts a layer's keys down to a few stretches of frames. */
export function shownOn(child: Layer, stretches: readonly (readonly [number, number])[], frames: number): Layer {
  const keys = stretches.flatMap(([from, to]) => {
    const before = child.keys.filter(({ frame }) => frame <= from);
    const stands: Look = Object.assign({}, ...before.map(({ look }) => look));
    const later = child.keys.filter(({ frame }) => frame > from && frame <= to);
    return [at(from, stands), ...later, ...(to + 1 < frames ? [gone(to + 1)] : [])];
  });
  return { ...child, keys };
}

/** Drawings of a thing that never looks the same on two frames: one after the other, there and back. */
export function flipBook(drawn: readonly ShapeDefinition[]): Layer[] {
  const last = 2 * (drawn.length - 1);
  return drawn.map((drawing, step) => {
    const back = last - step;
    return shownOn(
      layer(drawing),
      step === back
        ? [[step, step]]
        : [
            [step, step],
            [back, back],
          ],
      last + 1,
    );
  });
}

/** Things that stand there on some of the frames, from the first to the last of each stretch. */
export const during = (frames: number, stretches: readonly (readonly [number, number])[], ...things: Layer[]) =>
  things.map((thing) => shownOn(thing, stretches, frames));
