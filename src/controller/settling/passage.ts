import type { Shown } from "../../kit/node.ts";
import { apply, identity, invert, type Matrix, multiply, type Point, type Spot } from "../../kit/spot.ts";
import { arms } from "../../words/figure.ts";
import { nameOf } from "./cast.ts";
import { isHeldBy, liesOn } from "./touching.ts";
import { shortWay, turnedAbout, turnOf } from "./turns.ts";

type Children = ReadonlyMap<string, Shown>;

/** A part as it stood in the last tick. */
export interface Seen {
  child: Shown;
  frame: number;
  spot: Spot;
  late?: Matrix;
  /** From the clip that held it to the scene. */
  above: Matrix;
  way?: Way;
}

/** As it was drawn in the scene, and the point about which it turned there. */
export const drawnOf = ({ above, late, spot }: Seen) => multiply(above, late ?? spot.matrix);
export const jointOf = (seen: Seen) => apply(drawnOf(seen), pivotOf(seen.spot));

/** How a part gets from where it was seen to where its new pose has it. */
interface Way {
  ticks: number;
  /** How far away it was, and turned by how much. */
  from?: Point & { turn: number };
  /** The part that takes it along: the arm on which it hangs, the hand that holds it, or the face on which it lies. */
  with?: string;
  how?: "hangs" | "held" | "lies";
}

/** How much of the way is still before it, tick by tick. */
const ahead = [0.6, 0.25, 0.06];

export function further(way: Way | undefined): Way | undefined {
  return way && way.ticks + 1 < ahead.length ? { ...way, ticks: way.ticks + 1 } : undefined;
}

/** Which of its drawings a part shows, where its pose holds it on one. */
export const frameOf = (child: Shown) => (child.kind === "clip" && child.held ? child.frame : 0);
const pivotOf = ({ pivotX, pivotY }: Spot): Point => ({ x: pivotX, y: pivotY });

export const hands = ["leftHand", "rightHand", "nearHand", "farHand"];
/** Some poses draw her legs as one piece. */
const isLeg = (key: string) => /^legs$|(Thigh|Shin|Foot)$/.test(key);

/** `back` leads from the scene into the clip that holds the children. */
export function wayOf(key: string, children: Children, old: ReadonlyMap<string, Seen>, back: Matrix): Way | undefined {
  const child = children.get(key)!;
  const seen = old.get(key);
  const isSame = seen && nameOf(seen.child) === nameOf(child) && seen.frame === frameOf(child);
  const from = seen && wayFrom(seen, child.spot, isSame === true, back);
  const arm = arms.find((pieces) => pieces.includes(key));
  if (arm) {
    // Some poses draw a whole arm as one piece.
    if (old.has(arm[0]) !== children.has(arm[0])) return undefined;
    const [holder] = arm
      .slice(0, arm.indexOf(key))
      .reverse()
      .filter((piece) => children.has(piece));
    // A hand that is drawn differently turns with its arm.
    const turnsAlong = holder && !isSame && /Hand|Palm/.test(key);
    return { ticks: 0, from: turnsAlong ? undefined : from, with: holder, how: "hangs" };
  }
  if (isSame) return { ticks: 0, from };
  if (!seen && isLeg(key)) return undefined;
  const hand = hands.find((slot) => !seen && isHeldBy(child, children.get(slot)));
  if (hand) return { ticks: 0, with: hand, how: "held" };
  const head = children.has("face") ? "face" : "head";
  if (key !== head && liesOn(child, children.get(head))) return { ticks: 0, with: head, how: "lies" };
  const isNear = from && Math.hypot(from.x, from.y) < 45 && Math.abs(from.turn) < 0.5;
  return isNear ? { ticks: 0, from } : undefined;
}

/** Two drawings of one part are compared by the point about which they turn. */
function wayFrom(seen: Seen, spot: Spot, isSame: boolean, back: Matrix): Way["from"] {
  const was = multiply(back, drawnOf(seen));
  const { x, y } = apply(was, pivotOf(isSame ? spot : seen.spot));
  return { x: x - spot.x, y: y - spot.y, turn: shortWay(turnOf(was) - turnOf(spot.matrix)) };
}

/** Where it is drawn on its way; nothing: in its place. */
export function drawnAt({ spot }: Shown, { ticks, from, how }: Way, leader?: Shown): Matrix | undefined {
  const left = ahead[ticks];
  const turn = (from?.turn ?? 0) * left;
  if (!leader?.late) return from && shifted(spot, { x: from.x * left, y: from.y * left }, turn);
  const along = multiply(leader.late, invert(leader.spot.matrix) ?? identity);
  if (how === "lies") return multiply(along, spot.matrix);
  if (how === "held") return shifted(spot, shift(along, leader.spot), 0);
  return shifted(spot, shift(along, spot), from ? turn : turnOf(along));
}

function shift(along: Matrix, point: Point): Point {
  const { x, y } = apply(along, point);
  return { x: x - point.x, y: y - point.y };
}

function shifted(spot: Spot, by: Point, turn: number): Matrix {
  return multiply([1, 0, 0, 1, by.x, by.y], multiply(turnedAbout(spot, turn), spot.matrix));
}
