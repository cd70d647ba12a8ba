import { mkdirSync, writeFileSync } from "node:fs";
import { soundIds } from "../sounds/registry.ts";
import { readCatalogue } from "./pictures/catalogue.ts";

/** The link buttons load their own icons, and only where they are seen. */
const notPreloaded = new Set(["fb", "fbpngcopy", "utube", "utubepngcopy"]);

const manifest = [
  ...readCatalogue()
    .filter(({ name }) => !notPreloaded.has(name))
    .map(({ name, format }) => ({ src: `images/${name}.${format}`, id: name })),
  ...soundIds.map((id) => ({ id, src: `sounds/${id}.mp3` })),
];
mkdirSync("www", { recursive: true });
writeFileSync("www/manifest.json", JSON.stringify({ manifest }, null, 1));
