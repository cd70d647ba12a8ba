import { createClip } from "./clip.ts";
import { type ClipOptions, clip, type PictureDefinition } from "./definition.ts";
import { Library } from "./library.ts";
import { Stage } from "./stage.ts";

/** A stage with a few clips of a test's own, and what it takes to see them play. */
export function stageWith(clips: Record<string, ClipOptions | PictureDefinition>, shown = Object.keys(clips)[0]) {
  const library = new Library();
  for (const [name, definition] of Object.entries(clips)) {
    library.add(name, "kind" in definition ? definition : clip(definition));
  }
  const world = { library, images: {} };
  const stage = new Stage(world);
  const star = createClip(world, shown);
  stage.root.add(star);
  const tick = (times = 1) => {
    for (let i = 0; i < times; i++) stage.tick(1000 / 24);
  };
  return { stage, star, tick, library };
}

export const picture = (width: number, height: number): PictureDefinition => ({
  kind: "picture",
  name: "",
  width,
  height,
});
