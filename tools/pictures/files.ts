import sharp from "sharp";
import type { CatalogueEntry } from "./catalogue.ts";
import type { Pixels } from "./render.ts";

/** Small files that look like the drawing. */
export async function encode(
  { format }: Pick<CatalogueEntry, "format">,
  { data, width, height }: Pixels,
): Promise<Buffer> {
  const image = sharp(data, { raw: { width, height, channels: 4 } });
  if (format === "jpg") {
    return image
      .flatten({ background: "#fff" })
      .jpeg({ quality: 80, mozjpeg: true, chromaSubsampling: "4:4:4" })
      .toBuffer();
  }
  return image.png({ palette: true, quality: 95, dither: 0.8, effort: 6 }).toBuffer();
}
