import { scalesOf } from "../../src/kit/definition.ts";
import type { Matrix } from "../../src/kit/spot.ts";
import type { Drawn } from "../../src/library/pictures.ts";
import type { Sheet } from "../sheets/sheet.ts";
import type { Element } from "../sheets/xml.ts";
import type { CatalogueEntry } from "./catalogue.ts";
import type { Place } from "./places.ts";
import { type Frame, type Pixels, reachOf, render, svgOf } from "./render.ts";

/** One picture to be made from a drawing. */
export interface Cut {
  picture: CatalogueEntry;
  sheet: Sheet;
  /** In whose coordinates the sheet draws it. */
  clip?: string;
  /** The drawing, upright in the picture's pixels, or in the coordinates of the clip that takes its place from the drawing. */
  upright: Element;
  holder?: Place["holder"];
  /** File pixels to a pixel of the picture. */
  sharpness: number;
}

interface Result {
  pixels: Pixels;
  /** Where it lies in the clip that holds it, if the drawing decides that. */
  drawn?: Drawn;
  /** By how many of the picture's pixels the drawing sticks out: "5 at the left". */
  beyond: string[];
}

export function turnedBy([a, b, c, d, e, f]: Matrix, element: Element): Element {
  return { tag: "g", attributes: { transform: `matrix(${a} ${b} ${c} ${d} ${e} ${f})` }, children: [element] };
}

/** Pixels drawn round a picture to see what sticks out. */
const outlook = 40;

export async function cut({ picture, sheet, upright, holder, sharpness }: Cut): Promise<Result> {
  const drawn = holder && (await placeOf(sheet, upright, picture, holder));
  const { width, height } = drawn ?? picture;
  const [scaleX, scaleY] = scalesOf(drawn ? (holder.scale ?? drawn.scale) : 1);
  const { x, y } = drawn ?? { x: 0, y: 0 };
  const [wide, high] = [width, height].map((length) => Math.ceil(length * sharpness));
  const [zoomX, zoomY] = [wide / width / scaleX, high / height / scaleY];
  const element = turnedBy([zoomX, 0, 0, zoomY, -x * zoomX, -y * zoomY], upright);
  const edge = width * height > 200_000 ? 0 : Math.ceil(outlook * sharpness);
  const all = await render(
    svgOf(sheet, element, { left: -edge, top: -edge, width: wide + 2 * edge, height: high + 2 * edge }),
  );
  const box = { left: edge, top: edge, width: wide, height: high };
  return { pixels: edge ? crop(all, box) : all, drawn, beyond: edge ? beyond(all, box, sharpness) : [] };
}

/**
 * Where a picture lies so that it just holds the drawing. Its size follows the drawing's shape if it is free, with as
 * many pixels as the catalogue grants; the scale stays as it is if the clip gives one.
 */
async function placeOf(sheet: Sheet, drawing: Element, entry: CatalogueEntry, holder: Place["holder"] & {}) {
  const { left, top, width, height } = await tightReach(sheet, drawing);
  const [middleX, middleY] = [left + width / 2, top + height / 2];
  if (holder.leaves === "place") {
    const [scaleX, scaleY] = scalesOf(holder.scale);
    const { width, height } = entry;
    return {
      width,
      height,
      x: round(middleX - (width * scaleX) / 2),
      y: round(middleY - (height * scaleY) / 2),
      scale: 1,
    };
  }
  const fits = Math.max(width / (entry.width - 2), height / (entry.height - 2));
  const scale = entry.free ? Math.sqrt((width * height) / (entry.width * entry.height)) : fits;
  const size = entry.free
    ? { width: Math.ceil(width / scale) + 2, height: Math.ceil(height / scale) + 2 }
    : { width: entry.width, height: entry.height };
  return {
    ...size,
    x: round(middleX - (size.width * scale) / 2),
    y: round(middleY - (size.height * scale) / 2),
    scale: Number(scale.toPrecision(5)),
  };
}

const round = (value: number) => Math.round(value * 100) / 100;

/** What is really painted: soft edges may end far before their filters do. */
async function tightReach(sheet: Sheet, drawing: Element): Promise<Frame> {
  const rough = reachOf(sheet, drawing);
  if (!rough) throw new Error("nothing is drawn");
  const zoom = 400 / Math.max(rough.width, rough.height);
  const frame = {
    left: rough.left * zoom - 2,
    top: rough.top * zoom - 2,
    width: rough.width * zoom + 4,
    height: rough.height * zoom + 4,
  };
  const { data, width, height } = await render(svgOf(sheet, turnedBy([zoom, 0, 0, zoom, 0, 0], drawing), frame, 1));
  let [left, top, right, bottom] = [width, height, 0, 0];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (data[(y * width + x) * 4 + 3] < faint) continue;
      left = Math.min(left, x);
      right = Math.max(right, x + 1);
      top = Math.min(top, y);
      bottom = Math.max(bottom, y + 1);
    }
  }
  if (right <= left) throw new Error("nothing is drawn");
  return {
    left: (frame.left + left) / zoom,
    top: (frame.top + top) / zoom,
    width: (right - left) / zoom,
    height: (bottom - top) / zoom,
  };
}

/** Opacity, of 255, below which a soft edge may be cut. */
const faint = 4;

function crop({ data, width }: Pixels, box: Frame): Pixels {
  const cropped = new Uint8Array(box.width * box.height * 4);
  for (let row = 0; row < box.height; row++) {
    const start = ((box.top + row) * width + box.left) * 4;
    cropped.set(data.subarray(start, start + box.width * 4), row * box.width * 4);
  }
  return { data: cropped, width: box.width, height: box.height };
}

function beyond({ data, width, height }: Pixels, box: Frame, sharpness: number): string[] {
  const most = { left: 0, right: 0, top: 0, bottom: 0 };
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (data[(y * width + x) * 4 + 3] < 20) continue;
      most.left = Math.max(most.left, box.left - x);
      most.right = Math.max(most.right, x + 1 - box.left - box.width);
      most.top = Math.max(most.top, box.top - y);
      most.bottom = Math.max(most.bottom, y + 1 - box.top - box.height);
    }
  }
  return Object.entries(most)
    .filter(([, pixels]) => pixels > 2 * Math.max(1, sharpness))
    .map(([side, pixels]) => [side, Math.floor(pixels / sharpness)] as const)
    .map(([side, pixels]) => `${pixels >= outlook ? `${outlook} or more` : pixels} at the ${side}`);
}
