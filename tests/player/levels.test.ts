import { beforeAll, describe, expect, it, test, vi } from "vitest";
import { seed } from "../../src/kit/chance.ts";
import { Clip, type World } from "../../src/kit/clip.ts";
import { playLevel } from "./play.ts";
import { openRoom } from "./room.ts";
import { dawdle } from "./toddler.ts";
import { openWorld } from "./world.ts";

let world: World;
beforeAll(async () => {
  world = await openWorld();
});

const pemmi = (...requests: string[]) => requests.map((request) => `Pemmi asks ${request}`);
const mother = (...requests: string[]) => requests.map((request) => `Her mother asks ${request}`);

/** What is asked in each level, in order, and how a child that takes its time finds Pemmi on the way. */
const levels = [
  {
    level: 1,
    story: [
      ...pemmi("h_food"),
      ...mother("h_remote"),
      ...pemmi("h_askmom"),
      ...mother("h_mobile"),
      ...pemmi("h_piano1"),
      ...mother("h_kobbi", "h_milk"),
      ...pemmi("h_swing"),
      ...mother("h_napkin", "h_rattle"),
      ...pemmi("h_askbed", "h_kobbi"),
      ...mother("h_mobile1"),
      ...pemmi("h_gloves", "h_piano", "h_telphone"),
      ...mother("h_kobbi1", "h_askpemmi"),
    ],
    moods: ["sobbing", "Expsobbingkobbi"],
  },
  {
    level: 2,
    story: [
      ...mother("h_lighter"),
      ...pemmi("h_petals"),
      ...mother("h_freshner"),
      ...pemmi("h_askmom"),
      ...mother("h_removecloth", "h_removebow"),
      ...pemmi("h_askbed"),
      ...mother("h_oil", "h_door", "h_kobbi", "h_pullleg", "h_oil1", "h_stomachoil", "h_chestoil", "h_handoil"),
      ...mother("h_getuppemmi", "h_backoil", "h_turnpemmi", "h_door1", "h_mom"),
      ...pemmi("h_juice"),
      ...mother("h_askpemmi", "h_headoil", "h_askhead", "h_face"),
    ],
    moods: ["sobbing", "Expsobbingopenhair", "sobbingsit"],
  },
  {
    level: 3,
    story: [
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
    ],
    moods: ["tense", "Expsobbingpack", "Expsobbingfish", "tensedry"],
  },
  {
    level: 4,
    story: [
      ...mother("h_bunny"),
      ...pemmi("h_rope", "h_bunny"),
      ...mother("h_askpemmi", "h_dryer", "h_comb", "h_mobile"),
      ...pemmi("h_doll", "h_dolldress", "h_cap", "h_placedoll", "h_dress", "h_necklase", "h_phone", "h_earring"),
      ...mother("h_crown", "h_band"),
      ...pemmi("h_askcrownbunny", "h_putbunny", "h_askcrown", "h_drawer", "h_socks", "h_shoes"),
    ],
    moods: ["rope", "hair", "doll", "dress", "crownbunny", "crown", "socks"].map((look) => `Expsobbing${look}`),
  },
];

/** The toys of level 1 are wanted in any order. */
const toys = pemmi("h_piano", "h_telphone");
const inOrder = (asked: readonly string[]) => {
  const sorted = [...toys];
  return asked.map((request) => (toys.includes(request) ? sorted.shift() : request));
};

/** Whoever is sent to a label that they lack just stays as they are. Here that is an error. */
function refuseUnknownLabels(): void {
  for (const go of ["gotoAndStop", "gotoAndPlay"] as const) {
    const jump = Clip.prototype[go];
    vi.spyOn(Clip.prototype, go).mockImplementation(function (this: Clip, target) {
      const { name, labels } = this.track;
      if (typeof target === "string" && !(target in labels)) throw new Error(`"${name}" has no label "${target}"`);
      jump.call(this, target);
    });
  }
}

describe.each(levels)("level $level", ({ level, story, moods }) => {
  it("is played from the first request to the last, and once more; nothing else goes on sounding", async () => {
    refuseUnknownLabels();
    const room = await openRoom(world, { level });
    expect(inOrder(playLevel(room))).toEqual(["Welcome", "LevelInstruction", ...story]);
    expect(room.loops()).toEqual([`IngameSound${level}`]);
    expect(inOrder(playLevel(room)), "a replay begins anew").toEqual(["Levelup", ...story]);
  });

  it("goes the same way when a child takes its time, and finds Pemmi cross", async () => {
    const room = await openRoom(world, { level });
    const found = dawdle(room);
    expect(inOrder(playLevel(room))).toEqual(["Welcome", "LevelInstruction", ...story]);
    expect([...found]).toEqual(expect.arrayContaining(moods));
    expect(room.loops()).toEqual([`IngameSound${level}`]);
  });
});

test("in the first level a hand shows every step, whichever toy is wanted first", async () => {
  const first = new Set<string | undefined>();
  const unaided: string[] = [];
  for (let luck = 1; luck < 9 && first.size < 2; luck++) {
    seed(luck);
    const asked = playLevel(await openRoom(world), (_, text) => {
      if (/^ +(taps|brings)/.test(text) && !/Btn|hand points/.test(text)) unaided.push(text);
    });
    first.add(asked.find((request) => toys.includes(request)));
  }
  expect(unaided).toEqual([]);
  expect([...first].sort()).toEqual(toys);
});
