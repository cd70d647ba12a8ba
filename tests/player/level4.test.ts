import { beforeAll, expect, test } from "vitest";
import type { World } from "../../src/kit/clip.ts";
import { page } from "../../src/page/record.ts";
import { playLevel } from "./play.ts";
import { openRoom } from "./room.ts";
import { dawdle } from "./toddler.ts";
import { openWorld } from "./world.ts";

let world: World;
beforeAll(async () => {
  world = await openWorld();
});

const story = [
  "Her mother asks h_bunny",
  "Pemmi asks h_rope",
  "Pemmi asks h_bunny",
  ...["h_askpemmi", "h_dryer", "h_comb", "h_mobile"].map((request) => `Her mother asks ${request}`),
  ...["h_doll", "h_dolldress", "h_cap", "h_placedoll"].map((request) => `Pemmi asks ${request}`),
  ...["h_dress", "h_necklase", "h_phone", "h_earring"].map((request) => `Pemmi asks ${request}`),
  ...["h_crown", "h_band"].map((request) => `Her mother asks ${request}`),
  ...["h_askcrownbunny", "h_putbunny", "h_askcrown"].map((request) => `Pemmi asks ${request}`),
  ...["h_drawer", "h_socks", "h_shoes"].map((request) => `Pemmi asks ${request}`),
];

test("a child dresses Pemmi from the jumping rabbit to the dance, and once more", async () => {
  const room = await openRoom(world);
  page.currentLevel = 4;
  expect(playLevel(room)).toEqual(["Welcome", "LevelInstruction", ...story]);
  const loops = room.sounds.playing.filter(({ loop }) => loop).map(({ id }) => id);
  expect(loops, "nothing else goes on sounding").toEqual(["IngameSound4"]);
  expect(playLevel(room), "a replay begins anew").toEqual(["Levelup", ...story]);
});

test("a child that takes its time finds Pemmi cross in all that she wears, and the story as it was", async () => {
  const room = await openRoom(world);
  page.currentLevel = 4;
  const moods = dawdle(room);
  expect(playLevel(room)).toEqual(["Welcome", "LevelInstruction", ...story]);
  const looks = ["rope", "hair", "doll", "dress", "crownbunny", "crown", "socks"];
  expect([...moods]).toEqual(expect.arrayContaining(looks.map((look) => `Expsobbing${look}`)));
});
