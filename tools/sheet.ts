import { mkdirSync } from "node:fs";
import { parseArgs } from "node:util";
import sharp from "sharp";
import { answerHelp } from "./help.ts";
import "./mistakes.ts";
import { drawElements, readSheet, viewBox } from "./sheets/sheet.ts";
import { type Box, type Element, elements } from "./sheets/xml.ts";

answerHelp(`npm run sheet -- SHEET...    draws it to build/sheets/SHEET.png
  --scale 4  --background "#fff"  --out FILE
  --only _120,_25            some of its groups
  --all                      with the hidden ones
  --crop 40,0,200,120        a piece: left, top, width and height`);

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    scale: { type: "string", default: "2" },
    only: { type: "string" },
    all: { type: "boolean" },
    crop: { type: "string" },
    out: { type: "string" },
    background: { type: "string", default: "#dff3f5" },
  },
});
if (!positionals.length) throw new Error("Which sheet? npm run sheet -- heroine-front");

const only = values.only?.split(",");

/** Hides what the options leave out: hidden variants, or all pictures but some. */
function chosen(element: Element): Element[] {
  const { id, "data-hidden": hidden, "data-clip": clip } = element.attributes;
  if (element.tag === "defs" || (hidden && !values.all && !only?.includes(id))) return [];
  if (!only || (id && only.includes(id))) {
    if (!clip || id) return [element];
  }
  const inner = elements(element).flatMap(chosen);
  if (clip && !id) return [{ ...element, children: inner }];
  return [];
}

for (const name of positionals) {
  const sheet = readSheet(name);
  const scale = Number(values.scale);
  const whole = viewBox(sheet);
  const [left, top, width, height] = values.crop?.split(",").map(Number) ?? [];
  const piece = values.crop ? { x: left, y: top, width, height } : whole;
  // The renderer fails on some drawings that lie beside its picture: it draws all, and the piece is cut out.
  const box = around(whole, piece);
  const all = drawElements(sheet, elements(sheet.root).flatMap(chosen), box, scale, values.background);
  const cut = {
    left: Math.round((piece.x - box.x) * scale),
    top: Math.round((piece.y - box.y) * scale),
    width: Math.min(all.width, Math.round(piece.width * scale)),
    height: Math.min(all.height, Math.round(piece.height * scale)),
  };
  const file = values.out ?? `build/sheets/${name}.png`;
  if (!values.out) mkdirSync("build/sheets", { recursive: true });
  await sharp(all.asPng()).extract(cut).toFile(file);
  console.log(`${file} ${cut.width}x${cut.height}`);
}

function around(one: Box, other: Box): Box {
  const [x, y] = [Math.min(one.x, other.x), Math.min(one.y, other.y)];
  const right = Math.max(one.x + one.width, other.x + other.width);
  const bottom = Math.max(one.y + one.height, other.y + other.height);
  return { x, y, width: right - x, height: bottom - y };
}
