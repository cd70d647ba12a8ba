import { type RenderedImage, Resvg, renderAsync } from "@resvg/resvg-js";
import type { Sheet } from "../sheets/sheet.ts";
import { type Element, elements, svgText, writeXml } from "../sheets/xml.ts";

/** Plain pixels: red, green, blue and opacity. */
export interface Pixels {
  data: Uint8Array;
  width: number;
  height: number;
}

export interface Frame {
  left: number;
  top: number;
  width: number;
  height: number;
}

/** The part of a drawing that lies in a frame, `zoom` pixels to a unit. */
export function svgOf(sheet: Sheet, element: Element, { left, top, width, height }: Frame, zoom = 1): string {
  const defs = { tag: "defs", attributes: {}, children: usedDefs(sheet, element) };
  const size = { width: width * zoom, height: height * zoom };
  return svgText({ x: left, y: top, width, height }, size, [defs, element]);
}

const options = { font: { loadSystemFonts: false } };

export const render = async (svg: string) => plainPixels(await renderAsync(svg, options));

/** A rendering has its colours multiplied by their opacity: takes that back. */
export function plainPixels({ pixels, width, height }: Pick<RenderedImage, "pixels" | "width" | "height">): Pixels {
  const data = new Uint8Array(pixels);
  for (let i = 0; i < data.length; i += 4) {
    const opacity = data[i + 3];
    if (opacity === 0 || opacity === 255) continue;
    for (let part = 0; part < 3; part++) data[i + part] = Math.min(255, Math.round((data[i + part] * 255) / opacity));
  }
  return { data, width, height };
}

/** What a drawing may cover in its own coordinates; nothing if it is empty. */
export function reachOf(sheet: Sheet, element: Element): Frame | undefined {
  const box = new Resvg(svgOf(sheet, element, unit), options).getBBox();
  return box && { left: box.x, top: box.y, width: box.width, height: box.height };
}

const unit: Frame = { left: 0, top: 0, width: 1, height: 1 };

/** The colours and shapes that an element refers to, and those that they refer to: parsing all of them takes longer than drawing. */
export function usedDefs(sheet: Sheet, element: Element): Element[] {
  const known = new Map<string, Element>();
  const learn = (parent: Element) => {
    for (const child of elements(parent)) {
      if (child.attributes.id) known.set(child.attributes.id, child);
      else learn(child);
    }
  };
  for (const def of sheet.defs) learn({ tag: "", attributes: {}, children: [def] });
  const used = new Set<Element>();
  const follow = (text: string) => {
    for (const [, link, href] of text.matchAll(/url\(#([^)]+)\)|href="#([^"]+)"/g)) {
      const def = known.get(link ?? href);
      if (!def || used.has(def)) continue;
      used.add(def);
      follow(writeXml(def));
    }
  };
  follow(writeXml(element));
  return [...used];
}
