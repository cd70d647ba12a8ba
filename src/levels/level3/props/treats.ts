import { clip, layer, mask } from "../../../kit/definition.ts";
import { dragTwin, prop, softShadow, tapArea } from "../../../words/props.ts";

const ground = softShadow(0, 25, [0.4, 0.3]);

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
  front: [tapArea(-33, -38, 33, 31)],
  frames: [
    { shows: [layer("mousse"), ground] },
    {},
    {
      shows: [
        layer("_313", { x: -31.5, y: -7, scale: 0.42 }),
        layer("_314", { x: -24, y: 0, scale: 0.42 }),
        layer("spoon_02", { x: 16, y: -16, turn: -50 }),
        layer("FaceB"),
        ground,
      ],
      taps: false,
    },
  ],
});
export const chocolatemousse_p = dragTwin(layer("mousse"));

/** A berry beside the cake. */
export const zvzxvzxvz = clip({
  layers: [layer("Symbol161", { scale: 0.5 }), softShadow(0, 1.8, [0.035, 0.045])],
});

const inGlass = mask("M-17 -33L-13.5 30C-12 34 12 34 13.5 30L17 -33Z");
const underGlass = softShadow(0, 33, [0.26, 0.2]);

/** The strawberry juice: full, taken, drunk up but for the last drops. */
export const strawberyjuice_ = prop({
  front: [tapArea(-30, -56, 30, 38)],
  frames: [
    {
      shows: [
        layer("fff"),
        layer("_304", { x: -16, y: -19, scale: 0.43, mask: inGlass }),
        layer("jucest", { y: -9.3, mask: inGlass }),
        layer("gb"),
        underGlass,
      ],
    },
    {},
    {
      shows: [layer("fff"), layer("jucest", { y: 22, scale: [0.86, 0.2], mask: inGlass }), layer("gb"), underGlass],
      taps: false,
    },
  ],
});

const underPlate = layer("sssaadd", { y: 6, scale: [0.95, 0.9] });
const plate = layer("DSDSSDS", { scale: 0.9 });
/** Above the plate too: that is where the hand points. */
const onPlate = tapArea(-62, -54, 62, 25);
const crumbs = [
  layer("zvzxvzxvz", { x: 38, y: -1 }),
  layer("zvzxvzxvz", { x: 46, y: -6 }),
  layer("zvzxvzxvz", { x: -42, y: 2 }),
  layer("Symbol126", { x: 14, y: 9, scale: 0.9 }),
];

/** A slice of cake on its plate. Taken, it leaves crumbs and berries. */
export const cake = prop({
  front: [onPlate],
  frames: [
    { shows: [layer("cakee", { x: 0, y: -16 }), ...crumbs, plate, underPlate] },
    { shows: [...crumbs, plate, underPlate], taps: false },
  ],
});
export const cakee_p = dragTwin(layer("cakee"));

/** Cucumber slices on a plate; two of them are taken. */
export const cucumber = prop({
  front: [onPlate],
  frames: [
    { shows: [layer("Bitmap131", { x: -44, y: -21.5, scale: 0.37 }), plate, underPlate] },
    { shows: [layer("Bitmap132", { x: -44, y: -21.5, scale: 0.37 }), plate, underPlate], taps: false },
  ],
});

/** Two slices, one for each eye. */
export const kakdi_p = dragTwin(
  layer("_266", { x: -32, y: -12, scale: 0.3 }),
  layer("_266", { x: -2, y: -10, scale: 0.3 }),
);
