import { type ClipDefinition, clip, gone, type LayerOptions, type Look, layer } from "../kit/definition.ts";
import { drawnPlace, pictures } from "./pictures.ts";

interface Holding extends Look, Pick<LayerOptions, "hangs"> {
  frames?: number;
  /** From this frame on the clip is empty. */
  until?: number;
}

/** What a small clip leaves to the drawing: everything, or where the picture lies at a given scale. */
const leftToDrawing = new WeakMap<ClipDefinition, "size and place" | "place">();

export const leavesToDrawing = (definition: ClipDefinition) => leftToDrawing.get(definition);

/** A small clip that holds one picture, so that figures can place, turn and swap it as one part. Without x and y it lies where it was drawn. */
export function held(picture: string, { frames = 1, until, ...look }: Holding = {}): ClipDefinition {
  const layers = () => {
    const { x = 0, y = 0, scale = 1 } = drawnPlace(picture) ?? {};
    return [layer(picture, { x, y, scale, ...look }, ...(until === undefined ? [] : [gone(until)]))];
  };
  const definition = clip({ frames, layers });
  if (look.x === undefined) leftToDrawing.set(definition, look.scale === undefined ? "size and place" : "place");
  return definition;
}

/** The same with the middle of the picture on x, y: on the clip's origin if they are not given. */
export function centred(picture: string, scale: Look["scale"], holding: Holding = {}): ClipDefinition {
  const size = pictures.get(picture);
  if (!size) throw new Error(`art/pictures.tsv lists no picture "${picture}"`);
  return held(picture, { x: 0, y: 0, pivot: [size.width / 2, size.height / 2], scale, ...holding });
}
