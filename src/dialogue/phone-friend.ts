import { clip, layer } from "../kit/definition.ts";
import { onlyOn } from "../words/drawings.ts";
import { letteringOf } from "../words/lettering.ts";

const replies = [["Hi, Pemmi! Wear", "your sparkly", "earrings today!"], ["See you soon!"]];

/** What Pemmi's friend answers on the phone: words on her screen, without a bubble. */
export const txtmo = clip({
  frames: replies.length,
  layers: () =>
    replies.map((rows, frame) => ({
      ...onlyOn(layer(letteringOf(rows).shape, { scale: 0.145 }), frame, replies.length),
      upright: true,
    })),
});
