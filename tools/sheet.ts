import { mkdirSync, writeFileSync } from "node:fs";
import { parseArgs } from "node:util";
import { drawElements, readSheet, viewBox } from "./sheets/sheet.ts";
import { type Element, elements } from "./sheets/xml.ts";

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
  const [x, y, width, height] = values.crop?.split(",").map(Number) ?? [];
  const box = values.crop ? { x, y, width, height } : viewBox(sheet);
  const picture = drawElements(
    sheet,
    elements(sheet.root).flatMap(chosen),
    box,
    Number(values.scale),
    values.background,
  );
  const file = values.out ?? `build/sheets/${name}.png`;
  if (!values.out) mkdirSync("build/sheets", { recursive: true });
  writeFileSync(file, picture.asPng());
  console.log(`${file} ${picture.width}x${picture.height}`);
}
