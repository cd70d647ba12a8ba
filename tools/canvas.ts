import { createCanvas, type Image, loadImage, Path2D } from "@napi-rs/canvas";
import type { Images } from "../src/kit/node.ts";
import { useSurfaces } from "../src/kit/surface.ts";
import { preloadedFiles } from "./pictures/catalogue.ts";

/** Lets the kit draw in Node. */
useSurfaces({
  canvas: (width, height) => createCanvas(width, height) as unknown as HTMLCanvasElement,
  path: (d) => new Path2D(d) as unknown as globalThis.Path2D,
});

/** Loads pictures that have been cut; those that are missing stay empty, as on the page. */
export async function loadPictures(names: Iterable<string>): Promise<Images> {
  const images: Record<string, Image> = {};
  await Promise.all(
    [...names].map(async (name) => {
      const file = files.get(name);
      const image = file && (await loadImage(`www/${file}`).catch(() => undefined));
      if (image) images[name] = image;
    }),
  );
  return images as unknown as Images;
}

const files = new Map(preloadedFiles());
