import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import opentype from "opentype.js";
import type { Element } from "./xml.ts";

const require = createRequire(import.meta.url);
const faces: Record<string, string> = { "Baloo 2": "baloo-2", Fredoka: "fredoka", Pacifico: "pacifico" };
const loaded = new Map<string, opentype.Font>();

export function face(family: string, weight: string): opentype.Font {
  const name = faces[family];
  if (!name) throw new Error(`No typeface "${family}": use ${Object.keys(faces).join(" or ")}`);
  const file = `@fontsource/${name}/files/${name}-latin-${weight}-normal.woff`;
  let font = loaded.get(file);
  if (!font) {
    const bytes = readFileSync(require.resolve(file));
    font = opentype.parse(bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.byteLength));
    loaded.set(file, font);
  }
  return font;
}

const plain = (text: string) =>
  text
    .replaceAll("&amp;", "&")
    .replaceAll("&lt;", "<")
    .replaceAll("&gt;", ">")
    .replaceAll("&apos;", "'")
    .replaceAll("&quot;", '"');

/** Turns a <text> into a <path> of its letters, so that a picture looks the same on every machine. */
export function outline(text: Element): Element {
  const {
    x = "0",
    y = "0",
    "font-family": family = "Baloo 2",
    "font-weight": weight = "700",
    ...rest
  } = text.attributes;
  const { "font-size": size = "16", "text-anchor": anchor = "start", "letter-spacing": spacing = "0", ...look } = rest;
  const font = face(family, weight);
  const options = { kerning: true, letterSpacing: Number(spacing) / Number(size) };
  const words = plain(text.children.join("").trim());
  const width = font.getAdvanceWidth(words, Number(size), options);
  const shift = anchor === "middle" ? width / 2 : anchor === "end" ? width : 0;
  const path = font.getPath(words, Number(x) - shift, Number(y), Number(size), options);
  for (const command of path.commands) roundPlaces(command);
  return { tag: "path", attributes: { ...look, d: path.toPathData(2) }, children: [] };
}

/** `toPathData` writes NaN for a number like 476.00000000000006. */
function roundPlaces(command: object) {
  for (const [key, value] of Object.entries(command)) {
    if (typeof value === "number") Object.assign(command, { [key]: Math.round(value * 100) / 100 });
  }
}
