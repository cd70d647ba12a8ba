import type { Pointer } from "../kit/pointer.ts";
import type { Stage } from "../kit/stage.ts";
import type { Fit, WindowSize } from "./scaling.ts";

/** What the page shows besides the game. Tests stand in for it with a plain object. */
export interface View {
  readonly window: WindowSize;
  /** The game's place in the window is taller than wide. */
  readonly isUpright: boolean;
  onResize(handler: () => void): void;
  onCurtainTap(handler: () => void): void;
  /** Over the loading picture. */
  showCount(text: string): void;
  /** The loading picture makes way for the stage. */
  showStage(): void;
  fit(fit: Fit): void;
  draw(stage: Stage): void;
  /** With the screen's next picture, also between two ticks. */
  drawSoon(stage: Stage): void;
  /** The last picture fades away over the next one. */
  dissolve(): void;
  /** Passes on what the mouse or a finger does on the stage. */
  listen(pointer: Pointer): void;
  showCurtain(shown: boolean): void;
  showPortraitHint(shown: boolean): void;
  showMouse(shown: boolean): void;
}
