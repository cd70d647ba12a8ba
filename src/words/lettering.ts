import {
  at,
  type ClipDefinition,
  clip,
  type Layer,
  type Look,
  layer,
  type ShapeDefinition,
  scalesOf,
  shape,
} from "../kit/definition.ts";
import type { Effect } from "../kit/effects.ts";
import { onlyOn } from "./drawings.ts";
import { drawnFor, letters } from "./letters.ts";

/** A row of text as an outline whose pen starts at 0,0, and its width. */
export function row(text: string): { width: number; path: string } {
  let width = 0;
  let path = "";
  let [penX, penY] = [0, 0];
  [...text].forEach((letter) => {
    if (!(letter in letters)) throw new Error(`"${text}" needs "${letter}": add it to tools/letters.ts`);
    const [advance, outline, endX, endY] = letters[letter];
    if (outline) {
      path += `m${width - penX} ${-penY}${outline}`;
      [penX, penY] = [width + endX, endY];
    }
    width += advance;
  });
  // Back to where the row began, so that the next one can go on from there.
  return { width, path: `${path}m${-penX} ${-penY}` };
}

/** From one row to the next, in letter heights. */
const leading = 1.12;

/** Rows of text, each centred on 0,0 as all of them are; `drawnFor` high. Also tells how much room they take. */
export function letteringOf(
  rows: readonly string[],
  fill = "#000000",
): { shape: ShapeDefinition; width: number; height: number } {
  const set = rows.map(row);
  // Letters reach from the line up to 0.7 of their height, and seldom below it.
  const top = 0.33 - ((rows.length - 1) / 2) * leading;
  let d = "";
  let [x, y] = [0, 0];
  set.forEach(({ width, path }, index) => {
    const [startX, startY] = [Math.round(-width / 2), Math.round((top + index * leading) * drawnFor)];
    d += `${d ? "m" : "M"}${startX - x} ${startY - y}${path}`;
    [x, y] = [startX, startY];
  });
  return {
    shape: shape({ d, fill }),
    width: Math.max(...set.map(({ width }) => width)),
    height: ((rows.length - 1) * leading + 0.95) * drawnFor,
  };
}

/** One line of speech: its rows, and how the bubble picture stands for it. */
interface Line {
  rows: readonly string[];
  bubble?: Look;
  /** How large its letters may become, where they are few. */
  largest?: number;
  /** What it is about: a picture at the lower corner of the bubble, for children who can't read yet. */
  about?: string;
}

/** The plain middle of the bubble picture, before it is scaled: where the words stand. */
const room = { x: -4, y: -17, width: 294, height: 98 };

/**
 * What a character says in a stretch of the story: one line a frame, over the speech bubble.
 * A talking pose holds it still on its line. The words fill the bubble and are never seen mirrored.
 */
export function speech(lines: readonly Line[], effects?: readonly Effect[]): ClipDefinition {
  return clip({ frames: lines.length, layers: () => linesOf(lines, effects) });
}

function linesOf(lines: readonly Line[], effects?: readonly Effect[]): Layer[] {
  let stands: Look = {};
  const words: Layer[] = [];
  const keys = lines.map(({ rows, bubble = {}, largest = 42, about }, frame) => {
    stands = { ...stands, ...bubble };
    const shown = [wordsIn(rows, stands, largest), ...(about ? badge(about, stands) : [])];
    words.push(...shown.map((child) => onlyOn(child, frame, lines.length)));
    return at(frame, stands);
  });
  const [{ look }, ...later] = keys;
  return [...words, layer("textbox", { ...look, effects }, ...later)];
}

function wordsIn(rows: readonly string[], { x = 0, y = 0, scale }: Look, largest: number): Layer {
  const [wide, high] = scalesOf(scale);
  const { shape: letters, width, height } = letteringOf(rows);
  const size = Math.min(
    (room.width * wide) / width,
    (room.height * high) / height,
    (largest * Math.max(wide, high)) / drawnFor,
  );
  return layer(letters, { x: x + room.x * wide, y: y + room.y * high, scale: size, upright: true });
}

/** Where it lies on the bubble picture, away from who speaks. */
const corner = { x: -132, y: 84 };

function badge(about: string, { x = 0, y = 0, scale }: Look): Layer[] {
  const [wide, high] = scalesOf(scale);
  const place = { x: x + corner.x * wide, y: y + corner.y * high, scale: 1.45 * Math.min(wide, high) };
  return [layer(about, { ...place, upright: true }), layer("roundel", place)];
}
