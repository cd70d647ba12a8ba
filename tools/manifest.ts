import { mkdirSync, writeFileSync } from "node:fs";
import { soundIds } from "../sounds/registry.ts";
import { preloadedFiles } from "./pictures/catalogue.ts";

const manifest = [
  ...preloadedFiles().map(([id, src]) => ({ src, id })),
  ...soundIds.map((id) => ({ id, src: `sounds/${id}.mp3` })),
];
mkdirSync("www", { recursive: true });
writeFileSync("www/manifest.json", JSON.stringify({ manifest }, null, 1));
