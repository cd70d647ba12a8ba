import type { Clip } from "../../kit/clip.ts";
import type { Shown } from "../../kit/node.ts";
import { apply, identity, invert, type Matrix, multiply, type Point } from "../../kit/spot.ts";
import { type Figure, flying, type Things } from "./flight.ts";
import { gazing } from "./gazing.ts";
import { hanging } from "./hanging.ts";
import { goingHome } from "./home.ts";
import { lean, steadied } from "./leaning.ts";
import { nod } from "./nodding.ts";
import {
  type Children,
  drawnAt,
  drawnOf,
  frameOf,
  further,
  hands,
  jointOf,
  nameOf,
  type Seen,
  wayOf,
} from "./passage.ts";
import { placeOf } from "./touching.ts";

/**
 * In every tick: whoever strikes another pose gets there in a moment, with all that both poses have; so does who is taken
 * up or set down. Bubbles only show pictures.
 */
export function settling(scene: Clip, bubbles: readonly Shown[] = [], carried?: () => Shown | undefined): () => void {
  const fly = flying();
  const hangs = hanging();
  const gaze = gazing();
  const goHome = goingHome();
  let tick = 0;
  let before: readonly Figure[] = [];
  let inHand: { twin?: Shown; things: Things } = { things: new Map() };
  return () => {
    const now: Figure[] = [];
    const things: Shown[] = [];
    const twin = carried?.();
    gaze.watch(twin && placeOf(twin));
    for (const child of scene.children) {
      if (bubbles.includes(child)) continue;
      const found: Figure[] = [];
      settle(child, identity, { before, figures: found, hangs, tick, gaze: child === twin ? undefined : gaze });
      const isCarried = child === twin;
      now.push(...found.map((figure) => Object.assign(figure, { isCarried })));
      if (!found.length && !isCarried && child.x > 0 && child.x < 800) things.push(child);
    }
    hangs.endTick();
    tick++;
    const brought: Things = inHand.twin === twin ? new Map() : inHand.things;
    fly(before, now, brought);
    goHome(things, before, now, brought);
    for (const figure of before) figure.was = undefined;
    before = now;
    inHand = { twin, things: thingsOf(twin, now) };
  };
}

/** A thing in a twin is known by its name, or by that of the part which it becomes. People have a way of their own. */
function thingsOf(twin: Shown | undefined, figures: readonly Figure[]): Things {
  if (twin?.kind !== "clip" || figures.some(({ isCarried }) => isCarried)) return new Map();
  const clips = [twin, ...twin.children].filter(({ kind }) => kind === "clip");
  const names = clips.map((clip) => clip.slot ?? nameOf(clip));
  const single = clips.filter((_, index) => names.indexOf(names[index]) === names.lastIndexOf(names[index]));
  return new Map(single.map((clip) => [clip.slot ?? nameOf(clip), { clip, place: clip.matrixOnStage }]));
}

interface Tick {
  before: readonly Figure[];
  figures: Figure[];
  hangs: ReturnType<typeof hanging>;
  gaze?: ReturnType<typeof gazing>;
  tick: number;
}

/** `outside` leads from what holds the clip to the scene. */
function settle(clip: Shown, outside: Matrix, now: Tick): void {
  if (clip.kind !== "clip" || !clip.visible || clip.alpha <= 0) return;
  const leans = lean(clip, now.tick);
  const above = multiply(outside, clip.late ?? clip.spot.matrix);
  if (clip.children.some(({ slot }) => slot)) {
    const figure = posed(clip, above, now.before);
    nod(figure, now.tick);
    now.figures.push(figure);
  }
  for (const child of clip.children) {
    if (leans) steadied(child, leans);
    now.gaze?.turn(child, above);
    if (child.hangs) now.hangs.swing(child, above);
    settle(child, above, now);
  }
}

/** Puts the children of a figure's clip where they are seen in this tick. */
function posed(clip: Clip, above: Matrix, before: readonly Figure[]): Figure {
  const { frame } = clip;
  const children = byPart(clip);
  const last = before.find((figure) => figure.clip === clip);
  const playsOn = last && (last.frame === frame || last.frame + 1 === frame);
  const was = playsOn ? last : sameHead(children, above, before);
  const old = was?.parts;
  const back = invert(above) ?? identity;
  const parts = new Map<string, Seen>();
  const put = (key: string, child: Shown) => {
    if (parts.has(key)) return;
    const way = playsOn ? further(old?.get(key)?.way) : old && wayOf(key, children, old, back);
    const leader = children.get(way?.with ?? "");
    if (leader) put(way!.with!, leader);
    child.late = way && drawnAt(child, way, leader);
    child.aloft = false;
    parts.set(key, { child, frame: frameOf(child), spot: child.spot, late: child.late, above, way });
  };
  for (const [key, child] of children) put(key, child);
  for (const key of hands) for (const thing of inside(parts.get(key))) parts.set(nameOf(thing.child), thing);
  return { clip, frame, parts, was, isCarried: false };
}

/** Some drawings of a hand hold a thing. */
function inside(hand: Seen | undefined): Seen[] {
  if (hand?.child.kind !== "clip") return [];
  const above = drawnOf(hand);
  const things = hand.child.children.filter(({ kind }) => kind === "clip");
  return things.map((child) => ({ child, frame: 0, spot: child.spot, above }));
}

/** Parts by their slots, things by their names. Outlines belong to what they are drawn on: they stay where they are told. */
function byPart(clip: Clip): Children {
  const children = new Map<string, Shown>();
  for (const child of clip.children) {
    if (child.kind === "shape") continue;
    let key = child.slot ?? nameOf(child);
    while (children.has(key)) key += " more";
    children.set(key, child);
  }
  return children;
}

/** Pixels of the scene that a head may move at once. Farther away it is somebody else's, or a cut. */
const reach = 60;

/** The figure whose head (or hindmost part) was nearest to this one's, as large and turned the same way: the same one. */
function sameHead(children: Children, above: Matrix, before: readonly Figure[]): Figure | undefined {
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
    const far = distance(joint, jointOf(seen));
    if (far < nearest) [nearest, found] = [far, figure];
  }
  return found;
}

const distance = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);
/** Less than nothing where something stands mirrored. */
const areaOf = ([a, b, c, d]: Matrix) => a * d - b * c;
