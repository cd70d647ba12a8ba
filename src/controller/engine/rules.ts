import type { PointerEvent } from "../../kit/pointer.ts";
import type { Operations } from "../../page/record.ts";
import type { Scene, ScenePart } from "../../page/scene.ts";
import type { Asked } from "./bubbles.ts";

/** An object of the scene, or one inside it: "mom.mhit". */
export type Place = ScenePart | `${ScenePart}.${string}`;

/** What happens in the scene when a step is right. */
export type Effect = (scene: Scene) => void;

interface Case {
  /** The request that this answers. */
  asked: Asked;
  /** Something else that must be so. */
  when?: (scene: Scene) => boolean;
}

/** A tap is all that is asked. */
export interface Tap extends Case {
  tap: string;
  /** What else a child may tap that sees the bubble. */
  orTap?: string;
  then: Effect;
}

/** A tap lets the pointer carry something. */
export interface PickUp extends Case {
  tap: string;
  orTap?: string;
  carry: ScenePart;
  /** What leaves its place: it is hidden, or shows the frame `taken`. */
  from?: Place;
  taken?: number;
  /** The bubble goes at once, not with the drop. */
  hidesBubble?: boolean;
  clicks?: boolean;
  then?: Effect;
}

/** What is carried is set down at the right place. */
export interface Drop extends Case {
  carried: ScenePart;
  on: Place;
  /** Whom or what it is for in a child's eyes, if that is something else: it may be brought there as well. */
  orOn?: Place | readonly Place[];
  then: Effect;
}

/** What is carried is used more than once, or in a way of its own: the press decides. */
export interface Use extends Case {
  carried: ScenePart;
  use: (press: PointerEvent, scene: Scene) => void;
}

/** The frame on which the guide hand helps, and what can be tapped from then on. */
export type Help = number | { frame?: number; then: Effect };

export interface Guide {
  /** By request, hers and her mother's. */
  pemmi: Readonly<Record<string, Help>>;
  mother: Readonly<Record<string, Help>>;
  /** While something is carried; the first row that fits counts, or all of them do. */
  carried: readonly { twin?: ScenePart; asked: Asked; help: Help }[];
  allCarried?: boolean;
}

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
  prepare?: Effect;
  /** Characters and effects whose time comes later. */
  away: readonly ScenePart[];
  /** Puts up the first request. */
  begin: Effect;
  taps: readonly Tap[];
  pickUps: readonly PickUp[];
  drops: readonly (Drop | Use)[];
  guide: Guide;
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
