import { Clip } from "../../kit/clip.ts";
import type { Scene } from "../../page/scene.ts";
import type { Place } from "./rules.ts";

/** The object at a place, if the scene has it. */
export function find(scene: Scene, place: Place): Clip | undefined {
  let found: unknown = scene;
  for (const name of place.split(".")) found = (found as Record<string, unknown> | undefined)?.[name];
  return found instanceof Clip ? found : undefined;
}

export function get(scene: Scene, place: Place): Clip {
  const found = find(scene, place);
  if (!found) throw new Error(`"${scene.track.name}" has no "${place}", which the level's rules use`);
  return found;
}
