import type { World } from "../../src/kit/clip.ts";
import { buildLibrary } from "../../src/library/library.ts";
import { loadPictures } from "../../tools/canvas.ts";
import { fillGaps } from "../../tools/gaps.ts";

/** All clips and pictures, for tests in Node. Clips that nobody has written yet stand empty; they are counted. */
export async function openWorld(): Promise<World & { missing: number }> {
  const library = buildLibrary();
  const missing = fillGaps(library).size;
  return { library, images: await loadPictures(library.names), missing };
}
