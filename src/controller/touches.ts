import { createClip } from "../kit/clip.ts";
import type { Game } from "../page/game.ts";
import { moveTo } from "../words/props.ts";

/** A small child touches everything, also while people only talk: something comes of it each time. */
export function answerTouches({ stage, world }: Game): void {
  const stars = createClip(world, "touched");
  stage.root.add(stars);
  stage.root.on("press", ({ x, y }) => {
    if (!stage.pointer.finger) return;
    moveTo(stars, x, y);
    stars.gotoAndPlay(1);
  });
}
