import type { Clock } from "../../kit/clock.ts";
import type { PointerEvent } from "../../kit/pointer.ts";
import type { Scene } from "../../page/scene.ts";
import { get } from "./places.ts";
import type { LevelRules } from "./rules.ts";

/** From one picture on a screen to the next. */
const screenFrame = 1000 / 60;

/** Hands the pointer's moves to the level's rules. */
export function rubbing(scene: Scene, rules: LevelRules, clock: Clock): (move: PointerEvent) => void {
  const { moves, rubbed = [] } = rules;
  if (!moves) return () => {};
  const counts = oncePerFrame(clock);
  let counted = false;
  for (const place of rubbed) {
    get(scene, place).on("pressmove", (move) => {
      if (counted) moves(move, scene);
    });
  }
  return (move) => {
    counted = counts();
    if (counted) moves(move, scene);
  };
}

/** A mouse may report a thousand moves a second, a finger sixty. Both rub equally fast: one counts for each frame. */
function oncePerFrame(clock: Clock): () => boolean {
  let due = Number.NEGATIVE_INFINITY;
  return () => {
    const now = clock.now();
    if (now < due) return false;
    // Reports come less evenly than frames: after a late one the next may follow sooner.
    due = Math.max(due, now - screenFrame / 2) + screenFrame;
    return true;
  };
}
