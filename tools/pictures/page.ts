import { mkdirSync, writeFileSync } from "node:fs";
import { drawElements, readSheet } from "../sheets/sheet.ts";
import { elements, writeXml } from "../sheets/xml.ts";
import { encode } from "./files.ts";
import { hashOf, type Memory } from "./memory.ts";
import { plainPixels, usedDefs } from "./render.ts";

/** The pictures that the page shows beside the stage: the groups of `art/page.svg` that name a file. */
export async function cutPagePictures(memory: Memory): Promise<void> {
  const sheet = readSheet("page");
  mkdirSync("www", { recursive: true });
  for (const group of elements(sheet.root)) {
    const { "data-file": file, "data-box": box, transform, ...look } = group.attributes;
    if (!file) continue;
    const [x, y, width, height] = (box ?? "").split(/[\s,]+/).map(Number);
    if (!height) throw new Error(`art/page.svg: ${file} needs a data-box="x,y,width,height"`);
    const path = `www/${file}`;
    const hash = hashOf(writeXml(group), usedDefs(sheet, group).map(writeXml));
    if (memory.knows(path, hash)) continue;
    const drawing = drawElements(sheet, [{ ...group, attributes: look }], { x, y, width, height }, 2);
    const format = file.endsWith(".jpg") ? "jpg" : "png";
    writeFileSync(path, await encode({ format }, plainPixels(drawing)));
    memory.keep(path, hash);
  }
}
