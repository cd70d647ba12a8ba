import type { CopyDefinition, Definition } from "./definition.ts";
import { compile, type Track } from "./track.ts";

/** Every definition by name. Names are exact in their letter case. */
export class Library {
  private readonly definitions = new Map<string, Definition | CopyDefinition>();
  /** What nobody has asked for yet. */
  private readonly waiting = new Map<string, () => Definition | CopyDefinition | undefined>();
  private readonly tracks = new Map<string, Track>();

  /** Asks for a definition when it is first wanted; there may be none after all. */
  addLater(name: string, ask: () => Definition | CopyDefinition | undefined): void {
    this.waiting.set(name, ask);
  }

  private find(name: string): Definition | CopyDefinition | undefined {
    const ask = this.waiting.get(name);
    this.waiting.delete(name);
    const asked = ask?.();
    if (asked) this.add(name, asked);
    return this.definitions.get(name);
  }

  add(name: string, definition: Definition | CopyDefinition): void {
    if (this.definitions.has(name)) throw new Error(`The library has "${name}" already`);
    definition.name = name;
    this.definitions.set(name, definition);
  }

  get names(): string[] {
    for (const name of this.waiting.keys()) this.find(name);
    return [...this.definitions.keys()];
  }

  has(name: string): boolean {
    return this.find(name) !== undefined;
  }

  get(name: string, wantedBy = "The game"): Definition {
    const found = this.find(name);
    if (!found) throw new Error(`${wantedBy} shows "${name}", which the library does not hold`);
    if (found.kind !== "copy") return found;
    const copy = { ...this.get(found.original, `The copy "${name}"`), name };
    this.definitions.set(name, copy);
    return copy;
  }

  /** The names that an entry shows or copies. */
  wants(name: string): string[] {
    const entry = this.find(name);
    if (entry?.kind === "copy") return [entry.original];
    if (entry?.kind !== "clip") return [];
    const shown = entry.layers.flatMap(({ shows, keys }) => [shows, ...keys.map(({ look }) => look?.shows)]);
    return [...new Set(shown.filter((other) => typeof other === "string"))];
  }

  /** A clip's frames, worked out when it is first shown. */
  track(name: string): Track {
    let track = this.tracks.get(name);
    if (!track) {
      const definition = this.get(name);
      if (definition.kind !== "clip") throw new Error(`"${name}" is a ${definition.kind}, not a clip`);
      track = compile(definition, this);
      this.tracks.set(name, track);
    }
    return track;
  }
}
