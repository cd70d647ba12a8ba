import type { Clip } from "../../../kit/clip.ts";
import { isAt } from "../../../kit/hit.ts";
import { page } from "../../../page/record.ts";
import type { Scene, ScenePart } from "../../../page/scene.ts";
import { playSound, stopSound } from "../../../page/sound.ts";
import { pemmiWaits } from "../../../words/moods.ts";
import { takesTaps } from "../../../words/props.ts";
import { type Asked, pemmiAsked, pemmiAsks } from "../../engine/bubbles.ts";
import { give, putDown } from "../../engine/carry.ts";
import { pemmiDoes, thing } from "../../engine/effects.ts";
import { answer } from "../../engine/press.ts";
import type { Help, PickUp, Tap, Use } from "../../engine/rules.ts";
import { state } from "../../state.ts";

/** A bottle of which each spot on her wants one drop. */
interface Bottle {
  name: "shampoo" | "facewash";
  holder: "shampooAct" | "faceAct";
  label: string;
  hand?: number;
  count: "shampooCount" | "facewashCount";
  spots: readonly (readonly [zone: ScenePart, drop: string])[];
}

const shampoo: Bottle = {
  name: "shampoo",
  holder: "shampooAct",
  label: "dropshampoo",
  hand: 22,
  count: "shampooCount",
  spots: [
    ["hit_s1", "s1"],
    ["hit_s2", "s2"],
    ["hit_s3", "s3"],
  ],
};
const facewash: Bottle = {
  name: "facewash",
  holder: "faceAct",
  label: "dropfacewash",
  count: "facewashCount",
  spots: [
    ["hit_f1", "fw1"],
    ["hit_f2", "fw2"],
  ],
};
const asked: Record<Bottle["name"], string> = { shampoo: "h_shampoo", facewash: "h_facewash" };

const taken = ({ name, holder, spots }: Bottle): PickUp => ({
  ...thing(name),
  asked: pemmiAsks(asked[name]),
  then: (scene) => {
    for (const [, drop] of spots) scene[holder].part(drop).gotoAndStop(0);
  },
});

/** The spots glow, and may be touched. */
const shown = ({ name, holder, label, hand, spots }: Bottle): { twin: ScenePart; asked: Asked; help: Help } => ({
  twin: `D${name}`,
  asked: pemmiAsks(asked[name]),
  help: {
    frame: hand,
    then: (scene) => {
      scene[holder].gotoAndStop(label);
      for (const [zone] of spots) takesTaps(scene[zone]);
    },
  },
});

/** One drop for each press on a spot that has none. A press on her that hits no such spot counts for the next of them. */
const dropped = ({ name, holder, count, spots }: Bottle): Use => ({
  carried: `D${name}`,
  asked: pemmiAsked(asked[name]),
  use: (press, scene) => {
    const drops = spots.map(([zone, drop]) => ({ zone: scene[zone], drop: scene[holder].part(drop) }));
    const isHers = [scene.pemmi2, ...drops.map(({ zone }) => zone)].some((part) => isAt(part, press));
    const free = drops.filter(({ drop }) => drop.frame === 0);
    const spot = free.find(({ zone }) => isAt(zone, press)) ?? (isHers ? free[0] : undefined);
    if (!spot) return;
    answer(pemmiAsked(asked[name]));
    pemmiWaits("normal");
    spot.drop.gotoAndPlay(1);
    putDown();
    page[count]++;
  },
});

export const bottles = {
  pickUps: [taken(shampoo), taken(facewash)],
  carried: [shown(shampoo), shown(facewash)],
  drops: [dropped(shampoo), dropped(facewash)],
};

const rinse = (...foams: readonly Clip[]) => {
  for (const foam of foams) foam.gotoAndStop(1);
};

/** What the water does when it runs for the first, second and third time. */
const opened: readonly ((scene: Scene) => void)[] = [
  ({ fm1, fm2, fm3 }) => {
    pemmiDoes("takebath");
    rinse(fm1, fm2, fm3);
  },
  () => {
    pemmiDoes("foamshower");
    const washed = page.currentBaby.part("foambaby");
    washed.gotoAndPlay(0);
    washed.part("bodyfoam").gotoAndPlay(1);
  },
  ({ facefoam1, facefoam2 }) => {
    pemmiDoes("rubface");
    rinse(facefoam1, facefoam2);
  },
];
/** What she wants when it has been closed again. */
const closed = ["h_loofh", "h_facewash", "h_askfloor"];

/** The tap over the bath chair is opened and closed three times. */
export const water: readonly Tap[] = [
  {
    tap: "tap",
    asked: pemmiAsks("h_tap"),
    when: ({ tap }) => tap.frame === 0,
    then: (scene) => {
      scene.tap.gotoAndStop(1);
      page.showerSND = playSound("ShowerSound", -1);
      opened[state.tapCount]?.(scene);
      state.tapCount++;
    },
  },
  {
    tap: "tap",
    asked: pemmiAsks("h_closetap"),
    then: ({ tap }) => {
      stopSound(page.showerSND);
      tap.gotoAndStop(0);
      pemmiDoes("normal");
      page.showHint(closed[state.closetapCount]);
      state.closetapCount++;
    },
  },
];

/** What the clips of this level put into the child's hand again. */
export const operations = {
  attachBrush() {
    if (state.dragObject) return;
    const { Dbrush } = page.currentStep;
    Dbrush.gotoAndStop(1);
    page.popHint("h_askbrush");
    give(Dbrush);
  },
  attachShampoo: () => give(page.currentStep.Dshampoo),
  attachFacewash: () => give(page.currentStep.Dfacewash),
};
