import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readFileSync, writeFileSync } from "node:fs";
import type { Listed } from "../../sounds/registry.ts";
import { fileOf } from "./make.ts";

const NOTES = new URL("../../build/sounds/made.json", import.meta.url);

/** A file and all that it imports from this project, each once. */
function sources(file: URL, found = new Map<string, string>()): Map<string, string> {
  if (found.has(file.href)) return found;
  const text = readFileSync(file, "utf8");
  found.set(file.href, text);
  for (const [, path] of text.matchAll(/from "(\.[^"]+)"/g)) sources(new URL(path, file), found);
  return found;
}

const tools = ["level.ts", "mp3.ts", "make.ts"].map((name) => readFileSync(new URL(name, import.meta.url), "utf8"));

function mark(sound: Listed): string {
  const hash = createHash("sha256");
  for (const text of [...tools, ...sources(sound.file).values()]) hash.update(text);
  return hash.digest("hex").slice(0, 16);
}

const notes = (): Record<string, string> => (existsSync(NOTES) ? JSON.parse(readFileSync(NOTES, "utf8")) : {});

/** The sounds whose recipes have changed since their files were made, or that have no file. */
export function stale(sounds: Listed[]): Listed[] {
  const made = notes();
  return sounds.filter((sound) => made[sound.id] !== mark(sound) || !existsSync(fileOf(sound.id)));
}

export function noteMade(sounds: Listed[]): void {
  mkdirSync(new URL(".", NOTES), { recursive: true });
  const made = { ...notes(), ...Object.fromEntries(sounds.map((sound) => [sound.id, mark(sound)])) };
  writeFileSync(NOTES, JSON.stringify(made, null, 1));
}
