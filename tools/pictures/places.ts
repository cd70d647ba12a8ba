import type { Look } from "../../src/kit/definition.ts";
import type { Library } from "../../src/kit/library.ts";
import type { Matrix } from "../../src/kit/spot.ts";
import type { Stay, Track } from "../../src/kit/track.ts";
import type { Game } from "../game.ts";

/** Where a clip shows a picture: from the picture's pixels to the clip's coordinates. */
export interface Place {
  matrix: Matrix;
  /** Set where the picture's place in the small clip that holds it comes from the drawing; the matrix leads from that clip. */
  holder?: { leaves: "size and place" | "place"; scale: Look["scale"] };
  /** On the frame that was asked for. */
  shown: boolean;
}

/** Finds pictures in clips, on a frame or, for other mouths and hands, on any. */
export async function placeFinder({ load, library }: Game) {
  const { multiply, identity } = await load<typeof import("../../src/kit/spot.ts")>("/src/kit/spot.ts");
  const { leavesToDrawing } = await load<typeof import("../../src/library/held.ts")>("/src/library/held.ts");
  const holds = containment(library);
  const users = usersOf(library);

  function search(track: Track, frame: number, shown: boolean, matrix: Matrix, picture: string, found: Place[]) {
    for (const { layer, stays } of track.lanes) {
      for (const [stay, isShown] of turns(stays, frame, picture)) {
        if (typeof stay.shows !== "string") continue;
        const inside = multiply(matrix, stay.spot.matrix);
        const on = shown && isShown;
        if (stay.shows === picture) {
          const definition = library.get(track.name);
          const leaves = definition.kind === "clip" ? leavesToDrawing(definition) : undefined;
          const scale = leaves === "place" ? layer.keys[0].look?.scale : undefined;
          if (leaves) found.push({ matrix, holder: { leaves, scale }, shown: on });
          else found.push({ matrix: inside, shown: on });
        } else if (library.get(stay.shows).kind === "clip" && holds(stay.shows, picture)) {
          search(library.track(stay.shows), stay.frame ?? 0, on, inside, picture, found);
        }
      }
    }
  }

  return {
    holds,
    poses: (clip: string) => posesLike(clip, library),
    /** Whether no clip counts on the picture's size. */
    isFree: (picture: string) =>
      (users.get(picture) ?? []).every((name) => {
        const definition = library.get(name);
        return definition.kind === "clip" && leavesToDrawing(definition) !== undefined;
      }),
    find(clip: string, frame: number, picture: string): Place[] {
      if (clip === picture) return [{ matrix: identity, shown: true }];
      if (!holds(clip, picture)) return [];
      const found: Place[] = [];
      search(library.track(clip), frame, true, identity, picture, found);
      const shown = found.filter((place) => place.shown);
      return shown.length ? shown : found;
    },
  };
}

/** Whether a clip shows a picture, however deep inside. */
function containment(library: Library) {
  const within = new Map<string, Set<string>>();
  return function holds(clip: string, picture: string): boolean {
    let all = within.get(clip);
    if (!all) {
      all = new Set(library.wants(clip));
      within.set(clip, all);
      for (const child of [...all]) {
        holds(child, picture);
        for (const deeper of within.get(child) ?? []) all.add(deeper);
      }
    }
    return all.has(picture);
  };
}

/** Which clips show a thing themselves. */
function usersOf(library: Library): Map<string, string[]> {
  const users = new Map<string, string[]>();
  for (const name of library.names) {
    for (const shown of library.wants(name)) users.set(shown, [...(users.get(shown) ?? []), name]);
  }
  return users;
}

/** Clips built from the same parts, the most alike first: other poses of the same figure. */
function posesLike(clip: string, library: Library): string[] {
  const parts = new Set(library.wants(clip));
  const alike = library.names
    .map((name) => ({ name, common: library.wants(name).filter((part) => parts.has(part)).length }))
    .filter(({ common }) => common > 1);
  return alike.sort((a, b) => b.common - a.common).map(({ name }) => name);
}

/** How a layer stands on the frame; then each other thing that it shows, and each other place of the picture itself. */
function turns(stays: Track["lanes"][number]["stays"], frame: number, picture: string): [Stay, boolean][] {
  const now = stays[frame];
  const found: [Stay, boolean][] = now ? [[now, true]] : [];
  for (const stay of stays) {
    if (!stay || found.some(([other]) => other.shows === stay.shows && (stay.shows !== picture || other === stay)))
      continue;
    found.push([stay, false]);
  }
  return found;
}
