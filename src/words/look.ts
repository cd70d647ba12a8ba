import { type Look, scalesOf } from "../kit/definition.ts";

/** x and y. */
export type Point = readonly [number, number];

/** Where a point goes that turns about another one, clockwise. */
export function turnedPoint([x, y]: Point, [aboutX, aboutY]: Point, degrees: number): Point {
  const [sin, cos] = [Math.sin((degrees * Math.PI) / 180), Math.cos((degrees * Math.PI) / 180)];
  const [right, down] = [x - aboutX, y - aboutY];
  return [aboutX + right * cos - down * sin, aboutY + right * sin + down * cos];
}

/** A look with changes. What it newly says of turning, or of how the child plays, replaces all that was said of it. */
export function changed(look: Look, change: Look): Look {
  const { turn, skew, still, follows, once, plays, ...rest } = look;
  const turns = change.turn !== undefined || change.skew !== undefined;
  const says = change.still !== undefined || change.follows !== undefined || change.plays;
  return { ...rest, ...(turns ? {} : { turn, skew }), ...(says ? {} : { still, follows, once, plays }), ...change };
}

/** How a part leaves its place: how far it goes, by how much it turns and grows, and which opacity or pivot it reaches. */
export interface Move {
  right?: number;
  up?: number;
  turn?: number;
  /** 1.01 swells it by a hundredth, whatever its size. */
  scale?: Look["scale"];
  pivot?: Look["pivot"];
  alpha?: number;
}

/** Where a part stands after a move from its place. */
export function moved(look: Look, { right, up, turn, scale, ...reached }: Move): Look {
  const stands: Look = { ...reached };
  if (right !== undefined) stands.x = (look.x ?? 0) + right;
  if (up !== undefined) stands.y = (look.y ?? 0) - up;
  if (turn !== undefined) {
    const [horizontal, vertical] = skewOf(look);
    stands.skew = [horizontal + turn, vertical + turn];
  }
  if (scale !== undefined) {
    const [[across, along], [wider, longer]] = [scalesOf(look.scale), scalesOf(scale)];
    stands.scale = [across * wider, along * longer];
  }
  return stands;
}

/** The move that turns a part about a point of the figure and then takes it further. */
export function turnedAbout(
  about: Point,
  { x = 0, y = 0 }: Look,
  { turn = 0, right = 0, up = 0, ...reached }: Move,
): Move {
  const [newX, newY] = turnedPoint([x, y], about, turn);
  return { ...reached, turn, right: right + newX - x, up: up + y - newY };
}

/** Where several parts stand after a move that they make as one: turned and scaled about a point of the figure. */
export function movedAsOne<Slot extends string>(parts: Record<Slot, Look>, about: Point, move: Move) {
  const [across, along] = scalesOf(move.scale);
  const looks = Object.entries<Look>(parts).map(([slot, look]) => {
    const x = about[0] + ((look.x ?? 0) - about[0]) * across;
    const y = about[1] + ((look.y ?? 0) - about[1]) * along;
    return [slot, moved({ ...look, x, y }, turnedAbout(about, { x, y }, move))];
  });
  return Object.fromEntries(looks) as Record<Slot, Look>;
}

export const skewOf = ({ turn = 0, skew = [turn, turn] }: Look): readonly [number, number] => skew;

/** The same look, mirrored left to right. */
export function mirrored(look: Look): Look {
  const { turn, ...rest } = look;
  const [horizontal, vertical] = skewOf(look);
  return { ...rest, skew: [horizontal, vertical + 180] };
}
