import { beforeAll, expect, test } from "vitest";
import { levels } from "../../src/controller/levels/levels.ts";
import type { World } from "../../src/kit/clip.ts";
import { page } from "../../src/page/record.ts";
import { playLevel } from "./play.ts";
import { openRoom } from "./room.ts";
import { tapAbout, whatThereIs } from "./toddler.ts";
import { openWorld } from "./world.ts";

let world: World;
beforeAll(async () => {
  world = await openWorld();
});

test.each(Object.keys(levels).map(Number))(
  "after an hour of random taps, rubs, calls, ads and turns level %i can still be played, and has not grown",
  async (level) => {
    const room = await openRoom(world, { level });
    tapAbout(room, 10);
    const before = whatThereIs(room);
    tapAbout(room, 50, 8);
    const after = whatThereIs(room);
    expect(after.objects).toBeLessThan(before.objects * 1.5);
    expect(after.sounds).toBeLessThan(20);
    expect(after.works, "screens that are gone have nothing more to do").toBeLessThan(before.works + 2);
    // Whichever level they have come to.
    playLevel(room);
    page.currentLevel = level;
    const [from, ...story] = playLevel(room);
    expect(from).toBe("Levelup");
    expect(story.length).toBeGreaterThan(15);
  },
);
