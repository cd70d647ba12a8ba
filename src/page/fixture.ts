import { expect } from "vitest";
import type { Clip } from "../kit/clip.ts";
import { onStage } from "../kit/fixture.ts";
import type { Sounds } from "../kit/sound.ts";
import "../../tools/canvas.ts";
import { buildLibrary } from "../library/library.ts";
import { counters } from "./counters.ts";
import { flags } from "./flags.ts";
import { handles } from "./handles.ts";
import { page } from "./record.ts";
import { useSounds } from "./sound.ts";

const world = { library: buildLibrary(), images: {} };

/** What a clip did to the rest of the game since `alone`, in order. */
export const deeds: string[] = [];

/** Somebody else in the scene: notes where they are sent. */
const other = (name: string): Clip =>
  ({
    gotoAndStop: (label: string | number) => deeds.push(`${name} ${label}`),
    gotoAndPlay: (label: string | number) => deeds.push(`${name} on from ${label}`),
    part: (part: string) => other(part),
    set visible(shown: boolean) {
      deeds.push(`${name} ${shown ? "shown" : "hidden"}`);
    },
  }) as unknown as Clip;

/** One clip by itself in level 1; what it asks of the others is noted. */
export function alone(): void {
  deeds.length = 0;
  useSounds({
    play: (id: string, loop: boolean) => {
      deeds.push(`${id}${loop ? " over and over" : ""}`);
      return { stop: () => deeds.push(`no ${id}`) };
    },
  } as unknown as Sounds);
  const bubble = { x: 0, y: 0, scaleX: 1, part: () => ({ currentLabel: "h_asktub" }) };
  const silenced = (handle: string) => [handle, { stop: () => deeds.push(`no ${handle}`) }];
  Object.assign(page, counters, flags, Object.fromEntries(handles.map(silenced)), {
    currentLevel: 1,
    responseTime: 99,
    currentBaby: other("Pemmi"),
    currentStep: new Proxy(
      { mhint: bubble, hint: Object.assign(other("hint"), { x: 0, y: 0, scaleX: 1 }) },
      { get: (scene, name) => Reflect.get(scene, name) ?? other(String(name)) },
    ),
    showHint: (request: string) => deeds.push(request),
    popHint: (request: string) => deeds.push(`at once ${request}`),
    checkComplete: () => deeds.push("one toy done"),
    attachMoveHand: () => deeds.push("hands for the child"),
    attachOilBottle: () => deeds.push("oil for the child"),
    showMHint: (request: string) => deeds.push(`${request} at ${bubble.x},${bubble.y},${bubble.scaleX}`),
  });
}

/** Puts a clip on a stage that the test moves on. */
export const play = (name: string) => onStage(world, name);

/** By the last of so many frames, and not before, a clip has done all this. */
export function handsOn(name: string, frames: number, expected: readonly string[], thenWaits = false): void {
  const { star, tick } = play(name);
  tick(frames - 1);
  expect(deeds).not.toContain(expected.at(-1));
  tick();
  expect(deeds).toEqual(expected);
  if (!thenWaits) return;
  tick(100);
  expect([deeds, star.playing]).toEqual([expected, false]);
}

/** The same, and then it waits for somebody to send it on. */
export const handsOnAndWaits = (name: string, frames: number, expected: readonly string[]) =>
  handsOn(name, frames, expected, true);

/** What a clip does on which of its first frames; one that waits is sent on from a frame. */
export function storyOf(name: string, frames: number, from?: number): Record<number, string[]> {
  const { star, tick } = play(name);
  if (from !== undefined) {
    tick(30);
    expect(deeds, "it waits").toEqual([]);
    star.gotoAndPlay(from);
  }
  const story: Record<number, string[]> = {};
  for (let frame = from === undefined ? 0 : from + 1; frame < frames; frame++) {
    tick();
    if (deeds.length) story[frame] = deeds.splice(0);
  }
  return story;
}
