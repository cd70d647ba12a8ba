import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { Tape } from "../../sounds/kit/tape.ts";
import { type Listed, sounds } from "../../sounds/registry.ts";
import { levelled } from "./level.ts";
import { mp3 } from "./mp3.ts";

export const fileOf = (id: string) => new URL(`../../www/sounds/${id}.mp3`, import.meta.url);

function recorded(sound: Listed) {
  const tape = new Tape(sound.seconds, sound.loops ?? false);
  sound.make(tape);
  return levelled(sound, tape.samples);
}

export function makeSound(sound: Listed): void {
  const samples = recorded(sound);
  const file = fileOf(sound.id);
  mkdirSync(new URL(".", file), { recursive: true });
  writeFileSync(file, mp3(sound, samples));
}

export function chosen(ids: string[]): Listed[] {
  return ids.map((id) => {
    const sound = sounds.find((other) => other.id === id);
    if (!sound) throw new Error(`No sound is called "${id}"`);
    return sound;
  });
}

export const readSound = (id: string) => readFileSync(fileOf(id));
