import { beforeAll, describe, expect, it } from "vitest";
import { levels } from "../../src/controller/levels/levels.ts";
import { seed } from "../../src/kit/chance.ts";
import type { World } from "../../src/kit/clip.ts";
import { page } from "../../src/page/record.ts";
import { playLevel } from "./play.ts";
import { openRoom } from "./room.ts";
import { meddle, tapAbout, whatThereIs } from "./toddler.ts";
import { openWorld } from "./world.ts";

let world: World;
beforeAll(async () => {
  world = await openWorld();
});

describe.each(Object.keys(levels).map(Number))("level %i", (level) => {
  it.each([1, 2, 3, 4])("neither stalls nor goes on sounding when a smaller child helps (%i)", async (hands) => {
    seed(hands);
    const room = await openRoom(world, { level });
    meddle(room, hands);
    playLevel(room);
    expect(room.loops()).toEqual([`IngameSound${level}`]);
  });

  it("can still be played after half an hour of random taps, rubs, calls, ads and turns, and has not grown", async () => {
    const room = await openRoom(world, { level });
    tapAbout(room, 10);
    const before = whatThereIs(room);
    tapAbout(room, 20, 8);
    const after = whatThereIs(room);
    expect(after.objects).toBeLessThan(before.objects * 1.5);
    expect(after.sounds).toBeLessThan(20);
    // Whichever level they have come to.
    playLevel(room);
    page.currentLevel = level;
    const [from, ...story] = playLevel(room);
    expect(from).toBe("Levelup");
    expect(story.length).toBeGreaterThan(15);
  });
});
