import { beforeAll, expect, test } from "vitest";
import { levels } from "../../src/controller/levels/levels.ts";
import { seed } from "../../src/kit/chance.ts";
import type { World } from "../../src/kit/clip.ts";
import { playLevel } from "./play.ts";
import { openRoom } from "./room.ts";
import { meddle } from "./toddler.ts";
import { openWorld } from "./world.ts";

let world: World;
beforeAll(async () => {
  world = await openWorld();
});

const games = Object.keys(levels).flatMap((level) => [1, 2, 3, 4].map((hands) => [Number(level), hands]));

test.each(games)(
  "level %i neither stalls nor goes on sounding when a smaller child helps (%i)",
  async (level, hands) => {
    seed(hands);
    const room = await openRoom(world, { level });
    meddle(room, hands);
    playLevel(room);
    expect(room.loops()).toEqual([`IngameSound${level}`]);
  },
);
