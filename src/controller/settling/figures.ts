import type { Clip } from "../../kit/clip.ts";
import type { Shown } from "../../kit/node.ts";
import { apply, identity, invert, type Matrix, multiply } from "../../kit/spot.ts";
import { castOf, nameOf } from "./cast.ts";
import { drawnAt, drawnOf, frameOf, further, hands, jointOf, type Seen, wayOf } from "./passage.ts";
import { areaOf } from "./turns.ts";

/** A clip of parts, as it was seen in a tick. */
export interface Figure {
  clip: Clip;
  frame: number;
  parts: ReadonlyMap<string, Seen>;
  /** The same character in the tick before. */
  was?: Figure;
  /** Which frame the mouth shows, and how much the head underlines what is said: from 0 to 1. */
  mouth?: number;
  eager?: number;
  /** It belongs to what the pointer carries. */
  isCarried: boolean;
}

/** Puts the children of a figure's clip where they are seen in this tick. `above` leads from the clip to the scene. */
export function posed(clip: Clip, above: Matrix, before: readonly Figure[], isCarried: boolean): Figure {
  const { frame } = clip;
  const children = castOf(clip).parts;
  const last = before.find((figure) => figure.clip === clip);
  const playsOn = last && (last.frame === frame || last.frame + 1 === frame);
  const was = playsOn ? last : sameHead(children, above, before);
  const old = was?.parts;
  const back = playsOn ? identity : (invert(above) ?? identity);
  const parts = new Map<string, Seen>();
  const put = (key: string, child: Shown) => {
    if (parts.has(key)) return;
    const way = playsOn ? further(old?.get(key)?.way) : old && wayOf(key, children, old, back);
    const leader = way?.with ? children.get(way.with) : undefined;
    if (leader) put(way!.with!, leader);
    child.late = way && drawnAt(child, way, leader);
    child.aloft = false;
    parts.set(key, { child, frame: frameOf(child), spot: child.spot, late: child.late, above, way });
  };
  for (const [key, child] of children) put(key, child);
  for (const key of hands) for (const thing of inside(parts.get(key))) parts.set(nameOf(thing.child), thing);
  return { clip, frame, parts, was, isCarried };
}

/** Some drawings of a hand hold a thing. */
function inside(hand: Seen | undefined): Seen[] {
  if (hand?.child.kind !== "clip") return [];
  const things = hand.child.children.filter(({ kind }) => kind === "clip");
  return things.map((child) => ({ child, frame: 0, spot: child.spot, above: drawnOf(hand) }));
}

/** Pixels of the scene that a head may move at once. Farther away it is somebody else's, or a cut. */
const reach = 60;

/** The figure whose head (or hindmost part) was nearest to this one's, as large and turned the same way: the same one. */
function sameHead(children: ReadonlyMap<string, Shown>, above: Matrix, before: readonly Figure[]): Figure | undefined {
  const [[first]] = children;
  const slot = ["face", "head"].find((name) => children.has(name)) ?? first;
  const head = children.get(slot)!;
  const place = multiply(above, head.spot.matrix);
  const joint = apply(above, head.spot);
  let [nearest, found]: [number, Figure | undefined] = [reach, undefined];
  for (const figure of before) {
    const seen = figure.parts.get(slot);
    const growth = seen ? areaOf(place) / areaOf(drawnOf(seen)) : 0;
    if (!seen || growth < 0.65 || growth > 1.55) continue;
    const { x, y } = jointOf(seen);
    const far = Math.hypot(joint.x - x, joint.y - y);
    if (far < nearest) [nearest, found] = [far, figure];
  }
  return found;
}
