import type { World } from "../../src/kit/clip.ts";
import { buildLibrary } from "../../src/library/library.ts";
import { loadPictures } from "../../tools/canvas.ts";

/** All clips and pictures, for tests in Node. */
export async function openWorld(): Promise<World> {
  const library = buildLibrary();
  return { library, images: await loadPictures(library.names) };
}
