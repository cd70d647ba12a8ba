import { clip, type Layer, type Look, layer, to } from "../kit/definition.ts";

const apart = 106;
const hop = { height: 12, ticks: 6, pause: 5 };

/** Four pictures side by side that hop one after the other, and rest. */
const row = (...things: readonly (readonly [shows: string, look?: Look])[]) =>
  clip({
    frames: 96,
    layers: things.map(([shows, look = {}], index): Layer => {
      const { y = 0 } = look;
      const from = 24 + index * (hop.ticks + hop.pause);
      const x = (index - (things.length - 1) / 2) * apart;
      return layer(
        shows,
        { ...look, x, y },
        to(from, { y }),
        to(from + hop.ticks, { y: y - hop.height }, 1),
        to(from + 2 * hop.ticks, { y }, -1),
      );
    }),
  });

/** What a child will do in each level, for all who can't read yet. */
export const comingInLevel1 = row(
  ["Symbol171"],
  ["Symbol139", { y: -2 }],
  ["Mtoy", { y: 3, scale: 0.68 }],
  ["Symbol140", { y: 4, scale: 1.1 }],
);
export const comingInLevel2 = row(
  ["rosebowll", { y: 8, scale: 1.1 }],
  ["wantedBow", { y: 2 }],
  ["oilBottle", { y: 2, scale: 1.1 }],
  ["Mongojuice_p", { y: 1, scale: 0.9 }],
);
export const comingInLevel3 = row(
  ["wantedBalls", { y: 6 }],
  ["Symbol183", { y: 4, scale: 0.9 }],
  ["wantedShower", { y: -2, scale: 0.9 }],
  ["shampoo", { y: 2, scale: 1.1 }],
);
export const comingInLevel4 = row(
  ["Symbol30", { y: -3 }],
  ["Symbol40", { y: 4, scale: 0.85 }],
  ["Symbol69copyerw", { y: 8, scale: 0.9 }],
  ["crowncopy", { y: 12, scale: 1.9 }],
);
