import { existsSync, mkdirSync, writeFileSync } from "node:fs";
import { soundIds } from "../sounds/registry.ts";
import { readCatalogue } from "./pictures/catalogue.ts";

/** The link buttons load their own icons, and only where they are seen. */
const notPreloaded = new Set(["fb", "fbpngcopy", "utube", "utubepngcopy"]);

const www = new URL("../www/", import.meta.url);
const picture = (id: string) =>
  existsSync(new URL(`images/${id}.jpg`, www)) ? `images/${id}.jpg` : `images/${id}.png`;

const manifest = [
  ...readCatalogue()
    .filter(({ name }) => !notPreloaded.has(name))
    .map(({ name }) => ({ src: picture(name), id: name })),
  ...soundIds.map((id) => ({ id, src: `sounds/${id}.mp3` })),
];
mkdirSync(www, { recursive: true });
writeFileSync(new URL("manifest.json", www), JSON.stringify({ manifest }, null, 1));
