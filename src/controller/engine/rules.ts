import type { PointerEvent } from "../../kit/pointer.ts";
import type { Operations } from "../../page/record.ts";
import type { Scene, ScenePart } from "../../page/scene.ts";
import type { Step } from "./steps.ts";

/** An object of the scene, or one inside it: "mom.mhit". */
export type Place = ScenePart | `${ScenePart}.${string}`;

/** What happens in the scene. */
export type Effect = (scene: Scene) => void;

export interface Moods {
  /** By the ending of their labels: the moods that she leaves for a worse one only while her own request is up. */
  ladders: Readonly<Record<string, readonly ("watch" | "tense")[]>>;
  /** Under this request of hers she stays "normal". */
  calmUnder?: string;
}

/** All that makes a level out of its scene. */
export interface LevelRules {
  /** Pemmi's place when the level begins. */
  pemmi: ScenePart;
  /** Objects that answer for taps as a whole, under their own names. */
  tappable: readonly Place[];
  /** Areas that take no taps until somebody opens them. */
  shut: readonly Place[];
  /** Others that are known by name. */
  named?: readonly Place[];
  hidden?: readonly Place[];
  /** Characters and effects whose time comes later. */
  away: readonly ScenePart[];
  /** Puts up the first request. */
  begin: Effect;
  /** All that is asked for, in the order in which it is. */
  story: readonly Step[];
  moods: Moods;
  /** Ticks from the moment when she is happy to the end of the level. */
  happyTicks: number;
  eachTick?: Effect;
  /** For levels in which one rubs: the moves of the pointer, sixty a second at most. */
  moves?: (move: PointerEvent, scene: Scene) => void;
  /** Areas that are rubbed twice as fast by a press that began on them: each of its moves comes twice. */
  rubbed?: readonly Place[];
  /** A press, whatever else comes of it: for a child that taps where it should rub. */
  touched?: (press: PointerEvent, scene: Scene) => void;
  /** What only this level's clips call. */
  operations?: Partial<Operations>;
}
