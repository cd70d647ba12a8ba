import { beforeAll, expect, test } from "vitest";
import type { World } from "../../src/kit/clip.ts";
import { page } from "../../src/page/record.ts";
import { playLevel } from "./play.ts";
import { openRoom } from "./room.ts";
import { openWorld } from "./world.ts";

let world: World;
beforeAll(async () => {
  world = await openWorld();
});

const story =
  `Welcome, LevelInstruction, Her mother asks h_lighter, Pemmi asks h_petals, Her mother asks h_freshner, Pemmi asks h_askmom,
Her mother asks h_removecloth, Her mother asks h_removebow, Pemmi asks h_askbed, Her mother asks h_oil, Her mother asks h_door,
Her mother asks h_kobbi, Her mother asks h_pullleg, Her mother asks h_oil1, Her mother asks h_stomachoil,
Her mother asks h_chestoil, Her mother asks h_handoil, Her mother asks h_getuppemmi, Her mother asks h_backoil,
Her mother asks h_turnpemmi, Her mother asks h_door1, Her mother asks h_mom, Pemmi asks h_juice, Her mother asks h_askpemmi,
Her mother asks h_headoil, Her mother asks h_askhead, Her mother asks h_face`.split(/,\s/);

const openMassage = async () => {
  const room = await openRoom(world);
  page.currentLevel = 2;
  return room;
};

test("a child plays the massage from the lighter to the lavender bath, and nothing goes on sounding", async () => {
  const room = await openMassage();
  expect(playLevel(room)).toEqual(story);
  const loops = room.sounds.playing.filter(({ loop }) => loop).map(({ id }) => id);
  expect(loops).toEqual(["IngameSound2"]);
});
