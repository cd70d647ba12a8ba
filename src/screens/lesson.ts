import { at, clip, gone, layer, mask, shape, to } from "../kit/definition.ts";

/** A card with round corners: its edge makes them. */
const room = "M18 18H328V82H18Z";
const card = (colour: string, edge: number) => layer(shape({ d: room, fill: colour, stroke: colour, width: edge }));
const inside = mask("M5 5H341V95H5Z");

/** She asks; a finger comes, taps and takes the thing and brings it; she rejoices until all begins again. */
const [asks, comes, taps, takes, halfway, brings, rejoices, ends, frames] = [10, 34, 50, 60, 74, 88, 94, 154, 166];

const phone = { x: 222, y: 65, scale: 0.62 };
const carried = { x: 160, y: 70 };
const hers = { x: 104, y: 75, scale: 0.56 };
const holding = ({ x, y }: { x: number; y: number }) => ({ x: x + 12, y: y + 14 });

const bubble = { x: 146, y: 32, pivot: [457, -165], still: "h_telphone" } as const;
const small = { scale: 0.1 };

/** How to play, without words: she wishes for something, a finger takes it and brings it to her, and she laughs. */
export const lesson = clip({
  frames,
  layers: [
    layer(
      "handCursor",
      at(comes, { x: 330, y: 125, scale: 0.9, still: 0 }),
      to(taps, { ...holding(phone), follows: 0, once: true }, 1),
      at(takes, {}),
      to(halfway, holding(carried)),
      to(brings, holding(hers)),
      at(rejoices, {}),
      to(rejoices + 12, { x: 210, y: 125 }, -1),
      gone(rejoices + 13),
    ),
    layer(
      "Phone",
      { ...phone, still: 0 },
      at(taps + 7, {}),
      to(takes, { scale: 0.68 }),
      to(halfway, carried),
      to(brings, hers),
      at(ends, {}),
      to(ends + 5, { alpha: 0 }),
      at(ends + 6, phone),
      to(frames - 1, { alpha: 1 }),
    ),
    layer(
      "Mc_hintbubblecopy2",
      at(asks, { ...bubble, ...small }),
      to(asks + 4, { scale: 0.62 }),
      to(asks + 7, { scale: 0.56 }),
      at(brings, {}),
      to(brings + 4, small),
      gone(brings + 5),
    ),
    layer("Piano", { x: 300, y: 69, scale: 0.5, still: 0 }),
    layer(
      "Babysittingnormal",
      { x: 58, y: 68, scale: 0.31, mask: inside },
      at(rejoices, { shows: "Babysittinglaughhart" }),
    ),
    layer(shape({ d: "M5 69H341V82A13 13 0 0 1 328 95H18A13 13 0 0 1 5 82Z", fill: "#f6d3a8" })),
    card("#fff0dc", 26),
    card("#ffffff", 32),
    card("#f4558f", 36),
  ],
});
