import type { Clip } from "../kit/clip.ts";
import { onStage } from "../kit/fixture.ts";
import type { Sounds } from "../kit/sound.ts";
import "../../tools/canvas.ts";
import { buildLibrary } from "../library/library.ts";
import { counters } from "./counters.ts";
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
  Object.assign(page, counters, Object.fromEntries(handles.map(silenced)), {
    currentLevel: 1,
    isWet: false,
    responseTime: 99,
    currentBaby: other("Pemmi"),
    currentStep: new Proxy(
      { mhint: bubble, hint: Object.assign(other("hint"), { x: 0, y: 0, scaleX: 1 }) },
      { get: (scene, name) => Reflect.get(scene, name) ?? other(String(name)) },
    ),
    showHint: (request: string) => deeds.push(request),
    checkComplete: () => deeds.push("one toy done"),
    attachMoveHand: () => deeds.push("hands for the child"),
    attachOilBottle: () => deeds.push("oil for the child"),
    showMHint: (request: string) => deeds.push(`${request} at ${bubble.x},${bubble.y},${bubble.scaleX}`),
  });
}

/** Puts a clip on a stage that the test moves on. */
export const play = (name: string) => onStage(world, name);
