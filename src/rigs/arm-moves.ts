import type { Look } from "../kit/definition.ts";
import { once } from "../kit/once.ts";
import { type Point, turnedPoint } from "../words/look.ts";
import type { Sway } from "../words/sway.ts";
import { farReach, nearReach, type Reach } from "./arms.ts";

/** How the sitting mother holds an arm. Her hand's turn: 0 points its fingers up. */
export interface Hold {
  elbow: Point;
  wrist: Point;
  hand: number;
  /** How far she has risen since: elbow and wrist are those of her usual height. */
  risen?: number;
}

/** She sets out on `from` (at once, if nothing is said) and arrives on `there`. */
export interface Goal extends Partial<Hold> {
  from?: number;
  there: number;
}

type Arm<Slot extends string> = Record<Slot, Look>;

/** A forearm that points at the viewer looks short, but not thin. */
const notThin = ({ scale, ...look }: Look): Look =>
  Array.isArray(scale) ? { ...look, scale: [Math.max(0.5, scale[0]), scale[1]] } : { ...look, scale };

function path<Slot extends string>(reach: (reach: Reach) => Arm<Slot>, hand: NoInfer<Slot>) {
  const bent = ({ elbow, wrist, hand: turn, risen = 0 }: Hold): Arm<Slot> => {
    const rise = ([x, y]: Point): Point => [x, y - risen];
    const looks = reach({ elbow: rise(elbow), wrist: rise(wrist), shoulder: [0, -risen] });
    for (const slot of Object.keys(looks) as Slot[]) looks[slot] = notThin(looks[slot]);
    return { ...looks, [hand]: { ...looks[hand], skew: [turn, turn] } };
  };
  return (first: Hold, ...goals: readonly Goal[]): { parts: Arm<Slot>; sways: Sway<Slot>[] } => {
    const parts = bent(first);
    const sways: Sway<Slot>[] = [];
    let [stands, frame, looks] = [first, 0, () => parts];
    for (const { from = frame, there, ...changes } of goals) {
      const goal = { ...stands, ...changes };
      // Several short steps: in a single long one the joints would part on the way.
      const steps = Math.ceil((there - from) / 2);
      for (let step = 1; step <= steps; step++) {
        const [start, before] = [stands, looks];
        const arrives = Math.round(from + ((there - from) * step) / steps);
        const part = (arrives - from) / (there - from);
        const now = once(() => unwound(bent(between(start, goal, part)), before()));
        looks = now;
        sways.push({
          from: step === 1 ? from : 0,
          there: arrives,
          get parts() {
            return now();
          },
        });
      }
      [stands, frame] = [goal, there];
    }
    return { parts, sways };
  };
}

/** On the way her forearm turns about the elbow, the short way round. */
function between(one: Hold, other: Hold, part: number): Hold {
  const mix = (from: number, to: number) => from + (to - from) * part;
  const [from, to] = [forearmOf(one), forearmOf(other)];
  const turn = to.turn - from.turn;
  const angle = from.turn + (turn - 2 * Math.PI * Math.round(turn / (2 * Math.PI))) * part;
  const length = mix(from.length, to.length);
  const elbow: Point = [mix(one.elbow[0], other.elbow[0]), mix(one.elbow[1], other.elbow[1])];
  return {
    elbow,
    wrist: [elbow[0] + length * Math.cos(angle), elbow[1] + length * Math.sin(angle)],
    hand: mix(one.hand, other.hand),
    risen: mix(one.risen ?? 0, other.risen ?? 0),
  };
}

function forearmOf({ elbow, wrist }: Hold) {
  const [right, down] = [wrist[0] - elbow[0], wrist[1] - elbow[1]];
  return { length: Math.hypot(right, down), turn: Math.atan2(down, right) };
}

/** The same looks, a full circle more or less where they would else turn the long way round from those before. */
function unwound<Slot extends string>(looks: Arm<Slot>, before: Arm<Slot>): Arm<Slot> {
  const entries = Object.entries<Look>(looks).map(([slot, look]) => {
    const [across = 0, along = 0] = look.skew ?? [];
    const circles = Math.round((across - (before[slot as Slot].skew?.[0] ?? 0)) / 360) * 360;
    return [slot, { ...look, skew: [across - circles, along - circles] }];
  });
  return Object.fromEntries(entries);
}

/**
 * The sitting mother's near arm, which goes from one hold to the next with its joints closed.
 * Spread `parts` into a pose's parts and `sways` into its sways. Her shoulder is on 28,-58; either piece is about 42 long.
 */
export const nearArm = path(nearReach, "nearHand");

/** The same for her far arm, at the viewer's left: its shoulder is on -15,-57, its forearm up to 46 long. */
export const farArm = path(farReach, "farHand");

/** Her hands at rest: in her lap; with her son, on his tummy and round his shoulder. */
export const inLap: Hold = { elbow: [41, -18], wrist: [22, 23], hand: -112 };
export const onTummy: Hold = { elbow: [45, -20], wrist: [38, 15], hand: -84 };
export const roundShoulder: Hold = { elbow: [-45, -27], wrist: [1, -24], hand: 112 };

/** The middle of her hand, where a thing lies that she holds; it turns as she turns her hand from upright. */
export function inHand({ wrist: [x, y], hand }: Hold, along = 14): Look {
  const [middleX, middleY] = turnedPoint([x, y - along], [x, y], hand);
  return { x: middleX, y: middleY, turn: hand };
}
