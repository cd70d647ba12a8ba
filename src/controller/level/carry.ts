import type { Clip } from "../../kit/clip.ts";
import type { Point } from "../../kit/spot.ts";
import { page } from "../../page/record.ts";
import { moveTo } from "../../words/props.ts";
import { state } from "../state.ts";

/** A twin follows every move of the pointer from now on, and the guide hand shows where to bring it. */
export function take(twin: Clip, point: Point): void {
  give(twin, point);
  page.SetHand();
}

/**
 * The child finds something in its hand without a tap, unless it holds something else: where the pointer was last, or
 * at a place from which it follows the next move. `page.SetHand()` then says where to bring it, if anybody should.
 */
export function give(twin: Clip, point: Point = state.pointer): void {
  if (state.dragObject) return;
  state.dragObject = twin;
  twin.takesTaps = false;
  follow(point);
}

/** What is carried goes where the pointer is. The scene lies on the stage as it is. */
export function follow({ x, y }: Point): void {
  if (state.dragObject) moveTo(state.dragObject, x, y);
}

/** The pointer is free again; what it carried waits out of sight. */
export function putDown(): void {
  if (!state.dragObject) return;
  state.dragObject.x = -300;
  state.dragObject = undefined;
  state.showHand = true;
}
