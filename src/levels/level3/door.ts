import { at, clip, layer, mask, shape, to } from "../../kit/definition.ts";
import { stop } from "../../words/scripts.ts";

/** What the leaf fills of the room's picture, in pixels of the stage. Its hinges are at the right. */
const opening = "M665 300V126A49.500 41 0 0 1 765 126V300Z";
const hinges = 765;

/** The room's picture lies in the scene like this. */
export const room = { x: 402.1, y: 248.4, scale: 1.039, pivot: [400.1, 250] } as const;

const hall = shape(
  {
    d: opening,
    fill: {
      line: [0, 86, 0, 300],
      stops: [
        [0, "#FFE9C6"],
        [1, "#FFF8EA"],
      ],
    },
  },
  { d: "M665 268H765V300H665Z", fill: "#E4B98A" },
  { d: "M665 264H765V269H665Z", fill: "#FFFFFF" },
  { d: "M665 284H765M690 269L680 300M716 269V300M742 269L752 300", stroke: "#C99567", width: 1.2 },
  { d: "M676 142H708V178H676Z", fill: "#FFFFFF" },
  { d: "M679 145H705V175H679Z", fill: "#CDE9F2" },
  {
    d: "M692 168C680 160 681 151 687 151C690 151 691 153 692 155C693 153 694 151 697 151C703 151 704 160 692 168Z",
    fill: "#F7A0B4",
  },
  { d: "M665 300V126A49.500 41 0 0 1 765 126L765 130A46 38 0 0 0 672 130V300Z", fill: "rgba(160,110,70,0.22)" },
);

/** The leaf of the bathroom's door, as the room's picture has it. */
export const bathdoorleaf = clip({
  layers: [layer("Symbol61", { ...room, mask: mask(opening) })],
});

const shut = { x: hinges, pivot: [hinges, 0], scale: [1, 1] } as const;
/** By so much of its width one sees the leaf when it stands open. */
const edge = 0.2;
const open = { scale: [edge, 1] } as const;

/** What the open leaf and the wall beside it leave free of somebody who stands behind the door. */
export const seenThroughDoor = 765 - 100 * edge;

/** Its leaf swings open into the hall, and later falls shut. */
export const bathdoor = clip({
  frames: 14,
  labels: { opens: 1, shuts: 6 },
  layers: [layer("bathdoorleaf", at(1, shut), to(5, open, 1), at(6, {}), to(13, shut, -1)), layer(hall, at(1, {}))],
  scripts: {
    0: stop,
    5: stop,
    13: (door) => door.gotoAndStop(0),
  },
});
