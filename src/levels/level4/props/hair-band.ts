import { clip, type Layer, layer } from "../../../kit/definition.ts";
import { dragTwin, prop, tapArea } from "../../../words/props.ts";

const rose = (x: number, y: number) => layer("FDFDDDV", { x, y });

/** Five roses with leaves between them on a ribbon, bent as her head is. */
function roses(leaf: string): readonly Layer[] {
  const green = (x: number, y: number, turn: number) => layer(leaf, { x, y, turn });
  return [
    rose(-72.5, -41.9),
    rose(-41.4, -69.9),
    rose(0, -81.3),
    rose(41.4, -69.9),
    rose(72.5, -41.9),
    green(-58, -58.5, -42),
    green(-20.7, -78.2, -14),
    green(20.7, -78.2, 14),
    green(58, -58.5, 42),
    layer("_4_1", { x: -82.4, y: -86.2, scale: [0.9, 1.06] }),
  ];
}

/** The hair band in her hair. */
export const rosesInHair = clip({ layers: roses("leaf") });

/** The same in somebody's hand. */
export const looseRoses = clip({ layers: roses("looseLeaf") });
export const roseband = clip({ layers: [layer("looseRoses", { scale: 0.45, pivot: [0, -60] })] });

/** It lies on the table. */
export const Roserband = prop({
  front: [tapArea(-40, -22, 36, 42)],
  frames: [{ shows: [layer("roseband"), layer("Bitmap24", { x: -33, y: -9, scale: 0.37 })] }, {}],
});
export const Roserband_P = dragTwin(layer("roseband"));
