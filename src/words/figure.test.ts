import { describe, expect, it } from "vitest";
import { at, gone, type Look, layer } from "../kit/definition.ts";
import { stageWith } from "../kit/fixture.ts";
import { figure } from "./figure.ts";

const doll = figure({
  face: ["face", { x: 10, y: 20, skew: [14, 194] as Look["skew"] }],
  hat: ["hat", { x: 5, still: 2 }],
});

function play(pose: Parameters<typeof doll.pose>[0]) {
  const pieces = { layers: [layer("dot")], frames: 6 };
  return stageWith({ pose: doll.pose({ frames: 13, ...pose }), face: pieces, hat: pieces, dot: { frames: 1 } }, "pose");
}

describe("a pose of a figure", () => {
  it("moves parts out, holds them there and brings them back to their place", () => {
    const { star, tick } = play({
      sway: { there: 4, until: 8, back: 12, moves: { face: { up: 8, right: 4, turn: 6 } } },
    });
    const seen: string[] = [];
    for (let frame = 0; frame < 13; frame++) {
      tick();
      const { x, y, skewX, skewY } = star.children[1].spot;
      seen.push([x, y, skewX, skewY].join());
    }
    expect([seen[0], seen[2], seen[4], seen[8], seen[10], seen[12]]).toEqual([
      "10,20,14,194",
      "12,16,17,197",
      "14,12,20,200",
      "14,12,20,200",
      "12,16,17,197",
      "10,20,14,194",
    ]);
  });

  it("stands and moves by the measure of a smaller figure", () => {
    const small = figure(doll.slots, { x: 100, y: 50, scale: 0.5 });
    const sway = { there: 4, back: 8, moves: { face: { up: 8, scale: 1.2 }, hat: { right: 4 } } };
    const pieces = { layers: [layer("dot")], frames: 6 };
    const pose = small.pose({ frames: 9, sway, behind: [layer("dot", { x: 1 })] });
    const { star, tick } = stageWith({ pose, face: pieces, hat: pieces, dot: { frames: 1 } }, "pose");
    const places = () => star.children.map(({ spot: { x, y, scaleX } }) => [x, y, scaleX]);
    const home = [
      [1, 0, 1],
      [102.5, 50, 0.5],
      [105, 60, 0.5],
    ];
    tick();
    expect(places()).toEqual(home);
    for (let frame = 0; frame < 4; frame++) tick();
    expect(places()).toEqual([home[0], [104.5, 50, 0.5], [105, 56, 0.6]]);
    for (let frame = 0; frame < 4; frame++) tick();
    expect(places()).toEqual(home);
  });

  it("turns a part back that also plays in its own way", () => {
    const { star, tick } = play({
      parts: { hat: { still: 1 } },
      sway: { there: 4, back: 8, moves: { hat: { turn: 6 } } },
    });
    for (let frame = 0; frame < 9; frame++) tick();
    expect(star.children[0].spot.skewX).toBe(0);
  });

  it("lets a part change how it plays, go and come back while it moves", () => {
    const { star, tick } = play({
      parts: { hat: [{ still: 1 }, at(2, { follows: 3 }), gone(5), at(7, { still: 4 })] },
      sway: { there: 4, until: 8, back: 12, moves: { hat: { right: 4 } } },
    });
    const seen: unknown[] = [];
    for (let frame = 0; frame < 13; frame++) {
      tick();
      const hat = star.children.filter((child) => child.kind === "clip").find(({ track }) => track.name === "hat");
      seen.push(hat && `${hat.x}:${hat.frame}`);
    }
    expect(seen).toEqual([
      "5:1",
      "5.75:1",
      "7:3",
      "8:4",
      "9:5",
      undefined,
      undefined,
      "9:4",
      "9:4",
      "8.375:4",
      "7:4",
      "5.625:4",
      "5:4",
    ]);
  });
});
