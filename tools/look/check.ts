import { createCanvas } from "@napi-rs/canvas";
import { Clip, create, type World } from "../../src/kit/clip.ts";
import { type Context, draw } from "../../src/kit/draw.ts";
import type { Library } from "../../src/kit/library.ts";
import { identity } from "../../src/kit/spot.ts";
import { mute } from "./quiet.ts";

/** Builds and draws every clip on every frame, and says what can't be shown. */
export function check(library: Library): string[] {
  const faults = new Set<string>();
  const context = createCanvas(8, 8).getContext("2d") as unknown as Context;
  const attempt = (name: string, act: () => void) => {
    try {
      act();
    } catch (error) {
      faults.add(`${name}: ${(error as Error).message}`);
    }
  };
  mute(library);
  const world: World = { library, images: {} };
  for (const name of library.names) {
    attempt(name, () => {
      const shown = create(world, name);
      if (!(shown instanceof Clip)) return;
      for (let frame = 0; frame < shown.track.frames; frame++) {
        shown.gotoAndStop(frame);
        draw(context, shown, identity);
      }
    });
  }
  return [...faults];
}
