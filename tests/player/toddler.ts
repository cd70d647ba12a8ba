import { dice } from "../../src/kit/chance.ts";
import type { Shown } from "../../src/kit/node.ts";
import { page } from "../../src/page/record.ts";
import type { Room } from "./room.ts";

const lying = { width: 800, height: 480, pixelRatio: 1 };
const upright = { width: 480, height: 800, pixelRatio: 1 };

/** A small hand falls somewhere on the stage, and now and then wanders about there. */
function touch(room: Room, roll: () => number): void {
  const somewhere = () => ({ x: 800 * roll(), y: 480 * roll() });
  const { x, y } = somewhere();
  if (roll() < 0.25) room.rub([{ x, y }, somewhere(), somewhere(), somewhere()]);
  else room.tap(x, y);
}

/** While somebody plays, a smaller child touches the screen all the time. */
export function meddle(room: Room, seed: number): void {
  const roll = dice(seed);
  const { tick } = room;
  let busy = false;
  room.tick = (times) => {
    if (!busy && page.currentStep) {
      busy = true;
      for (let hand = 0; hand < 3; hand++) touch(room, roll);
      busy = false;
    }
    tick(times);
  };
}

/** The child takes its time before each tap. Answers with the moods and looks that Pemmi is in by then. */
export function dawdle(room: Room): Set<string | undefined> {
  const moods = new Set<string | undefined>();
  const { tap } = room;
  room.tap = (x, y) => {
    if (page.currentStep) room.tick(300);
    moods.add(page.currentBaby?.currentLabel);
    tap(x, y);
  };
  return moods;
}

/** Taps and rubs here and there, and about once a minute somebody disturbs: a call, an ad, a turn of the device. */
export function tapAbout(room: Room, minutes: number, seed = 7): void {
  const roll = dice(seed);
  const { phone, view, clock } = room;
  const turn = (window: typeof lying) => {
    view.window = window;
    view.resized();
    room.tick(3);
  };
  const disturbances = [
    () => {
      phone.tell("pause");
      room.tick(Math.floor(100 * roll()));
      phone.tell("resume");
      clock.pass(0);
      if (view.shows.has("curtain")) view.tapCurtain();
    },
    () => {
      page.loadAd("interstitial");
      page.showAd("interstitial");
      room.tick(60);
    },
    () => {
      turn(upright);
      room.tick(Math.floor(100 * roll()));
      turn(lying);
    },
  ];
  const ticks = minutes * 60 * 24;
  for (let now = 0; now < ticks; now += 8) {
    if (roll() < 8 / (60 * 24)) disturbances[Math.floor(roll() * disturbances.length)]();
    touch(room, roll);
    room.tick(8);
  }
}

/** What may not grow however long somebody plays. */
export function whatThereIs({ game, sounds }: Room) {
  const works: readonly unknown[] = Reflect.get(game.stage, "works");
  return { objects: count(game.stage.root), sounds: sounds.playing.length, works: works.length };
}

function count(node: Shown): number {
  if (node.kind !== "clip") return 1;
  return node.children.reduce((sum, child) => sum + count(child), 1);
}
