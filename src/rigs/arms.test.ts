import { expect, it, test } from "vitest";
import "../../tools/canvas.ts";
import type { Look } from "../kit/definition.ts";
import { apply, identity, invert, type Spot } from "../kit/spot.ts";
import { buildLibrary } from "../library/library.ts";
import type { Figure } from "../words/figure.ts";
import { spotsOf } from "../words/spots.ts";
import { farPaw, nearPaw } from "./brother/arms.ts";
import { lyingBrother } from "./brother/figure.ts";
import { lapReach, leftReach, rightReach, ropeReach } from "./heroine/arms.ts";
import { standingHeroine } from "./heroine/figures.ts";
import { swingHeroine } from "./heroine/on-swing.ts";
import { farReach, motherLeftReach, motherRightReach, nearReach } from "./mother/arms.ts";
import { sittingMother, standingMother } from "./mother/figures.ts";

/** Degrees from one frame to the next: a quick hand turns by half as much. */
const fastest = 90;

/** A forearm does so between down and up: there it turns at once. */
const pointsAtUs = ({ scaleX, scaleY }: Spot) => scaleY < 0.7 * scaleX;

it("no part takes the long way round as it turns", () => {
  const library = buildLibrary();
  const clips = library.names.filter((name) => library.get(name).kind === "clip");
  const spins = clips.flatMap((name) =>
    library.track(name).lanes.flatMap(({ layer, stays }) =>
      stays.flatMap((stay, frame) => {
        const before = stays[frame - 1];
        const glides = layer.keys.find((key) => key.frame >= frame)?.glides;
        if (!stay || !before || !glides || stay.shows !== before.shows) return [];
        if (pointsAtUs(stay.spot) || pointsAtUs(before.spot)) return [];
        const turn = stay.spot.skewX - before.spot.skewX;
        const seen = Math.abs(turn - 360 * Math.round(turn / 360));
        return seen > fastest ? [`${name} ${frame}: ${stay.shows}`] : [];
      }),
    ),
  );
  expect(spins).toEqual([]);
});

const raisedLeft = leftReach({ elbow: [-84, 14], wrist: [-112, -24] });
const atCheek = rightReach({ elbow: [75, 65], wrist: [40, 30] });

test.each<[string, Figure<string>, Record<string, Look>]>([
  ["Pemmi raises her hand", standingHeroine, raisedLeft],
  ["Pemmi's hand goes to her cheek", standingHeroine, atCheek],
  ["her mother waves", standingMother, motherLeftReach({ elbow: [-45, 20], wrist: [-50, -25] })],
  ["her mother points", standingMother, motherRightReach({ elbow: [65, 15], wrist: [100, -10] })],
  ["her mother phones", sittingMother, nearReach({ elbow: [64, -38], wrist: [54, -77] })],
  ["her mother strokes her", sittingMother, farReach({ elbow: [-44, -28], wrist: [-62, -63] })],
  ["Kobbi takes his bottle", lyingBrother, nearPaw({ elbow: [15, -6], wrist: [8, -26] })],
  ["Kobbi's other hand joins in", lyingBrother, farPaw({ elbow: [30, -55], wrist: [35, -70] })],
  ["Pemmi calls from the swing", swingHeroine, lapReach({ elbow: [84, 58], wrist: [118, 30] })],
  ["Pemmi holds the rope higher", swingHeroine, ropeReach({ elbow: [-60, 58], wrist: [-92, 20] })],
])("%s, and no joint opens on the way", (_, figure, raised) => {
  const frames = 13;
  const { layers } = figure.pose({ frames, sway: { there: 12, parts: raised } });
  const slots = Object.keys(figure.slots);
  const [upper, fore, hand] = Object.keys(raised).map((slot) => spotsOf(layers[slots.indexOf(slot)].keys, frames));
  const gaps = (piece: Spot[], next: Spot[]) => {
    const joint = apply(invert(piece[12].matrix) ?? identity, next[12]);
    return next.map((spot, frame) => {
      const { x, y } = apply(piece[frame].matrix, joint);
      return Math.hypot(x - spot.x, y - spot.y);
    });
  };
  expect(Math.max(...gaps(upper, fore))).toBeLessThan(8);
  expect(Math.max(...gaps(fore, hand))).toBeLessThan(10);
});
