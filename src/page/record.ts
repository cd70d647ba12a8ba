import type { Clip } from "../kit/clip.ts";
import { counters } from "./counters.ts";
import { flags } from "./flags.ts";
import type { Handles } from "./handles.ts";
import type { Scene } from "./scene.ts";
import { type PageOperations, surroundings } from "./surroundings.ts";

/** What the game's rules do for clips. The controller brings them when it starts. */
export interface Operations {
  /** Shows a request in the heroine's bubble, which pops up a moment later. */
  showHint(request: string): void;
  /** Shows a request, or a thought, in the heroine's bubble at once. */
  popHint(request: string): void;
  /** Shows a request in the mother's bubble at once. */
  showMHint(request: string): void;
  /** The heroine's bubble has popped up. */
  actHint(): void;
  /** Points the guide hand at what helps now. */
  SetHand(): void;
  /** Level 1: a toy has been played with. */
  checkComplete(): void;
  attachMoveHand(): void;
  attachOilBottle(): void;
  attachBrush(): void;
  attachShampoo(): void;
  attachFacewash(): void;
  callPause(): void;
  callUnpause(): void;
  levelupLockUnlock(): void;
}

const story = {
  /** The level scene in play. Only clips of that scene may rely on it. */
  currentStep: undefined as unknown as Scene,
  /** The heroine's state clip in play. */
  currentBaby: undefined as unknown as Clip,
  /** Ticks since the child's last right step. */
  responseTime: 0,
  /** 1 to 4. */
  currentLevel: 1,
};

/** The one record that the page, the rules and all clips share. */
export const page = { ...story, ...flags, ...counters, ...surroundings } as typeof story &
  typeof flags &
  typeof counters &
  Handles &
  typeof surroundings &
  PageOperations &
  Operations;
