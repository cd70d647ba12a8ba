import { beforeAll, expect, test } from "vitest";
import { seed } from "../../src/kit/chance.ts";
import type { World } from "../../src/kit/clip.ts";
import { playLevel } from "./play.ts";
import { openRoom } from "./room.ts";
import { openWorld } from "./world.ts";

let world: World;
beforeAll(async () => {
  world = await openWorld();
});

const story =
  `Welcome, LevelInstruction, Pemmi asks h_food, Her mother asks h_remote, Pemmi asks h_askmom, Her mother asks h_mobile,
Pemmi asks h_piano1, Her mother asks h_kobbi, Her mother asks h_milk, Pemmi asks h_swing, Her mother asks h_napkin,
Her mother asks h_rattle, Pemmi asks h_askbed, Pemmi asks h_kobbi, Her mother asks h_mobile1, Pemmi asks h_gloves,
TOYS, Her mother asks h_kobbi1, Her mother asks h_askpemmi`.split(/,\s/);

test("a child plays the level from the first request to the last, whichever toy is wanted first", async () => {
  const orders = new Set<string>();
  for (let luck = 1; luck < 9 && orders.size < 2; luck++) {
    seed(luck);
    const room = await openRoom(world);
    const unaided: string[] = [];
    const asked = playLevel(room, (_, text) => {
      if (/^ +(taps|brings)/.test(text) && !/Btn|hand points/.test(text)) unaided.push(text);
    });
    expect(unaided, "in the first level a hand shows every step").toEqual([]);
    const toys = asked.splice(16, 2, "TOYS").join();
    expect(asked).toEqual(story);
    orders.add(toys);
    const loops = room.sounds.playing.filter(({ loop }) => loop).map(({ id }) => id);
    expect(loops.sort(), "nothing else goes on sounding").toEqual(["IngameSound1"]);
  }
  expect([...orders].sort()).toEqual([
    "Pemmi asks h_piano,Pemmi asks h_telphone",
    "Pemmi asks h_telphone,Pemmi asks h_piano",
  ]);
});
