import { writeFileSync } from "node:fs";
import type { Matrix, Point } from "../../src/kit/spot.ts";
import { drawElements, readSheet, viewBox } from "../sheets/sheet.ts";
import { type Element, elements } from "../sheets/xml.ts";
import type { CatalogueEntry } from "./catalogue.ts";
import { drawingsOf } from "./drawings.ts";
import type { Planner } from "./plan.ts";

/** Draws a sheet with the edges of each picture over it. */
export function drawBoxes(name: string, catalogue: Map<string, CatalogueEntry>, { placeOf }: Planner): string {
  const sheet = readSheet(name);
  const boxes = new Map<Element, Element[]>();
  for (const drawing of drawingsOf(sheet, (id) => catalogue.has(id))) {
    const entry = catalogue.get(drawing.picture)!;
    try {
      const { matrix, holder } = placeOf(drawing, entry);
      if (!holder) boxes.set(drawing.home, [...(boxes.get(drawing.home) ?? []), outline(matrix, entry)]);
    } catch {
      // What has no place yet has no box; `npm run pictures` says why.
    }
  }
  const withBoxes = (element: Element): Element => ({
    ...element,
    children: [
      ...element.children.map((child) => (typeof child === "string" ? child : withBoxes(child))),
      ...(boxes.get(element) ?? []),
    ],
  });
  const shown = elements(withBoxes(sheet.root)).filter(({ attributes }) => !attributes["data-hidden"]);
  const file = `build/sheets/${name}-boxes.png`;
  writeFileSync(file, drawElements(sheet, shown, viewBox(sheet), 3, "#ffffff").asPng());
  return file;
}

function outline([a, b, c, d, e, f]: Matrix, { name, width, height }: CatalogueEntry): Element {
  const corner = ({ x, y }: Point) => `${a * x + c * y + e} ${b * x + d * y + f}`;
  const corners = [
    { x: 0, y: 0 },
    { x: width, y: 0 },
    { x: width, y: height },
    { x: 0, y: height },
  ];
  const hue = [...name].reduce((sum, letter) => sum * 7 + letter.charCodeAt(0), 0) % 360;
  const d_ = `M${corners.map(corner).join("L")}Z`;
  return {
    tag: "path",
    attributes: { d: d_, fill: "none", stroke: `hsl(${hue},80%,40%)`, "stroke-width": "0.6" },
    children: [],
  };
}
