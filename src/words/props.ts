import type { Clip } from "../kit/clip.ts";
import { type ClipDefinition, clip, type Layer, type Look, layer, type Script, shape } from "../kit/definition.ts";
import { stateClip } from "./states.ts";

/** A tap on a part of it is a tap on the whole. */
export const answersAsOne: Script = (clip) => {
  clip.partsTakeTaps = false;
};

/** Takes taps as one object, under its own name. */
export const takesTaps: Script = (clip) => {
  clip.takesTaps = true;
  answersAsOne(clip);
};

/** Only the unseen area before it takes taps, not its light. */
export const answersWithItsArea: Script = (clip) => {
  clip.area = clip.children.at(-1);
};

/** Taps go through it. */
export const letsTapsThrough: Script = (clip) => {
  clip.takesTaps = false;
};

/** An unseen area that takes taps, so that small fingers hit small things. */
export const tapArea = (left: number, top: number, right: number, bottom: number): Layer =>
  layer(shape({ d: `M${left} ${top}H${right}V${bottom}H${left}Z`, fill: "#fff" }), { unseen: true });

/** The soft shadow under a thing on the floor or on a table, its middle on x, y. */
export const softShadow = (x: number, y: number, scale: Look["scale"], turn = 0): Layer =>
  layer("_9", { x, y, scale, turn, pivot: [85, 23.5] });

interface PropFrame {
  label?: string;
  shows?: readonly Layer[];
  /** A frame that shows something takes taps, if nothing is said. */
  taps?: boolean;
}

interface Prop {
  frames: readonly PropFrame[];
  /** Layers on all frames, such as an unseen shape that makes a small thing easier to hit. */
  front?: readonly Layer[];
  behind?: readonly Layer[];
}

/** A thing in the scene: it stays on the frame that it is sent to, and each frame takes taps or not. */
export function prop({ frames, ...layers }: Prop): ClipDefinition {
  return stateClip({
    ...layers,
    states: frames.map(({ label, shows, taps = shows !== undefined }) => ({
      label,
      shows,
      enter: (clip) => {
        clip.stop();
        (taps ? takesTaps : letsTapsThrough)(clip);
      },
    })),
  });
}

/** What the pointer carries: the thing as it is held. It is parked off the stage until then. */
export function dragTwin(...shows: readonly Layer[]): ClipDefinition {
  return clip({ layers: [...shows, layer("bighandcursorcopy_1", { still: 4 })] });
}

/** An unseen area that is tapped, dropped on or rubbed: 133 by 234 about its centre, before it is scaled. */
export function zone(name: string, look: Look): Layer {
  return layer("hit", { ...look, name });
}

export function moveTo(thing: Clip, x: number, y: number): void {
  thing.x = x;
  thing.y = y;
}

/** A hint bubble turns over and from now on pops up there. */
export function turnTo(bubble: Clip, x: number, y: number): void {
  bubble.scaleX *= -1;
  moveTo(bubble, x, y);
}

/** The thing lies in its place again, for all to take, or used up on a later frame. */
export function putBack(thing: Clip, frame = 0): void {
  thing.gotoAndStop(frame);
  thing.visible = true;
}

/** An area or a person out of play: takes no taps, and waits beside the stage. */
export function park(thing: Clip): void {
  thing.takesTaps = false;
  thing.x = -1000;
}
