import { mkdirSync, readdirSync } from "node:fs";
import sharp from "sharp";
import { drawElements, readSheet, viewBox } from "./sheets/sheet.ts";
import { elements } from "./sheets/xml.ts";

/** The pictures that the page itself shows, beside the stage: each is one drawing in `art/page`. */
const photos = new Set(["Bg_Pause"]);
const sharpness = 2;

mkdirSync("www", { recursive: true });
for (const file of readdirSync("art/page")) {
  const name = file.replace(".svg", "");
  const sheet = readSheet(`page/${name}`);
  const drawing = sharp(drawElements(sheet, elements(sheet.root), viewBox(sheet), sharpness).asPng());
  if (photos.has(name)) await drawing.flatten().jpeg({ quality: 82, mozjpeg: true }).toFile(`www/${name}.jpg`);
  else await drawing.png({ palette: true, quality: 95 }).toFile(`www/${name}.png`);
}
