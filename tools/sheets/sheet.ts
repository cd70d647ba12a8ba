import { existsSync, readFileSync } from "node:fs";
import { Resvg } from "@resvg/resvg-js";
import { borrow } from "./borrow.ts";
import { outline } from "./lettering.ts";
import { type Box, type Element, elements, parseXml, svgText } from "./xml.ts";

/** A drawing sheet with its words as outlines and the shared colours at hand. */
export interface Sheet {
  name: string;
  root: Element;
  defs: Element[];
}

const artFolder = new URL("../../art/", import.meta.url);

const palette = parseXml(readFileSync(new URL("palette.svg", artFolder), "utf8"), "art/palette.svg");
const sheets = new Map<string, Sheet>();

export function readSheet(name: string): Sheet {
  const known = sheets.get(name);
  if (known) return known;
  const file = new URL(`${name}.svg`, artFolder);
  if (!existsSync(file)) throw new Error(`There is no sheet art/${name}.svg`);
  const defs = new Set(elements(palette));
  const root = borrow(lettered(parseXml(readFileSync(file, "utf8"), `art/${name}.svg`)), (other) => {
    const lender = readSheet(other.replace(/\.svg$/, ""));
    for (const element of lender.defs) defs.add(element);
    return lender.root;
  });
  for (const element of elements(root)) if (element.tag === "defs") defs.add(element);
  const sheet = { name, root, defs: [...defs] };
  sheets.set(name, sheet);
  return sheet;
}

function lettered(element: Element): Element {
  if (element.tag === "text") return outline(element);
  return {
    ...element,
    children: element.children.map((child) => (typeof child === "string" ? child : lettered(child))),
  };
}

export function viewBox(sheet: Sheet): Box {
  const [x, y, width, height] = (sheet.root.attributes.viewBox ?? "0 0 800 480").split(/[\s,]+/).map(Number);
  return { x, y, width, height };
}

/** Draws elements of a sheet: the piece `box` of its coordinates, `scale` pixels to a unit. */
export function drawElements(sheet: Sheet, drawn: Element[], box: Box, scale: number, background?: string) {
  const [width, height] = [Math.ceil(box.width * scale), Math.ceil(box.height * scale)];
  const shown = { x: box.x, y: box.y, width: width / scale, height: height / scale };
  const svg = svgText(shown, { width, height }, [...sheet.defs, ...drawn]);
  return new Resvg(svg, { background, font: { loadSystemFonts: false } }).render();
}
