import { clip, layer } from "../../../kit/definition.ts";
import { dragTwin, prop, softShadow, tapArea } from "../../../words/props.ts";

/** The hair dryer, switched off. */
export const hairDryer = clip({ layers: [layer("_404", { x: -28.4, y: -25, scale: 0.42 })] });

/** The dryer lies on the table until the mother takes it. */
export const dryer = prop({
  front: [tapArea(-36, -28, 28, 24)],
  frames: [
    {
      shows: [
        layer("hairDryer"),
        layer("sfsrf", { x: -49, y: 0, scale: 0.45 }),
        layer("Bitmap26", { x: -44, y: 6, scale: 0.6 }),
      ],
    },
    {},
  ],
});

const lying = layer("_408", { x: -23.7, y: -31, scale: 0.45 });

/** The comb on the table. */
export const comb = prop({
  front: [tapArea(-29, -31, 29, 31)],
  frames: [{ shows: [lying, softShadow(3, 6, [0.36, 0.22], -58)] }, {}],
});
export const comb_p = dragTwin(lying);
