import { clip, type Look, layer, mask, shape, to } from "../../../kit/definition.ts";
import { dragTwin, prop, softShadow, tapArea } from "../../../words/props.ts";
import { stop } from "../../../words/scripts.ts";

const ground = softShadow(0, 25, [0.4, 0.3]);

/** A cup of chocolate mousse with a berry and a spoon in it. */
export const mousse = clip({
  layers: [
    layer("Symbol161", { x: 3, y: -26 }),
    layer("spoon_02", { x: 17, y: -24, turn: -50, mask: mask("M-40 -60H60V-14H-40Z") }),
    layer("moussecopy2sfaee"),
  ],
});

const bowl = mask("M-34 -6H-30C-24 4 24 4 30 -6H34V34H-34Z");
const eaten = (frame: number, before: Look, after: Look) => [to(frame, before), to(frame + 5, after, 1)];
const [full, first, second, rest]: Look[] = [
  { y: -4, scale: 1 },
  { y: -3, scale: [1.02, 0.7] },
  { y: -2, scale: [1.02, 0.42] },
  { y: -2, scale: [0.98, 0.2] },
];

/** The mousse in Pemmi's hands: there is less of it after each of her three spoonfuls. */
export const dwindlingMousse = clip({
  frames: 210,
  layers: [
    layer("moussecopy2sfaee", { mask: bowl }),
    layer(
      shape(
        {
          d: "M-27 0C-28 -8 -18 -10 -14 -13C-8 -19 -4 -16 0 -22C3 -24 6 -20 5 -17C12 -18 14 -11 18 -10C26 -9 29 -3 27 1C18 8 -18 8 -27 0Z",
          fill: {
            line: [0, -22, 0, 6],
            stops: [
              [0, "#A9673F"],
              [1, "#6B3A1E"],
            ],
          },
        },
        { d: "M-20 -4C-12 -9 0 -4 10 -9M-10 -12C-5 -14 0 -12 5 -14", stroke: "#C98A5C", width: 2.4 },
      ),
      full,
      ...eaten(8, full, first),
      ...eaten(78, first, second),
      ...eaten(148, second, rest),
    ),
    layer("FaceB"),
  ],
  scripts: { 209: stop },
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
  frames: [
    {
      shows: [
        tapArea(-30, -56, 30, 38),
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
    { shows: [...crumbs, plate, underPlate] },
  ],
});
export const cakee_p = dragTwin(layer("cakee"));

/** Cucumber slices on a plate; two of them are taken. */
export const cucumber = prop({
  front: [onPlate],
  frames: [
    { shows: [layer("Bitmap131", { x: -44, y: -21.5, scale: 0.37 }), plate, underPlate] },
    { shows: [layer("Bitmap132", { x: -44, y: -21.5, scale: 0.37 }), plate, underPlate] },
  ],
});

/** Two slices, one for each eye. */
export const kakdi_p = dragTwin(
  layer("_266", { x: -32, y: -12, scale: 0.3 }),
  layer("_266", { x: -2, y: -10, scale: 0.3 }),
);
