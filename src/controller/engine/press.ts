import { isAt } from "../../kit/hit.ts";
import type { PointerEvent } from "../../kit/pointer.ts";
import { page } from "../../page/record.ts";
import type { Scene } from "../../page/scene.ts";
import { playSound } from "../../page/sound.ts";
import { state } from "../state.ts";
import { type Asked, isAsked } from "./bubbles.ts";
import { follow, putDown, take } from "./carry.ts";
import { restHand } from "./guide.ts";
import { get } from "./places.ts";
import type { Drop, LevelRules, PickUp, Tap, Use } from "./rules.ts";

const fits = ({ asked, when }: Tap | PickUp | Drop | Use) => isAsked(asked) && (!when || when(page.currentStep));

/** A press is a tap on something, or a drop, or takes something up. */
export function press(rules: LevelRules, event: PointerEvent): void {
  const { name } = event.target;
  const scene = page.currentStep;
  const isTapped = ({ tap, orTap }: Tap | PickUp) => tap === name || orTap === name;
  if (!state.dragObject) {
    const tap = rules.taps.find((tap) => isTapped(tap) && fits(tap));
    if (tap) {
      answer(tap.asked);
      tap.then(scene);
    }
  }
  if (state.dragObject) {
    // A finger that taps does not move: what it carries comes to it all the same.
    if (!drop(rules, event)) follow(event);
    if (state.dragObject) return;
  }
  const pickUp = rules.pickUps.find((pickUp) => isTapped(pickUp) && fits(pickUp));
  if (pickUp) pick(pickUp, event, scene);
}

/** Sets down what is carried, if it belongs there. */
export function drop({ drops, shut }: LevelRules, event: PointerEvent): boolean {
  const scene = page.currentStep;
  const right = drops.find((drop) => {
    if (scene[drop.carried] !== state.dragObject || !fits(drop)) return false;
    if ("use" in drop) return true;
    return [drop.on, drop.orOn ?? []].flat().some((place) => isAt(get(scene, place), event));
  });
  if (!right) return false;
  if ("use" in right) right.use(event, scene);
  else {
    // A place that was opened for this is used up.
    if (shut.includes(right.on)) get(scene, right.on).takesTaps = false;
    answer(right.asked);
    putDown();
    right.then(scene);
  }
  return true;
}

/** What was asked for is done: its bubble and the guide hand go. */
export function answer({ bubble }: Asked): void {
  page.currentStep[bubble].visible = false;
  restHand();
  if (bubble === "hint") state.pemmiHintCalled = false;
}

function pick({ carry, from, taken, hidesBubble, clicks, asked, then }: PickUp, event: PointerEvent, scene: Scene) {
  if (hidesBubble) scene[asked.bubble].visible = false;
  const source = from && get(scene, from);
  state.targetObject = source;
  if (source && taken !== undefined) source.gotoAndStop(taken);
  else if (source) source.visible = false;
  take(scene[carry], event);
  if (clicks) playSound("ClickSound");
  then?.(scene);
}
