import type { Scene, ScenePart } from "../../page/scene.ts";
import { state } from "../state.ts";

/** Where somebody is in the room, and how large there: further back one is smaller. */
export type Standpoint = readonly [x: number, size: number];

/** How large a frame of a twin is drawn, and the places between which it is carried, from left to right. */
interface Carried {
  drawn: number;
  places: readonly Standpoint[];
}

function sizeAt(x: number, places: readonly Standpoint[]): number {
  const after = places.findIndex(([at]) => at > x);
  if (after === 0) return places[0][1];
  if (after < 0) return places[places.length - 1][1];
  const [[left, before], [right, then]] = [places[after - 1], places[after]];
  return before + ((then - before) * (x - left)) / (right - left);
}

/** Whoever is carried through the room is as large as somebody who stands there. For each frame of a twin one row. */
export const sizesCarried = (twins: Partial<Record<ScenePart, readonly Carried[]>>) => (scene: Scene) => {
  for (const [name, frames] of Object.entries(twins)) {
    const twin = scene[name as ScenePart];
    if (state.dragObject !== twin) continue;
    const { drawn, places } = frames[twin.frame];
    const size = sizeAt(twin.x, places) / drawn;
    twin.scaleX = Math.sign(twin.scaleX) * size;
    twin.scaleY = size;
  }
};
