import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readFileSync, writeFileSync } from "node:fs";

const memoryFile = "build/pictures.json";

/** What each file was made from, so that the next run makes only what changed. */
export class Memory {
  private readonly hashes: Record<string, string> = existsSync(memoryFile)
    ? JSON.parse(readFileSync(memoryFile, "utf8"))
    : {};

  knows(file: string, hash: string): boolean {
    return this.hashes[file] === hash && existsSync(file);
  }

  keep(file: string, hash: string): void {
    this.hashes[file] = hash;
  }

  save(): void {
    mkdirSync("build", { recursive: true });
    writeFileSync(memoryFile, JSON.stringify(this.hashes));
  }
}

/** Count it up when the same drawing shall give another file. */
const version = 3;

export const hashOf = (...content: unknown[]) =>
  createHash("sha1")
    .update(JSON.stringify([version, ...content]))
    .digest("base64url");
