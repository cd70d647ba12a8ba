import { readdirSync } from "node:fs";
import type { Sound } from "./kit/sound.ts";

export interface Listed extends Sound {
  id: string;
  /** The recipe's file. */
  file: URL;
}

const GROUPS = ["music", "voices", "effects"];

async function recipesOf(group: string): Promise<Listed[]> {
  const folder = new URL(`${group}/`, import.meta.url);
  const files = readdirSync(folder).filter((file) => file.endsWith(".ts"));
  return Promise.all(
    files.map(async (name) => {
      const file = new URL(name, folder);
      const { default: sound } = (await import(file.href)) as { default: Sound };
      return { ...sound, id: name.slice(0, -3), file };
    }),
  );
}

/** Every sound of the game, in the order in which the game lists them. */
export const sounds: Listed[] = (await Promise.all(GROUPS.map(recipesOf))).flat().sort((a, b) => a.place - b.place);

export const soundIds = sounds.map(({ id }) => id);
