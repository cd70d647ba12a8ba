import type { PointerEvent } from "../../kit/pointer.ts";
import type { Point } from "../../kit/spot.ts";
import { state } from "../state.ts";
import { drop, press } from "./press.ts";
import type { LevelRules } from "./rules.ts";

/** In pixels of the stage: less is a tap that has slipped. */
const shortestWay = 30;

/**
 * Many small children don't tap twice but drag. So what is carried is set down where the finger lets go, if it belongs
 * there; elsewhere it stays in the child's hand.
 */
export function dragging(rules: LevelRules) {
  let from: Point | undefined;
  return {
    press(event: PointerEvent) {
      press(rules, event);
      from = state.dragObject && { x: event.x, y: event.y };
    },
    release(event: PointerEvent) {
      const dragged = from && Math.hypot(event.x - from.x, event.y - from.y) >= shortestWay;
      if (dragged && state.dragObject) drop(rules, event);
      from = undefined;
    },
  };
}
