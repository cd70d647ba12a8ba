import { beforeAll, expect, test } from "vitest";
import type { World } from "../../src/kit/clip.ts";
import { page } from "../../src/page/record.ts";
import { playLevel } from "./play.ts";
import { openRoom, type Room } from "./room.ts";
import { dawdle } from "./toddler.ts";
import { openWorld } from "./world.ts";

let world: World;
beforeAll(async () => {
  world = await openWorld();
});

const pemmi = (...requests: string[]) => requests.map((request) => `Pemmi asks ${request}`);
const mother = (...requests: string[]) => requests.map((request) => `Her mother asks ${request}`);
const story = [
  ...pemmi("h_brush", "h_askbrush", "h_cucumber"),
  ...mother("h_removeslice"),
  ...pemmi("h_wipe"),
  ...mother("h_askpemmi", "h_asktub"),
  ...pemmi("h_mousee"),
  ...mother("h_handshower"),
  ...pemmi("h_juice"),
  ...mother("h_askpemmi1", "h_rosepetals", "h_cake", "h_honey", "h_fizzi"),
  ...pemmi("h_fizzi", "h_catchfizzi"),
  ...mother("h_music", "h_handshower1", "h_door"),
  ...pemmi("h_music", "h_throwmilk", "h_chair1"),
  ...pemmi("h_shampoo", "h_movehand", "h_tap", "h_closetap"),
  ...pemmi("h_loofh", "h_bodywash", "h_rub", "h_scrubber", "h_movelooph", "h_tap", "h_closetap"),
  ...pemmi("h_facewash", "h_rubface", "h_tap", "h_closetap"),
  ...pemmi("h_askfloor", "h_towel", "h_movetowel", "h_cloth"),
];

async function openLevel3() {
  const room = await openRoom(world);
  page.currentLevel = 3;
  return room;
}

const loops = ({ sounds }: Room) => sounds.playing.filter(({ loop }) => loop).map(({ id }) => id);

test("a child plays the bath from the face pack to the bathrobe, and once more", async () => {
  const room = await openLevel3();
  expect(playLevel(room)).toEqual(["Welcome", "LevelInstruction", ...story]);
  expect(loops(room), "nothing else goes on sounding").toEqual(["IngameSound3"]);
  expect(playLevel(room), "a replay begins anew").toEqual(["Levelup", ...story]);
});

test("a child that takes its time finds Pemmi cross, and the bath as it was", async () => {
  const room = await openLevel3();
  const moods = dawdle(room);
  expect(playLevel(room)).toEqual(["Welcome", "LevelInstruction", ...story]);
  expect([...moods]).toEqual(expect.arrayContaining(["tense", "Expsobbingpack", "Expsobbingfish", "tensedry"]));
  expect(loops(room)).toEqual(["IngameSound3"]);
});
