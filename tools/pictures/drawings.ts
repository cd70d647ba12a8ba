import { readdirSync } from "node:fs";
import type { Sheet } from "../sheets/sheet.ts";
import { type Element, elements } from "../sheets/xml.ts";

/** One picture as a sheet draws it. */
export interface Drawing {
  picture: string;
  sheet: Sheet;
  /** The clip in whose coordinates it is drawn; none on rooms and screens. */
  clip?: string;
  frame: number;
  /** The element whose coordinates those are. */
  home: Element;
  element: Element;
}

/** Attributes that say where an element stands or what it is, not how it looks. */
const outside = /^(id|transform|xmlns.*|viewBox|width|height|data-.*)$/;

/** Every sheet in `art`. */
export function sheetNames(): string[] {
  return readdirSync("art")
    .filter((file) => file.endsWith(".svg") && file !== "palette.svg")
    .map((file) => file.slice(0, -4));
}

/** All groups of a sheet that bear a picture's name, hidden ones too. */
export function drawingsOf(sheet: Sheet, isPicture: (name: string) => boolean): Drawing[] {
  const found: Drawing[] = [];
  const visit = (element: Element, above: Omit<Drawing, "picture" | "element">, wrap: (inner: Element) => Element) => {
    const { id, "data-clip": own, "data-frame": ownFrame, "data-view": view } = element.attributes;
    if (element.tag === "defs" || view === "only") return;
    // Inside an element that names a clip lie that clip's coordinates, wherever the sheet shows them.
    const place = own ? { sheet, clip: own, frame: Number(ownFrame ?? 0), home: element } : above;
    const around = (inner: Element) => {
      const { attributes } = element;
      const look = Object.entries(attributes).filter(([key]) => !outside.test(key) || (key === "transform" && !own));
      return wrap({ tag: "g", attributes: Object.fromEntries(look), children: [inner] });
    };
    if (id && isPicture(id)) {
      const inner = { tag: "g", attributes: {}, children: element.children };
      found.push({ ...place, picture: id, element: around(inner) });
      return;
    }
    for (const child of elements(element)) visit(child, place, around);
  };
  visit(sheet.root, { sheet, frame: 0, home: sheet.root }, (inner) => inner);
  return found;
}
