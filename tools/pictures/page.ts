import { mkdirSync, writeFileSync } from "node:fs";
import { drawElements, readSheet } from "../sheets/sheet.ts";
import { elements } from "../sheets/xml.ts";
import { encode } from "./files.ts";
import { plainPixels } from "./render.ts";

/** The pictures that the page shows beside the stage: the groups of `art/page.svg` that name a file. */
export async function cutPagePictures(): Promise<void> {
  const sheet = readSheet("page");
  mkdirSync("www", { recursive: true });
  for (const group of elements(sheet.root)) {
    const { "data-file": file, "data-box": box, transform, ...look } = group.attributes;
    if (!file) continue;
    const [x, y, width, height] = (box ?? "").split(/[\s,]+/).map(Number);
    if (!height) throw new Error(`art/page.svg: ${file} needs a data-box="x,y,width,height"`);
    const drawing = drawElements(sheet, [{ ...group, attributes: look }], { x, y, width, height }, 2);
    const format = file.endsWith(".jpg") ? "jpg" : "png";
    writeFileSync(`www/${file}`, await encode({ format }, plainPixels(drawing)));
  }
}
