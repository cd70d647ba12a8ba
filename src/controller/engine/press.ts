import type { Clip } from "../../kit/clip.ts";
import { isAt } from "../../kit/hit.ts";
import type { PointerEvent } from "../../kit/pointer.ts";
import { page } from "../../page/record.ts";
import { playSound } from "../../page/sound.ts";
import { state } from "../state.ts";
import { follow, putDown, take } from "./carry.ts";
import { restHand } from "./guide.ts";
import { get } from "./places.ts";
import type { LevelRules } from "./rules.ts";
import { asked, type Drop, isCarried, type Step, shown, type Take, type Tap, type Use } from "./steps.ts";

const isRight = ({ when }: Tap | Take | Drop | Use) => !when || when(page.currentStep);

/** A press is a tap on something, or a drop, or takes something up. */
export function press(rules: LevelRules, event: PointerEvent): void {
  const { story } = rules;
  const { name } = event.target;
  const isHit = (aim?: Tap | Take) => aim && (aim.on === name || aim.orOn === name) && isRight(aim);
  if (!state.dragObject) {
    const step = asked(story).find(({ tap }) => isHit(tap));
    if (step) {
      answer(step.bubble);
      step.tap?.then(page.currentStep);
    }
  }
  if (state.dragObject) {
    // A finger that taps does not move: what it carries comes to it all the same.
    if (!drop(rules, event)) follow(event);
    if (state.dragObject) return;
  }
  const step = asked(story).find(({ take }) => isHit(take));
  if (step?.take) pick(step.take, page.currentStep[step.bubble], event);
}

/** Sets down what is carried, if it belongs there. */
export function drop({ story, shut }: LevelRules, event: PointerEvent): boolean {
  const scene = page.currentStep;
  const isThere = (way: Drop | Use) =>
    "use" in way || [way.on, way.orOn ?? []].flat().some((place) => isAt(get(scene, place), event));
  for (const { bubble, bring } of shown(story)) {
    const way = bring.find((way) => isCarried(way) && isRight(way) && isThere(way));
    if (!way) continue;
    if ("use" in way) way.use(event, scene);
    else {
      // A place that was opened for this is used up.
      if (shut.includes(way.on)) get(scene, way.on).takesTaps = false;
      answer(bubble);
      putDown();
      way.then(scene);
    }
    return true;
  }
  return false;
}

/** What was asked for is done: its bubble and the guide hand go. */
export function answer(bubble: Step["bubble"]): void {
  page.currentStep[bubble].visible = false;
  restHand();
  if (bubble === "hint") state.pemmiHintCalled = false;
}

function pick({ carry, from, taken, hidesBubble, clicks, then }: Take, bubble: Clip, event: PointerEvent): void {
  const scene = page.currentStep;
  if (hidesBubble) bubble.visible = false;
  const source = from && get(scene, from);
  if (source && taken !== undefined) source.gotoAndStop(taken);
  else if (source) source.visible = false;
  take(scene[carry], event);
  if (clicks) playSound("ClickSound");
  then?.(scene);
}
