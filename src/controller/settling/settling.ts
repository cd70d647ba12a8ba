import type { Clip } from "../../kit/clip.ts";
import type { Shown } from "../../kit/node.ts";
import { identity, type Matrix, multiply } from "../../kit/spot.ts";
import { castOf, nameOf } from "./cast.ts";
import { type Figure, posed } from "./figures.ts";
import { flying, type Things } from "./flight.ts";
import { gazing } from "./gazing.ts";
import { hanging } from "./hanging.ts";
import { goingHome } from "./home.ts";
import { nod } from "./nodding.ts";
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
      const isCarried = child === twin;
      const others = now.length;
      settle(child, identity, { before, now, hangs, tick, isCarried, gaze: isCarried ? undefined : gaze });
      const isThing = now.length === others && !isCarried;
      if (isThing && child.x > 0 && child.x < 800) things.push(child);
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
  now: Figure[];
  hangs: ReturnType<typeof hanging>;
  /** Nobody looks at what is carried from inside of it. */
  gaze?: ReturnType<typeof gazing>;
  isCarried: boolean;
  tick: number;
}

/** `outside` leads from what holds the clip to the scene. */
function settle(clip: Shown, outside: Matrix, at: Tick): void {
  if (clip.kind !== "clip" || !clip.visible || clip.alpha <= 0) return;
  const { isFigure, lively } = castOf(clip);
  if (!isFigure && !lively.length) return;
  const above = multiply(outside, clip.late ?? clip.spot.matrix);
  if (isFigure) {
    const figure = posed(clip, above, at.before, at.isCarried);
    nod(figure, at.tick);
    at.now.push(figure);
  }
  for (const child of lively) {
    at.gaze?.turn(child, above);
    if (child.hangs) at.hangs.swing(child, above);
    settle(child, above, at);
  }
}
