import { page } from "../../page/record.ts";
import type { Scene, ScenePart, Thing } from "../../page/scene.ts";
import type { Effect, PickUp } from "./rules.ts";

/** A thing and what the pointer carries in its place. */
export const withTwin = (name: Thing): ScenePart[] => [name, `D${name}`];

/** A thing that the child takes. */
export const thing = (name: Thing) =>
  ({ tap: name, carry: `D${name}`, from: name, clicks: true }) satisfies Partial<PickUp>;

/** Pemmi is carried to another place, which opens for her. */
export const pemmiTo = (place: ScenePart) =>
  ({
    carry: "Dbaby",
    hidesBubble: true,
    then: (scene: Scene) => {
      pemmiDoes("blank");
      scene[place].takesTaps = true;
    },
  }) satisfies Partial<PickUp>;

export function pemmiDoes(label: string): void {
  page.currentBaby.gotoAndStop(label);
}

/** She is at another place now. */
export const pemmiAt =
  (place: "pemmi1" | "pemmi2" | "pemmi3" | "pemmi4", label: string): Effect =>
  (scene) => {
    page.currentBaby = scene[place];
    pemmiDoes(label);
  };
