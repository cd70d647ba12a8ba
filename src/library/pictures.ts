import catalogue from "../../art/pictures.tsv";
import type { PictureDefinition } from "../kit/definition.ts";

/** Where a drawing lies in the small clip that holds it, and the size that the drawing asked for. */
export interface Drawn {
  width: number;
  height: number;
  x: number;
  y: number;
  scale: number;
}

/** Written by `npm run pictures`; before its first run no drawing has a place yet. */
const [drawings = {}] = Object.values(
  import.meta.glob<Record<string, Drawn>>("../../build/drawn.json", { eager: true, import: "default" }),
);

/** Every picture in the library's order. */
export const pictures = new Map<string, PictureDefinition>(
  catalogue.map(([name, width, height]) => {
    const size = drawings[name] ?? { width, height };
    return [name, { kind: "picture", name, width: size.width, height: size.height }];
  }),
);

export const drawnPlace = (picture: string): Drawn | undefined => drawings[picture];
