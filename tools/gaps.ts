import type { ClipDefinition, Layer } from "../src/kit/definition.ts";
import type { Library } from "../src/kit/library.ts";

/** Puts an empty clip in the place of each one that is not written yet, so that the others can be looked at. */
export function fillGaps(library: Library): Map<string, string[]> {
  const missing = new Map([...usersOf(library)].filter(([name]) => !library.has(name)));
  for (const name of missing.keys()) library.add(name, emptyClip());
  return missing;
}

/** Which clips show a thing themselves. */
export function usersOf(library: Library): Map<string, string[]> {
  const users = new Map<string, string[]>();
  for (const name of library.names) {
    for (const shown of library.wants(name)) users.set(shown, [...(users.get(shown) ?? []), name]);
  }
  return users;
}

/** Has every frame and every label that somebody may ask for. */
function emptyClip(layers: readonly Layer[] = []): ClipDefinition {
  const given: Record<string, number> = {};
  const labels = new Proxy(given, {
    has: () => true,
    get(_, label: string) {
      given[label] ??= Object.keys(given).length + 1;
      return given[label];
    },
  });
  return { kind: "clip", name: "", frames: 400, layers, labels, scripts: { 0: (clip) => clip.stop() } };
}
