import { type Clip, createClip } from "../kit/clip.ts";
import type { Game } from "../page/game.ts";
import { page } from "../page/record.ts";
import { isTopBarButton } from "../page/surroundings.ts";
import { hold } from "./buttons.ts";
import { settling } from "./settling/settling.ts";

/** Something that stands on the stage. */
export interface Standing {
  /** Takes it off the stage. What its buttons were about to do is off as well. */
  close(): void;
}

export interface ScreenPlan {
  clip: string;
  /** Stands still on this frame. */
  frame?: number;
  /** What a tap on each of its buttons does. */
  taps: Readonly<Record<string, (button: Clip) => void>>;
  /** What a tap on anything else does. */
  elsewhere?: () => void;
}

/** Puts a screen on the stage, with its top bar dressed. */
export function openScreen(game: Game, { clip, frame, taps, elsewhere }: ScreenPlan): Standing & { clip: Clip } {
  const { root, world, stage } = game;
  const screen = createClip(world, clip);
  if (frame !== undefined) screen.gotoAndStop(frame);
  const buttons = nameParts(screen, Object.keys(taps));
  root.add(screen);
  page.currentScreen = screen;
  page.allBtnName();
  page.toogleFullScreenBtn();
  let letUp = () => {};
  screen.on("press", ({ target }) => {
    letUp();
    letUp = target.name in taps ? hold(game, target as Clip) : () => {};
  });
  screen.on("release", () => {
    letUp();
    letUp = () => {};
  });
  screen.on("click", ({ target }) => {
    if (target.name in taps) taps[target.name](target as Clip);
    else if (isTopBarButton(target.name)) page.allBtnLinks(target.name);
    else elsewhere?.();
  });
  const endSettling = stage.everyTick(settling(screen));
  return {
    clip: screen,
    close() {
      endSettling();
      for (const button of buttons) stage.tweens.stop(button);
      root.remove(screen);
    },
  };
}

/** Taps are told apart by the names of what they hit. */
export function nameParts(clip: Clip, names: readonly string[]): Clip[] {
  return names.map((name) => {
    const part = clip.part(name);
    part.name = name;
    part.cursor = "pointer";
    return part;
  });
}
