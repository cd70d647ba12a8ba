import { createClip, type World } from "./clip.ts";
import { type ClipOptions, clip } from "./definition.ts";
import { Library } from "./library.ts";
import { Stage } from "./stage.ts";

/** A stage with a few clips of a test's own, and what it takes to see them play. */
export function stageWith(clips: Record<string, ClipOptions>, shown = Object.keys(clips)[0]) {
  const library = new Library();
  for (const [name, options] of Object.entries(clips)) library.add(name, clip(options));
  return { library, ...onStage({ library, images: {} }, shown) };
}

/** A stage with one clip that the test moves on. */
export function onStage(world: World, name: string) {
  const stage = new Stage(world);
  const star = createClip(world, name);
  stage.root.add(star);
  const tick = (times = 1) => {
    for (let i = 0; i < times; i++) stage.tick(1000 / 24);
  };
  return { stage, star, tick };
}
