import { mkdirSync, writeFileSync } from "node:fs";
import { soundIds } from "../sounds/registry.ts";
import { readCatalogue } from "./pictures/catalogue.ts";

/** The link buttons show these by themselves, if they ever do. */
const notLoaded = ["fb", "fbpngcopy", "utube", "utubepngcopy"];

const images = readCatalogue()
  .filter(({ name }) => !notLoaded.includes(name))
  .map(({ name, format }) => ({ src: `images/${name}.${format}`, id: name }));
const sounds = soundIds.map((id) => ({ id, src: `sounds/${id}.mp3` }));

mkdirSync("www", { recursive: true });
writeFileSync("www/manifest.json", JSON.stringify({ manifest: [...images, ...sounds] }));
console.log(`www/manifest.json lists ${images.length} pictures and ${sounds.length} sounds.`);
