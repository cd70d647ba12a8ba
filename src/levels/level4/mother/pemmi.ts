import { type Key, type Layer, type Look, layer } from "../../../kit/definition.ts";
import { motherRightReach } from "../../../rigs/mother/arms.ts";
import type { Point } from "../../../words/look.ts";

/** Pemmi as her mother's clips show her: just where she stands in the room herself. */
export const pemmi = (shows: string, look: Look = {}, ...keys: Key[]): readonly Layer[] => [
  layer(shows, { x: 80.3, y: 125.8, scale: 0.47, pivot: [0, -0.3], ...look }, ...keys),
  layer("shadow0001", { x: 87.1, y: 242.3, scale: [0.47, 0.548] }),
];

/** The mother's free arm, its hand hanging down on Pemmi's head. */
export function handOn(wrist: Point, turn: number) {
  const arm = motherRightReach({ wrist });
  return { ...arm, rightHand: { ...arm.rightHand, pivot: [10, -9], skew: [turn, turn] } as const };
}
