import { expect, it } from "vitest";
import "../../tools/canvas.ts";
import { fillGaps } from "../../tools/gaps.ts";
import { buildLibrary } from "../library/library.ts";

/** Degrees from one frame to the next: a quick hand turns by half as much. */
const fastest = 90;

it("no part takes the long way round as it turns", () => {
  const library = buildLibrary();
  fillGaps(library);
  const clips = library.names.filter((name) => library.get(name).kind === "clip");
  const spins = clips.flatMap((name) =>
    library.track(name).lanes.flatMap(({ layer, stays }) =>
      stays.flatMap((stay, frame) => {
        const before = stays[frame - 1];
        const glides = layer.keys.find((key) => key.frame >= frame)?.glides;
        if (!stay || !before || !glides || stay.shows !== before.shows) return [];
        return Math.abs(stay.spot.skewX - before.spot.skewX) > fastest ? [`${name} ${frame}: ${stay.shows}`] : [];
      }),
    ),
  );
  expect(spins).toEqual([]);
});
