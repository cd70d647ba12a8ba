import { type Layer, type Look, scalesOf } from "../kit/definition.ts";

/** How much larger a figure is than its table says, and where the table's 0,0 then lies. */
export interface Measure {
  x?: number;
  y?: number;
  scale: number;
}

/** One part of such a figure. */
export function measured(part: Layer, measure: Measure | undefined): Layer {
  if (!measure) return part;
  const { x: right = 0, y: down = 0, scale: size } = measure;
  const stands = ({ x, y, scale, ...look }: Look): Look => ({
    ...look,
    ...(x === undefined ? {} : { x: right + size * x }),
    ...(y === undefined ? {} : { y: down + size * y }),
    ...(scale === undefined ? {} : { scale: [size * scalesOf(scale)[0], size * scalesOf(scale)[1]] }),
  });
  const first = part.keys.findIndex(({ look }) => look);
  const keys = part.keys.map((key, index) =>
    key.look ? { ...key, look: stands(index === first ? { x: 0, y: 0, scale: 1, ...key.look } : key.look) } : key,
  );
  return { ...part, keys };
}
