import type { Clip } from "../../../kit/clip.ts";
import type { Shown } from "../../../kit/node.ts";
import { identity, invert, type Matrix, multiply } from "../../../kit/spot.ts";
import type { Scene } from "../../../page/scene.ts";
import { softly } from "../../settling/flight.ts";
import { state } from "../../state.ts";

/** A left or a right hand as it was last seen, and where it had set out so many ticks before. */
interface Hand {
  clip: Clip;
  at: Matrix;
  from: Matrix;
  ticks: number;
  leaves: boolean;
}

/** All hands that are drawn somewhere in a clip. */
function handsIn(shown: Shown): Clip[] {
  if (shown.kind !== "clip" || !shown.visible) return [];
  if (!shown.track.name.startsWith("bighandcursorcopy2")) return shown.children.flatMap(handsIn);
  return shown.children.length ? [shown] : [];
}

const isLeft = (hand: Clip) => {
  const [a, b, c, d] = hand.matrixOnStage;
  return a * d < b * c;
};

/** Below the stage, where whoever helps Pemmi's mother sits. */
const away = ([a, b, c, d, x]: Matrix): Matrix => [a, b, c, d, x + 30, 600];

const between = (from: Matrix, to: Matrix, part: number) =>
  to.map((number, index) => number + (from[index] - number) * part) as unknown as Matrix;

const seen = new WeakMap<Scene, Map<boolean, Hand>>();

/** The hands that rub Pemmi come from below the stage, glide from place to place, and leave when they are done. */
export function moveHands(scene: Scene): void {
  const { pemmi3, oilAnim, Dmovehand } = scene;
  const last = seen.get(scene) ?? new Map<boolean, Hand>();
  seen.set(scene, last);
  const pouring = handsIn(oilAnim);
  const there = [...pouring, ...handsIn(pemmi3), ...(state.dragObject === Dmovehand ? handsIn(Dmovehand) : [])];
  for (const side of [true, false]) {
    const isThisSide = (hand: Clip) => isLeft(hand) === side;
    const was = last.get(side);
    const needed = there.find(isThisSide);
    // The child's own hands, free now, show them as they leave.
    const clip = needed ?? (was && handsIn(Dmovehand).find(isThisSide));
    if (was && was.clip !== clip) was.clip.late = undefined;
    if (!clip) continue;
    const leaves = !needed;
    const goesOn = was?.clip === clip && was.leaves === leaves;
    const from = goesOn ? was.from : (was?.at ?? away(clip.matrixOnStage));
    const goal = leaves ? away(from) : clip.matrixOnStage;
    const ticks = goesOn ? was.ticks + 1 : 0;
    const isThere = ticks >= softly.length || pouring.includes(clip);
    const at = isThere ? goal : between(from, goal, softly[ticks]);
    clip.late = isThere ? undefined : multiply(invert(clip.parent!.matrixOnStage) ?? identity, at);
    if (isThere && leaves) last.delete(side);
    else last.set(side, { clip, at, from, ticks, leaves });
  }
}
