import type { Scene } from "../../../page/scene.ts";
import { state } from "../../state.ts";

/** Where somebody is in the room, and how large there: further back one is smaller. */
type Place = readonly [x: number, size: number];

const chocolate: Place = [230.5, 0.607];
const milk: Place = [352.6, 0.565];
const chair: Place = [533.5, 0.475];
const floor: Place = [594.6, 0.545];

/** For each frame of a twin: how large it is drawn, and the places between which it is carried, from left to right. */
const ways = {
  Dbaby: [
    { drawn: 0.927, places: [chocolate, chair] },
    { drawn: 1, places: [milk, chair, floor] },
    { drawn: 0.96, places: [chocolate, milk] },
  ],
  Dmom: [
    {
      drawn: 1,
      places: [
        [502, 1.048],
        [671.1, 0.882],
      ],
    },
  ],
} satisfies Record<string, readonly { drawn: number; places: Place[] }[]>;

function sizeAt(x: number, places: readonly Place[]): number {
  const after = places.findIndex(([at]) => at > x);
  if (after === 0) return places[0][1];
  if (after < 0) return places[places.length - 1][1];
  const [[left, before], [right, then]] = [places[after - 1], places[after]];
  return before + ((then - before) * (x - left)) / (right - left);
}

/** Whoever is carried through the room is as large as somebody who stands there. */
export function sizesCarried(scene: Scene): void {
  for (const who of ["Dbaby", "Dmom"] as const) {
    const twin = scene[who];
    if (state.dragObject !== twin) continue;
    const { drawn, places } = ways[who][twin.frame];
    const size = sizeAt(twin.x, places) / drawn;
    twin.scaleX = Math.sign(twin.scaleX) * size;
    twin.scaleY = size;
  }
}
