import type { Clip, World } from "../kit/clip.ts";
import type { Clock } from "../kit/clock.ts";
import type { Sounds } from "../kit/sound.ts";
import type { Stage } from "../kit/stage.ts";

/** What the game's rules work with. The page makes one when all is loaded; a test makes its own. */
export interface Game {
  /** Ticks, the pointer (`stage.pointer`) and tweens (`stage.tweens`). */
  stage: Stage;
  /** Holds the screen or level in play: add one with `root.add`, and it lies on top. */
  root: Clip;
  /** For `createClip(game.world, "Welcome")`. */
  world: World;
  /** `sounds.volume` is the master volume: `loud` or `silent`. */
  sounds: Sounds;
  /** For waits in milliseconds. */
  clock: Clock;
}
