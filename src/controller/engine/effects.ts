import type { Clip } from "../../kit/clip.ts";
import { page } from "../../page/record.ts";
import type { Scene, ScenePart, Thing } from "../../page/scene.ts";
import { playSound } from "../../page/sound.ts";
import { park, takesTaps } from "../../words/props.ts";
import type { Effect } from "./rules.ts";
import type { Take } from "./steps.ts";

/** A thing and what the pointer carries in its place. */
export const withTwin = (name: Thing): ScenePart[] => [name, `D${name}`];

/** A thing that the child takes. */
export const thing = (name: Thing) =>
  ({ on: name, carry: `D${name}`, from: name, clicks: true }) satisfies Partial<Take>;

interface Leaving {
  /** The frame of the twin that shows her as she is now. */
  look?: number;
  /** She won't come back to where she was. */
  forGood?: boolean;
}

const carried = (twin: "Dbaby" | "Dmom", who: (scene: Scene) => Clip, to: ScenePart, leaving: Leaving = {}) =>
  ({
    carry: twin,
    hidesBubble: true,
    then: (scene: Scene) => {
      const { look, forGood } = leaving;
      if (look !== undefined) scene[twin].gotoAndStop(look);
      who(scene).gotoAndStop("blank");
      if (forGood) park(who(scene));
      takesTaps(scene[to]);
    },
  }) satisfies Partial<Take>;

/** Pemmi is carried to another place, which opens for her. */
export const pemmiTo = (to: ScenePart, leaving?: Leaving) => carried("Dbaby", () => page.currentBaby, to, leaving);

/** So is her mother. */
export const motherTo = (to: ScenePart, from: "mom1" | "mom2", leaving?: Leaving) =>
  carried("Dmom", (scene) => scene[from], to, leaving);

export function pemmiDoes(label: string): void {
  page.currentBaby.gotoAndStop(label);
}

/** Somebody comes or goes. */
export function appears(): void {
  page.appearSND = playSound("AppearSound");
}

/** She is at another place now. */
export const pemmiAt =
  (place: "pemmi1" | "pemmi2" | "pemmi3" | "pemmi4", label: string): Effect =>
  (scene) => {
    page.currentBaby = scene[place];
    pemmiDoes(label);
  };
