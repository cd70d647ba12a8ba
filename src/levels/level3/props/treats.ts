import { clip, layer, mask } from "../../kit/definition.ts";
import { prop } from "../../words/props.ts";

const shadow = layer("_9", { y: 25, scale: [0.4, 0.3], pivot: [85, 23.5] });

/** A cup of chocolate mousse with a berry and a spoon in it. */
export const mousse = clip({
  layers: [
    layer("Symbol161", { x: 3, y: -26 }),
    layer("spoon_02", { x: 17, y: -24, turn: -50, mask: mask("M-40 -60H60V-14H-40Z") }),
    layer("moussecopy2sfaee"),
  ],
});

/** The mousse as it stands in the room: full, taken, eaten up. */
export const chocolatemousse = prop({
  frames: [
    { shows: [layer("mousse"), shadow] },
    {},
    {
      shows: [
        layer("_313", { x: -31.5, y: -7, scale: 0.42 }),
        layer("_314", { x: -24, y: 0, scale: 0.42 }),
        layer("spoon_02", { x: 16, y: -16, turn: -50 }),
        layer("FaceB"),
        shadow,
      ],
      taps: false,
    },
  ],
});

/** A berry beside the cake. */
export const zvzxvzxvz = clip({
  layers: [layer("Symbol161", { scale: 0.5 }), layer("_9", { y: 1.8, scale: [0.035, 0.045], pivot: [85, 23.5] })],
});
