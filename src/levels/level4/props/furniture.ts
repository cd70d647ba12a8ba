import { at, type ClipDefinition, clip, type Look, layer, type Script, shape, to } from "../../../kit/definition.ts";
import { dragTwin, letsTapsThrough, prop, takesTaps, tapArea } from "../../../words/props.ts";
import { stop } from "../../../words/scripts.ts";
import { stateClip } from "../../../words/states.ts";

const lying = [
  layer("skipingdanda", { x: 40.7, y: 25.5, scale: 0.945, turn: -160.6 }),
  layer("skipingdanda", { x: -56, y: -19.8, scale: 0.81, turn: 6.5 }),
  layer("_2", { x: -35, y: -46.6, scale: [0.562, 0.544] }),
];

/** The skipping rope on the floor: it lies there, may be taken, and is taken. */
export const skip = prop({
  front: [tapArea(-80, -46, 80, 46)],
  frames: [{ shows: lying, taps: false }, { shows: lying }, {}],
});

export const skip_p = dragTwin(...lying);

const lower = layer("_343", { x: -75.2, y: 22.4, scale: [0.512, 0.516] });
const upper = layer("_342", { x: -73.6, y: -50.8, scale: 0.606 });

/** Shut; from frame 1 on it slides out, a little too far and back; from frame 10 on it slides in. */
const slides = { opens: 1, shuts: 10 };
const last = 16;

/** One piece of the drawer, by its places when it is shut and open. */
const sliding = (shows: string, first: Look, shut: Look, open: Look, beyond: Look): ClipDefinition =>
  clip({
    frames: last + 1,
    labels: slides,
    layers: [
      layer(
        shows,
        first,
        at(slides.opens, shut),
        to(6, beyond, 0.7),
        to(9, open),
        at(slides.shuts, open),
        to(14, shut, -0.5),
        at(last, shut),
      ),
    ],
    scripts: { 0: stop, 9: stop, [last]: stop },
  });

const frontShut = { x: -72.3, y: -10.9, scale: [0.48, 0.513] } as const;
export const drawerFront = sliding(
  "_340",
  frontShut,
  frontShut,
  { x: -109.4, y: 11.1, scale: 0.513 },
  { x: -113, y: 13.5, scale: 0.518 },
);

const trayOut = { x: -104.3, y: -8.1, scale: [0.516, 0.505] } as const;
export const drawerTray = sliding(
  "_341",
  { ...trayOut, alpha: 0 },
  { x: -71, y: -12, scale: [0.47, 0.1], alpha: 0 },
  { ...trayOut, alpha: 1 },
  { x: -107.5, y: -7.5, scale: [0.522, 0.55], alpha: 1 },
);

/** The chest's dark inside, where the drawer was. */
const hollow = layer(shape({ d: "M-69 -14H69V27H-69Z", fill: "#b56582" }));

/** The chest without its drawer. */
export const chestWithoutDrawer = clip({ layers: [upper, lower, hollow] });

const slide =
  (label: keyof typeof slides): Script =>
  (chest) => {
    for (const piece of ["front", "tray"]) chest.part(piece).gotoAndPlay(label);
  };

/** The chest of drawers. Its open drawer holds her socks. */
export const tbaleback = stateClip({
  front: [layer("drawerFront", { name: "front" })],
  states: [
    {
      enter: (chest) => {
        takesTaps(chest);
        if (chest.part("front").frame > 0) slide("shuts")(chest);
      },
    },
    {
      shows: [layer("socks21", { name: "socks", x: -14, y: 1, turn: 7 })],
      enter: (chest) => {
        letsTapsThrough(chest);
        slide("opens")(chest);
      },
    },
  ],
  behind: [layer("drawerTray", { name: "tray" }), layer("chestWithoutDrawer")],
});

const socks = [
  layer("_339", { x: -37.3, y: -16.5, scale: 0.438, skew: [1, 0] }),
  layer("_339", { x: -48.5, y: -16.5, scale: 0.445, skew: [-1, -1] }),
];
export const pairOfSocks = clip({ layers: socks });

/** They come out with the drawer. */
export const socksInSight = clip({
  frames: 10,
  layers: [
    layer(
      "pairOfSocks",
      { x: 30, y: -8, scale: [0.9, 0.2], alpha: 0 },
      to(2, { x: 20, y: -6, scale: [0.94, 0.5], alpha: 1 }),
      to(6, { x: -3, y: 1, scale: 1 }, 0.7),
      to(9, { x: 0, y: 0 }),
    ),
  ],
  scripts: { 9: stop },
});

/** A pair of socks. */
export const socks21 = stateClip({
  states: [{ shows: [layer("socksInSight")], enter: takesTaps }, { enter: takesTaps }],
});
