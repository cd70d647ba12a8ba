import type { Clip } from "../../../kit/clip.ts";
import { isAt } from "../../../kit/hit.ts";
import type { PointerEvent } from "../../../kit/pointer.ts";
import { type Operations, page } from "../../../page/record.ts";
import type { Scene, ScenePart } from "../../../page/scene.ts";
import { playSound, stopSound } from "../../../page/sound.ts";
import { pemmiWaits } from "../../../words/moods.ts";
import { park, takesTaps } from "../../../words/props.ts";
import { motherAsked, motherAsks } from "../../engine/bubbles.ts";
import { give, putDown } from "../../engine/carry.ts";
import { pemmiDoes } from "../../engine/effects.ts";
import { restHand } from "../../engine/guide.ts";
import { hidePointerHand } from "../../engine/pointer-hand.ts";
import type { Drop, Effect, Guide, Help, Tap, Use } from "../../engine/rules.ts";
import { state } from "../../state.ts";

/** Pemmi on the massage bed, with the hands that rub her and the oil on her skin. */
type OnBed = Clip & {
  readonly massagehand: Clip;
  readonly oilAct: Clip & { readonly o1: Clip; readonly o2: Clip; readonly o3: Clip };
  readonly oilAct1: Clip & { readonly o11: Clip; readonly o22: Clip; readonly o33: Clip };
  readonly massagebaby: Clip & { readonly lleg: Clip; readonly rleg: Clip; readonly lhand: Clip; readonly rhand: Clip };
};

const onBed = ({ pemmi3 }: Scene) => pemmi3 as OnBed;

function plays(...clips: readonly Clip[]): void {
  for (const clip of clips) {
    clip.visible = true;
    clip.gotoAndPlay(1);
  }
}

function stopOilDrop(): void {
  stopSound(page.oildropSND);
  page.oildropSND = undefined;
}

/** What the clips of this level put into the child's hand. */
export const operations: Partial<Operations> = {
  attachMoveHand() {
    give(page.currentStep.Dmovehand, { x: 490, y: 335 });
    page.SetHand();
  },
  attachOilBottle() {
    give(page.currentStep.Doil1);
    page.currentStep.oil.visible = false;
  },
};

/** The oil is taken to somebody; its cap stays on the table. */
export const oilBottle = {
  tap: "oil",
  carry: "Doil1",
  from: "oil",
  taken: 1,
  clicks: true,
  then: stopOilDrop,
} as const;

/** For her chest both spots want a drop, one after the other. */
export function oilForChest(scene: Scene): void {
  stopOilDrop();
  scene.oil.takesTaps = false;
}

/** Legs, hands and back: the hands pour oil over themselves, and then they are the child's. */
export const pour: Tap = {
  tap: "oil",
  asked: motherAsks("h_oil1", "h_handoil", "h_backoil"),
  then: ({ oil, oilAnim }) => {
    hidePointerHand();
    oil.visible = false;
    oilAnim.gotoAndPlay(1);
  },
};

/** At last her cheeks are rubbed. */
export const rubFace: Tap = {
  tap: "hitface",
  asked: motherAsks("h_face"),
  then: (scene) => {
    const { massagehand } = onBed(scene);
    park(scene.hitface);
    pemmiWaits("normalsit");
    massagehand.visible = true;
    massagehand.gotoAndStop("f_massage");
  },
};

interface Side {
  zone: ScenePart;
  /** It wants to be touched still. */
  waits: (scene: Scene) => boolean;
  then: Effect;
}

/** The left one or the right one, in any order: where the child touches neither, it keeps what it holds. */
const eitherOf =
  (...sides: readonly Side[]) =>
  (press: PointerEvent, scene: Scene) => {
    const side = sides.find(({ zone, waits }) => waits(scene) && isAt(scene[zone], press));
    if (!side) return;
    park(scene[side.zone]);
    restHand();
    putDown();
    side.then(scene);
  };

const limb = (
  zone: ScenePart,
  name: "lleg" | "rleg" | "lhand" | "rhand",
  done: "leftlegDone" | "rightlegDone" | "lefthandDone" | "righthandDone",
): Side => ({
  zone,
  waits: (scene) => !page[done] && onBed(scene).massagebaby[name].currentLabel === "glow",
  then: (scene) => {
    page[done] = true;
    onBed(scene).massagebaby[name].gotoAndStop("massage");
  },
});

const chestSpot = (zone: ScenePart, name: "o1" | "o2", done: "hitoilleft" | "hitoilright"): Side => ({
  zone,
  waits: () => !state[done],
  then: (scene) => {
    state[done] = true;
    page.oilCount++;
    onBed(scene).oilAct[name].gotoAndPlay(1);
  },
});

/** Oil on Pemmi's skin, and then the hands that rub it in. */
export const onSkin: readonly (Drop | Use)[] = [
  {
    carried: "Doil1",
    asked: motherAsks("h_stomachoil"),
    when: (scene) => onBed(scene).oilAct.o3.frame === 0,
    on: "hitoil_m",
    then: (scene) => onBed(scene).oilAct.o3.gotoAndPlay(1),
  },
  {
    carried: "Doil1",
    asked: motherAsks("h_chestoil"),
    use: eitherOf(chestSpot("hitoil_l", "o1", "hitoilleft"), chestSpot("hitoil_r", "o2", "hitoilright")),
  },
  {
    carried: "Dmovehand",
    asked: motherAsked("h_oil1"),
    use: eitherOf(limb("hitleft", "lleg", "leftlegDone"), limb("hitright", "rleg", "rightlegDone")),
  },
  {
    carried: "Dmovehand",
    asked: motherAsked("h_stomachoil"),
    on: "hitoil_m",
    then: (scene) => {
      const { massagehand, oilAct, oilAct1 } = onBed(scene);
      park(scene.hitoil_m);
      page.LaughSND = playSound("LaughSound", -1);
      pemmiDoes("stomachsmile");
      massagehand.gotoAndStop("s_massage");
      oilAct.gotoAndStop("blank");
      oilAct1.gotoAndStop("spreadoil");
      plays(oilAct1.o33);
    },
  },
  {
    carried: "Dmovehand",
    asked: motherAsked("h_chestoil"),
    on: "hitchest",
    then: (scene) => {
      const { massagehand, oilAct, oilAct1 } = onBed(scene);
      park(scene.hitchest);
      massagehand.gotoAndStop("c_massage");
      // What was poured spreads.
      for (const drop of [oilAct.o1, oilAct.o2]) drop.visible = false;
      oilAct1.gotoAndStop("spreadoil");
      plays(oilAct1.o11, oilAct1.o22);
    },
  },
  {
    carried: "Dmovehand",
    asked: motherAsked("h_handoil"),
    use: eitherOf(limb("hitleft_hand", "lhand", "lefthandDone"), limb("hitright_hand", "rhand", "righthandDone")),
  },
  {
    carried: "Dmovehand",
    asked: motherAsked("h_backoil"),
    on: "hitback",
    then: (scene) => {
      park(scene.hitback);
      scene.mom1.gotoAndStop("kobbisleep");
      onBed(scene).massagehand.gotoAndStop("b_massage");
    },
  },
];

/** Glowing spots on her skin wait for the oil. */
const spots = (frame: number, zones: readonly ScenePart[], ...drops: readonly ("o1" | "o2" | "o3")[]): Help => ({
  frame,
  then: (scene) => {
    const { oilAct } = onBed(scene);
    oilAct.gotoAndStop("dropoil");
    for (const drop of drops) oilAct[drop].visible = true;
    for (const zone of zones) takesTaps(scene[zone]);
  },
});

/** Where the hand points while oil or the hands are on their way to her skin. */
export const toSkin: Guide["carried"] = [
  { twin: "Doil1", asked: motherAsks("h_stomachoil"), help: spots(17, ["hitoil_m"], "o3") },
  { twin: "Doil1", asked: motherAsks("h_chestoil"), help: spots(18, ["hitoil_l", "hitoil_r"], "o1", "o2") },
  { asked: motherAsked("h_backoil"), help: 15 },
  { twin: "Dmovehand", asked: motherAsked("h_stomachoil"), help: 17 },
  { twin: "Dmovehand", asked: motherAsked("h_chestoil"), help: 18 },
];
